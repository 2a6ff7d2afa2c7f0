/*
 * Announces the start of the battle and passes on the FirstStart flag.
 */
using CustomEventSystem;
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class StartFightingResponder
{
    public static void OnStartFighting(MSG_ZGC_STARTFIGHTING msg) => EventManager.Dispatch(EventConst.ON_BATTLE_START, msg.FirstStart);
}
