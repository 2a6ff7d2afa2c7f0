using Message.Gate.Protocol.GateC;

namespace NetWork;

static class CharacterMoveResponder
{
    [Unbuilt] public static void OnCharacterMove(MSG_GC_FieldObject_MOVE msg) { }
}
