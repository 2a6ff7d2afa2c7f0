using Message.Gate.Protocol.GateC;

namespace NetWork;

static class CharacterEnterResponder
{
    [Unbuilt] public static void OnRecCharacterEnterList(MSG_GC_CHARACTER_ENTER_LIST msg) { }

    [Unbuilt] public static void BindCharacterInfo(MSG_GC_CHAR_SIMPLE_INFO msg) { }
}
