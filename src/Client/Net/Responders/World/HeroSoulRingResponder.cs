/*
 * Shows soul rings on a PCActor, coloured by year.
 */
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class HeroSoulRingResponder
{
    public static void OnShowHeroSoulRing(MSG_ZGC_SHOW_HERO_SOULRING msg)
    {
        if (CharacterManager.Inst.GetActorById(msg.InstanceId) is not PCActor actor || !actor) return;
        // Positions count from 1: with three rings, one at position 4 is ignored and a slot stays
        // 0.
        var colors = new int[msg.SoulRings.Count];
        foreach (var ring in msg.SoulRings)
            if (ring.Position > 0 && ring.Position <= colors.Length) colors[ring.Position - 1] = SoulRingTool.GetSoulRingColorByYear(ring.Year);
        actor.ShowSoulRingEffect(colors);
    }
}
