/*
 * Binds characters that arrive, from a list or singly from a bundle, and lets them walk on.
 */
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class CharacterEnterResponder
{
    public static void OnRecCharacterEnterList(MSG_GC_CHARACTER_ENTER_LIST msg)
    {
        foreach (var character in msg.CharacterList) BindCharacterInfo(character);
    }

    public static void BindCharacterInfo(MSG_GC_CHAR_SIMPLE_INFO msg)
    {
        // Has to come first: the move needs an actor or at least its record.
        CharacterManager.Inst.BindCharacter(msg);
        CharacterManager.Inst.CheckLimitToShowPC(msg.InstanceId, false);
        MoveInstruction.RecServerMoveInstruction(msg.InstanceId, msg.DestX, msg.DestY, msg.Speed);
    }
}
