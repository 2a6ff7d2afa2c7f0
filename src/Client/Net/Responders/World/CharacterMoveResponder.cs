/*
 * Sets an actor walking between the two points the server names; without an actor, its record
 * takes them if there is one.
 */
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class CharacterMoveResponder
{
    public static void OnCharacterMove(MSG_GC_FieldObject_MOVE msg)
    {
        var actor = CharacterManager.Inst.GetActorById(msg.InstanceId);
        if (actor == null)
        {
            CharacterManager.Inst.GetActorInfo(msg.InstanceId)?.UpdateMoveValue(msg.PoxX, msg.PoxY, msg.DestPosX, msg.DestPosY, msg.Speed);
            return;
        }
        // Only for the player's own figure, before it starts to move.
        if (actor == PLAYER.CurrentActor) NET.GAME_REQ.OnLed(msg.DestPosX, msg.DestPosY);
        actor.SetSpeed(msg.Speed);
        actor.SetupMovement(msg.PoxX, msg.PoxY, msg.DestPosX, msg.DestPosY);
    }
}
