/*
 * Resets the player's record for the new zone and has CharacterManager leave the old one before
 * loading starts.
 */
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class EnterZoneResponder
{
    public static void OnEnterZone(MSG_GC_ENTER_ZONE msg)
    {
        // Comes before the record is fetched, so that the recovered one gets reset.
        if (MapManager.Inst.IsPlayVideoMap()) VideoManager.Inst.RecoveryCurrentActorInfo();
        var info = PLAYER.CurrentActorInfo;
        info.ResetInfo();
        (info.id, info.isVisable) = (msg.InstanceId, msg.IsVisable);
        PLAYER.channelId = msg.Channel;
        info.UpdateInitialPos(msg.PosX, msg.PosY);
        PLAYER.mapTransforming = true;
        CharacterManager.Inst.OnLeaveZone();
        CharacterManager.Inst.ClearQueue();
        LoadingManager.Inst.StartLoading(msg);
    }
}
