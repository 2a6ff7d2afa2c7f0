/*
 * Gives a parameter name as a constant, compiled into its users.
 */
namespace Engine;

public static class ParamName
{
    public const string ShieldScale = "shield_scale";
}
