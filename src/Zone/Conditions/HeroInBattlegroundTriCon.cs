namespace ZoneServerLib;

/// <summary>The first such hero in the map is on the owner's side.</summary>
public sealed class HeroInBattlegroundTriCon : BaseTriCon
{
    readonly int heroId;

    public HeroInBattlegroundTriCon(BaseTrigger trigger, TriggerCondition type, string param) : base(trigger, type, param)
    {
        if (!Parse.TryInt(param, out heroId))
            Log.Error("HeroInBattlegroundTriCon error, heroid {0}", heroId);
    }

    public override bool Check()
    {
        if (owner != null && CurMap != null)
            foreach (var hero in CurMap.HeroList.Values)
                if (hero.HeroId == heroId)
                    return owner.IsAlly(hero);
        return false;
    }
}
