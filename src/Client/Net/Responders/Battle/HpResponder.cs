/*
 * Writes hp and shield into an actor's info, lets the actor die at zero, then tells the UI.
 */
using CustomEventSystem;
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class HpResponder
{
    public static void OnBroadcastHp(MSG_ZGC_CHARACTER_HP msg)
    {
        // Without player info the id is compared with null, which is false, so the lookup by id is
        // used.
        var isPlayer = msg.InstanceId == PLAYER.CurrentActorInfo?.id;
        var info = isPlayer ? PLAYER.CurrentActorInfo : CharacterManager.Inst.GetActorInfo(msg.InstanceId);
        if (info == null) return;
        info.SetHp(msg.Hp, msg.MaxHp);
        info.SetShieldHp(msg.ShieldHp, msg.ShieldMaxHp);
        // Info and actor are separate: the hp is stored even when there is no actor to die.
        if (msg.Hp <= 0) (isPlayer ? PLAYER.CurrentActor : CharacterManager.Inst.GetActorById(msg.InstanceId)).OrNull()?.Dead();
        if (isPlayer) EventManager.Dispatch(EventConst.UPDATE_UI_PLAYER_HP);
        else EventManager.Dispatch(EventConst.UPDATE_UI_OTHER_HP, msg.InstanceId);
    }
}
