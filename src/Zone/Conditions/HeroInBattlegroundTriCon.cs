namespace ZoneServerLib;

/// <summary>The first such hero in the map is on the owner's side.</summary>
public sealed class HeroInBattlegroundTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly int heroId = ParamText.Int(param, "HeroInBattlegroundTriCon error, heroid {0}");

    public override bool Check()
    {
        if (owner != null && CurMap != null)
            foreach (var hero in CurMap.HeroList.Values)
                if (hero.HeroId == heroId) return owner.IsAlly(hero);
        return false;
    }
}
