/*
 * Joins a fixed SkillModel with what changes during play: level, energy and the latest cast.
 * SkillManager creates the skills and counts their energy through the setters here, while the
 * questions about the kind of skill are answered from the model.
 */
using ServerModels;

namespace BattleClientLib;

/// <summary>A skill as the client shows it, with the parameters of its latest cast.</summary>
public class Skill
{
    /// <summary>One object for all casts: changed in place.</summary>
    public class CastParam
    {
        public readonly Vec2 DestPos = new(), LookDir = new();
        public int TargetId;
    }

    readonly CastParam castParam = new();

    public Skill(SkillModel skillModel, int level)
    {
        (SkillModel, Level, Id, Priority, EnergyLimit) = (skillModel, level, skillModel.Id, skillModel.Priority, skillModel.Energy);
        foreach (var effect in skillModel.SkillEffectModelList) SkillEffectList.Add(new(effect, level));
    }

    public SkillModel SkillModel { get; }
    public List<SkillEffect> SkillEffectList { get; } = [];
    public int Level { get; private set; }
    public int Id { get; set; }
    public int Priority { get; set; }
    public int Energy { get; private set; }
    public int EnergyLimit { get; private set; }

    /// <summary>
    /// The vector itself is handed out, so a caller who keeps it sees the numbers of the next cast;
    /// copy x and y to hold on to them.
    /// </summary>
    public Vec2 CastDestPos => castParam.DestPos;
    public Vec2 CastLookDir => castParam.LookDir;
    public int CastTargetId => castParam.TargetId;

    /// <summary>
    /// Only the numbers are taken over, so the caller's vectors stay his own.
    /// </summary>
    public void InitCastParam(Vec2 lookDir, Vec2 destPos, int targetId) =>
        InitCastParam(lookDir.x, lookDir.y, destPos.x, destPos.y, targetId);

    public void InitCastParam(float lookX, float lookY, float destX, float destY, int targetId)
    {
        (castParam.LookDir.x, castParam.LookDir.y) = (lookX, lookY);
        (castParam.DestPos.x, castParam.DestPos.y) = (destX, destY);
        castParam.TargetId = targetId;
    }

    /// <summary>
    /// Takes the value as it is; only AddEnergy holds it to the limit.
    /// </summary>
    public void SetEnergy(int value) => Energy = value;

    public void ResetEnergy() => Energy = 0;

    public void SetEnergyEnough() => Energy = EnergyLimit;

    public void SetEnergyLimit(int value) => EnergyLimit = value;

    public void AddEnergy(int value, bool needSync)
    {
        // The sum is made in long, so a huge value can't overflow to a negative one. With energy 8
        // and limit 10, adding 5 gives 10; zero and negative values change nothing.
        if (value > 0 && Energy != EnergyLimit) Energy = (int)Math.Min((long)Energy + value, EnergyLimit);
    }

    /// <summary>Always true: ask the manager.</summary>
    public bool IsEnergyEnough() => true;

    public void LevelUp()
    {
        Level++;
        // Each effect got its level when it was built and keeps its own, so it has to be told the
        // new one.
        foreach (var effect in SkillEffectList) effect.SetBasicLevel(Level);
    }

    public bool IsNormalAttack() => SkillModel.IsNormalAttack();

    public bool IsRealBodyAttack() => SkillModel.IsRealBodySkill();

    public bool IsSkill() => SkillModel.IsSkill();

    public bool IsCanReleaseSkill() => SkillModel.IsCanReleaseSkill();

    public bool IsBodySkill() => SkillModel.Type == SkillType.Body;

    public bool IsTargetTypeSkill() => SkillModel.PositionType == SkillPositionType.Target;

    public bool IsSelfTargetSkill() => SkillModel.PositionType == SkillPositionType.Self_Direction;

    public bool IsSelfNoDirectionSkill() => SkillModel.PositionType == SkillPositionType.Self_NoDirection;

    public bool IsSelfNeedEnemySkill() => SkillModel.PositionType == SkillPositionType.Self_NeedEnemy;
}
