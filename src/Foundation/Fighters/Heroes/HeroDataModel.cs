using System.Collections.Generic;

namespace ServerModels;

/// <summary>Through it a hero in battle reads its models. Both may be missing; ask <see cref="IsHeroModleNull"/> first.</summary>
public class HeroDataModel
{
    public HeroModel? hero { get; set; }

    /// <summary>Only for a hero that fights on the monsters' side.</summary>
    public MonsterHeroModel? monsterHero { get; set; }

    public int HeroId => hero!.Id;
    public float TransmitDistance => hero!.TransmitDistance;
    public float WalkRange => hero!.WalkRange;
    public float FollowDistance => hero!.FollowDistance;
    public float Radius => hero!.Radius;
    public float HateRatio => hero!.HateRatio;
    public float HateRange => hero!.HateRange;
    public float HateRefreshTime => hero!.HateRefreshTime;
    public float DeadDelay => hero!.DeadDelay;
    public List<int> Skills => hero!.Skills;
    public List<int> Triggers => hero!.Triggers;
    public int JobType => hero!.Job;
    public long PRO_RUN_IN_BATTLE => hero!.PRO_RUN_IN_BATTLE;
    public int MonsterHeroId => monsterHero!.Id;

    public void InitHeroModel(HeroModel? hero) => this.hero = hero;

    public void InitMonsterHeroModel(MonsterHeroModel? monsterHero) => this.monsterHero = monsterHero;

    public bool IsHeroModleNull() => hero == null;
}
