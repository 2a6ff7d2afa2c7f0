using Message.Gate.Protocol.GateC;

namespace NetWork;

static class CharacterStopResponder
{
    [Unbuilt] public static void OnCharacterStop(MSG_ZGC_CHARACTER_STOP msg) { }
}
