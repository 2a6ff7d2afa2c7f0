using Message.Gate.Protocol.GateC;

namespace NetWork;

static class CharacterRemoveResponder
{
    [Unbuilt] public static void OnCharacterRemove(MSG_GC_INSTANCES_REMOVE msg) { }
}
