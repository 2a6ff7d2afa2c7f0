/*
 * Binds heroes that arrive, from a list or singly from a bundle, and only then passes on their
 * destination and speed.
 */
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class HeroEnterResponder
{
    public static void OnRecHeroEnterList(MSG_GC_HERO_ENTER_LIST msg)
    {
        foreach (var hero in msg.HeroList) BindHeroInfo(hero);
    }

    public static void BindHeroInfo(MSG_ZGC_HERO_SIMPLE_INFO msg)
    {
        CharacterManager.Inst.BindHero(msg);
        MoveInstruction.RecServerMoveInstruction(msg.InstanceId, msg.DestX, msg.DestY, msg.Speed);
    }
}
