using Message.Gate.Protocol.GateC;

namespace NetWork;

static class DamageResponder
{
    /// <returns>Whether there is such an actor.</returns>
    [Unbuilt] public static bool OnDamage(MSG_ZGC_DAMAGE msg) => false;
}
