using Message.Gate.Protocol.GateC;

namespace NetWork;

static class CharacterLeaveResponder
{
    [Unbuilt] public static void OnCharacterLeave(MSG_GC_CHARACTER_LEAVE msg) { }
}
