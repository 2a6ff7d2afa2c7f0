namespace ZoneServerLib;

/// <summary>A monster looks where it stands, not where it wants to: the biggest and the last one never step aside.</summary>
public class FsmMonsterSurroundState(Monster monster)
    : FsmSurroundState(monster, FsmStateType.MONSTER_SURROUND, FsmStateType.MONSTER_RETURN)
{
    const int Huge = 2;

    protected new readonly Monster monster = monster;

    protected override bool Collides(FieldObject target, Vec2 dest) =>
        monster.MonsterModel.ModelSizeType != Huge && monster.CurDungeon is { MonsterList.Count: > 1 }
        && monster.CheckCollision(monster.Position);

    protected override Vec2 FindSpot(FieldObject target, Vec2 dest, Skill skill) =>
        monster.GetNonCollisionPos(target, dest, skill.SkillModel.SkillPosRange, DeltaLength).Item2;
}
