/*
 * Shows a changed nature value as an effect on its actor; nothing is stored here, and an unknown
 * actor is skipped.
 */
using Engine;
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class NatureResponder
{
    public static void OnBroadcastUpdateNature(MSG_ZGC_UPDATE_BASIC_NATURE msg)
    {
        var actor = CharacterManager.Inst.GetActorById(msg.InstanceId);
        if (actor != null) actor.DamageEffect.AddNatureEffect(actor, msg.NatureValue, DamageEffectType.UPDATENATURE, msg.NatureType);
    }
}
