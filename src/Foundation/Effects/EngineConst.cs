/*
 * An empty static class, which can be neither instantiated nor inherited.
 */
namespace Engine;

public static class EngineConst
{
}
