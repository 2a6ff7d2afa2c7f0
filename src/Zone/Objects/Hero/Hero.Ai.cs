namespace ZoneServerLib;

public partial class Hero
{
    public void FightingAIUpdate(float dt) => throw new NotImplementedException();

    public void PeaceAIUpdate() => throw new NotImplementedException();

    /// <summary>Orders a straight walk, as when monsters appear ahead; each id is walked once.</summary>
    /// <param name="wait">Seconds before it starts.</param>
    public void SetWalkStraightVec(int id, Vec2 vec, float wait) => throw new NotImplementedException();

    public void SetHeroOneSideWalkVec(Vec2 vec) => throw new NotImplementedException();

    /// <summary>Looks for an enemy near the owner, unless there is a living one already.</summary>
    /// <returns>Whether a ready skill has a target.</returns>
    public bool FindTarget() => throw new NotImplementedException();

    public bool InBattleField() => InBattle;

    public bool InTransmitDis() => throw new NotImplementedException();

    public bool InFollowDis() => throw new NotImplementedException();

    public bool InWalkDis() => throw new NotImplementedException();
}
