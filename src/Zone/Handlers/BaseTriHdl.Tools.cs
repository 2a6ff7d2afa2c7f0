namespace ZoneServerLib;

// What many kinds need: their trigger's notes and levels, the guard in one step, numbers from the parameter.
public partial class BaseTriHdl
{
    protected const int MaxFound = 999;

    protected FieldObject? Caster => trigger.Caster;

    /// <summary>The hero who gave the owner, its player, this trigger.</summary>
    protected Hero? Hero => (Owner as PlayerChar)?.HeroMng.GetHero(trigger.GetFixedParam_HeroId());

    protected int LevelGrowth => trigger.GetFixedParam_SkillLevelGrowth();

    /// <returns>What the listener noted, when it is of that type.</returns>
    protected T? GetParam<T>(string key) where T : class => trigger.GetParam<T>(key);

    /// <summary>A critical hit of the owner that is about to land.</summary>
    protected CriticalTriMsg? CriticalHit => GetParam<CriticalTriMsg>(TriggerParamKey.Critical);

    /// <returns>The buff the owner just cast.</returns>
    protected BaseBuff? GetCastedBuff(int buffId) =>
        GetParam<BaseBuff>(TriggerParamKey.BuildCastBuffKey(buffId)) is { } buff && buff.Id == buffId ? buff : null;

    /// <returns>None when a skill of another type hit, or nobody was hit.</returns>
    protected SkillHitMsg? GetSkillTypeHit(int skillType) =>
        GetParam<SkillHitMsg>(TriggerParamKey.BuildSkillTypeHitKey(skillType)) is { TargetList.Count: > 0 } hit
        && (int)hit.Model.Type == skillType ? hit : null;

    /// <returns>The level of the skill that made the trigger or, for other triggers, of the one that hit; none when it is gone.</returns>
    protected int? GetSkillLevel(SkillHitMsg hit) => trigger is TriggerCreatedBySkill
        ? trigger.GetFixedParam_SkillLevel() : Owner?.SkillManager?.GetSkill(hit.Model.Id)?.Level;

    /// <summary>Gives one pile at the trigger's level growth.</summary>
    protected void GiveBuff(FieldObject? target, int buffId, FieldObject? caster)
    {
        if (caster != null) target?.AddBuff(caster, buffId, LevelGrowth, 1);
    }

    /// <summary>Growth times level plus base, at the trigger's level growth.</summary>
    protected float Grow(float growth, float baseValue) => trigger.CalcParam(growth, baseValue, LevelGrowth);

    /// <summary>Asks the guard and, when it lets through, marks the frame: for kinds that mark before they act.</summary>
    protected bool FirstThisFps(FieldObject? target = null, int skillId = 0)
    {
        if (ThisFpsHadHandled(target, skillId)) return false;
        SetThisFspHandled(target, skillId, false);
        return true;
    }

    /// <summary>The living enemies of a fighter in a circle, in a list of their own: acting on one can start the next search.</summary>
    protected static List<FieldObject> EnemiesInRange(FieldObject fighter, Vec2 center, float range)
    {
        var found = new List<FieldObject>();
        fighter.GetEnemyInSplash(fighter, SplashType.Circle, center, Vec2.zero, range, 0, 0, found, MaxFound);
        return found;
    }

    /// <summary>The upper end is not drawn, unless it is the lower one, too.</summary>
    protected static int RandomBelow(int min, int max) => RAND.Range(min, Math.Max(min, max - 1));

    /// <returns>0 with a warning when the parameter is no integer.</returns>
    protected static int ReadInt(string param, string? warning = null) => ParamText.Int(param, warning);

    /// <summary>The same, but scaled by the trigger, which may grow with a skill.</summary>
    protected static int ReadScaledInt(BaseTrigger trigger, TriggerHandlerType type, string param, string warning)
    {
        if (Parse.TryInt(param, out var value)) return trigger.CalcParam(type, value);
        Log.Warn(warning, param);
        return 0;
    }

    /// <summary>Reads "id" or "id:count"; without a count it is 1.</summary>
    protected static (int Id, int Count) ReadIdAndCount(string param)
    {
        var fields = param.Split(':');
        return (Parse.Int(fields[0]), fields.Length > 1 ? Parse.Int(fields[1]) : 1);
    }

    /// <summary>After a change of hit points that was no hit: tells them, and lets the fighter die.</summary>
    protected static void SettleHp(FieldObject fighter)
    {
        fighter.CheckDead();
        fighter.BroadCastHp();
        if (fighter.IsDead) fighter.FsmManager?.SetNextFsmStateType(FsmStateType.DEAD);
    }
}
