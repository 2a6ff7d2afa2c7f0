namespace ZoneServerLib;

/// <summary>More attack for each enemy; a new wave is counted at the first damage done to it.</summary>
public sealed class EnhanceAtkByEnemyCountBuff : NatureBuff
{
    int enemyCount;

    public EnhanceAtkByEnemyCountBuff(FieldObject by, FieldObject on, int level, BuffModel row)
        : base(by, on, level, row, NatureType.PRO_ATK)
    {
        AddListener(TriggerMessageType.EnemyDead, OnEnemyDead);
        AddListener(TriggerMessageType.AnySkillDoDamage, OnDoDamage);
        CountEnemies();
    }

    protected override int Amount => enemyCount * (int)c;

    void CountEnemies()
    {
        var enemies = new List<FieldObject>();
        SkillSplashChecker.GetEnemyInMap(owner, owner.CurrentMap, enemies);
        enemyCount = enemies.Count;
    }

    protected override void Start()
    {
        happened = true;
        base.Start();
    }

    // Only what was given goes: an enemy of a new wave may die before it was counted.
    void OnEnemyDead(object? param)
    {
        if (param is not FieldObject || enemyCount == 0) return;
        enemyCount--;
        if (happened) TakeBack((int)c);
    }

    void OnDoDamage(object? param)
    {
        if (enemyCount != 0) return;
        CountEnemies();
        if (happened) Give(Amount);
    }

    protected override void End()
    {
        RemoveListener(TriggerMessageType.EnemyDead, OnEnemyDead);
        RemoveListener(TriggerMessageType.AnySkillDoDamage, OnDoDamage);
        base.End();
    }
}
