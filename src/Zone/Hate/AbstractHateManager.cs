/*
 * Gives hate managers a common Update that takes the elapsed time.
 */
namespace ZoneServerLib;

public abstract class AbstractHateManager
{
    public abstract void Update(float dt);
}
