/*
 * Tests a single ActorPreview without a panel: its hero, the soul that takes his place or stands
 * beside him, his weapons, moves and pooled effects. The constructor copies the prefab and counts
 * the events that announce the end of a release. A test sets the preview up with InitHeroActor,
 * starts a pose with one of the PlayCultivationAnim methods and runs frames, because souls and
 * weapons arrive with a delay. Some tests parse extra table rows before they use the data, so that
 * the preview meets the changed values.
 */
using System.Linq;
using CustomEventSystem;
using Engine;

namespace Client.Tests;

public sealed class PreviewTests : IDisposable
{
    const int Guardian = 1001, BladeDancer = 1002, Scribe = 1004;

    readonly EmptyWorld world = new();
    readonly ActorPreview hero;
    int released;

    /// <summary>
    /// The soul's preview object is active from the start and just its model is hidden, so this
    /// finds it before the release too. It fails while the hero himself is switched off.
    /// </summary>
    BattleSoulActorPreview Soul => hero.Object.AllInChildren<BattleSoulActorPreview>().Single(static soul => soul.Name == "BattleSoul_1");

    public PreviewTests()
    {
        ResManager.Inst.InitResData();
        AnimDic.Init();
        _ = GameObjectPoolManager.Inst;
        hero = Objects.Copy(Resources.Load<SceneObject>("Character/BasePrefab/ActorPreview")!).Get<ActorPreview>()!;
        EventManager.AddListener(EventConst.UI_PREVIEW_RELEASE_END_OPEN_BATTLESOULE_TITLE, _ => released++);
    }

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(7, 0)]
    [InlineData(Guardian, 77)]
    public void An_unknown_hero_costs_one_line_and_leaves_a_preview_that_does_nothing(int id, int god)
    {
        using Logged log = new();
        hero.InitHeroActor(id, god, null, true);
        hero.PlayCultivationAnimASTD(true);
        hero.PlayCultivationAnimSTD(true);
        hero.ResetCurBattleSoulState();
        hero.SetModelRootVisible(true);
        Frames.Run(0.1f);
        // A preview without a model answers with a length of 0, so a caller that waits for the
        // move has nothing to wait for.
        Assert.Equal(0, hero.PlayAnim("std", true, false));
        hero.Object.SetActive(false);
        hero.Object.SetActive(true);
        // The one line comes from InitHeroActor's failure; none of the calls after it may report
        // again. The id that was asked for is kept all the same.
        Assert.Single(log.Faults);
        Assert.Equal(id, hero.GetHeroId());
    }

    [Fact]
    public void A_beast_takes_its_heros_place_after_his_release_and_gives_it_back()
    {
        hero.InitHeroActor(Scribe, 4, null, true);
        var body = hero.mObject!;
        hero.PlayCultivationAnimASTD(false);
        // Stops 0.2 s before the end of the release. The next 0.4 s lead 0.2 s past it, so the
        // exchange is caught between the two checks.
        Frames.Run(hero.GetAnimLen("preview_release") - 0.2f);
        Assert.True(body.ActiveSelf && released == 0);
        Frames.Run(0.4f);
        Assert.True(!body.ActiveSelf && released == 1 && hero.IsSoulActor());
        var beast = hero.GetModelRoot()!;
        Assert.True(beast != body && beast.ActiveInHierarchy);
        // It breaks out, and only then stands.
        Assert.Equal("preview_release", beast.Get<AnimController>()!.Current!.Name);
        Frames.Run(3);
        Assert.Equal("preview_std", beast.Get<AnimController>()!.Current!.Name);
        hero.PlayCultivationAnimSTD(false);
        Frames.Run(5);
        // The beast is hidden rather than destroyed, and GetModelRoot must lead to the hero's body
        // again, since turning and visibility go through it.
        Assert.True(body.ActiveSelf && !beast.ActiveSelf && hero.GetModelRoot() == body);
        Assert.Equal("std", hero.mAnimator!.Current!.Name);
    }

    [Fact]
    public void A_reset_brings_the_hero_back_whose_place_a_beast_took()
    {
        hero.InitHeroActor(Scribe, 4, null, true);
        hero.PlayCultivationAnimASTD(false);
        Frames.Run(5);
        // Comes without a pose of return, so the reset itself has to give the place back and start
        // the hero's rest.
        hero.ResetCurBattleSoulState();
        Frames.Run(0.1f);
        Assert.True(hero.mObject!.ActiveInHierarchy && hero.GetModelRoot() == hero.mObject);
        Assert.Equal("std", hero.mAnimator!.Current!.Name);
    }

    [Fact]
    public void A_beast_without_a_model_takes_nobodys_place()
    {
        // The row must be in the table before InitHeroActor reads it. It names a soul model that
        // can't be found.
        DataListManager.Inst.Parse("", $"<idspace id='HeroCardClient'><row id='{Scribe}' SoulModel='9999' PreivewSoulType_1='1' SoulModelScale_1='1'/></idspace>");
        using Logged log = new();
        hero.InitHeroActor(Scribe, 0, null, true);
        hero.PlayCultivationAnimASTD(false);
        Frames.Run(5);
        // The release runs its course even so: its end is told once and the hero goes into his
        // rest, but the model root stays his own body.
        Assert.Equal(("astd", 1, hero.mObject), (hero.GetCurAnimId(), released, hero.GetModelRoot()));
        hero.PlayCultivationAnimSTD(false);
        Frames.Run(5);
        Assert.Equal(("std", true), (hero.GetCurAnimId(), hero.mObject!.ActiveSelf));
        Assert.Single(log.Faults);
    }

    // Of the god forms: without moves of its own, with a variant of its rest, plain, at rest.
    [Theory]
    [InlineData(Guardian, 1, null)]
    [InlineData(BladeDancer, 2, "WHastd")]
    [InlineData(1003, 3, "astd")]
    [InlineData(1005, 5, "preview_std")]
    public void A_weapon_becomes_a_soul_beside_its_hero(int id, int god, string? rest)
    {
        hero.InitHeroActor(id, god, null, true);
        var soul = Soul.mObject!;
        Assert.False(soul.ActiveSelf);
        hero.PlayCultivationAnimASTD(false);
        Frames.Run(4);
        Assert.True(soul.ActiveInHierarchy && hero.mObject!.ActiveInHierarchy && hero.IsSoulActor());
        // Null stands for a form without moves of its own, where there is no name to compare.
        if (rest != null) Assert.Equal(rest, soul.Get<AnimController>()!.Current!.Name);
        hero.PlayCultivationAnimSTD(false);
        Frames.Run(4);
        Assert.False(soul.ActiveSelf);
    }

    [Fact]
    public void Whoever_is_shown_again_goes_on_with_his_pose()
    {
        hero.InitHeroActor(BladeDancer, 0, null, true);
        hero.PlayCultivationAnimASTD(false);
        Frames.Run(5);
        // Taken now, because the property can't find the soul while the hero is switched off
        // below.
        var soul = Soul;
        Assert.Equal(("astd", "preview_std"), (hero.mAnimator!.Current!.Name, soul.mAnimator!.Current!.Name));
        hero.Object.SetActive(false);
        hero.Object.SetActive(true);
        // No frame passes in between, so the pose must be back at once and not start over from the
        // release.
        Assert.Equal(("astd", "preview_std"), (hero.mAnimator.Current!.Name, soul.mAnimator.Current!.Name));
        hero.SetModelRootVisible(false);
        hero.SetModelRootVisible(true);
        Assert.Equal("astd", hero.mAnimator.Current!.Name);
    }

    [Fact]
    public void A_weapon_comes_after_its_delay_unless_all_are_put_away()
    {
        hero.InitHeroActor(BladeDancer, 0, null, true);
        hero.PlayCultivationAnimASTD(false);
        // The sword is still hidden, hence the search through inactive objects. The name alone
        // might fit several, so the parent decides.
        var sword = hero.mObject!.AllInChildren<Transform>(true).Single(static t => t.Name.StartsWith("ThinSword", StringComparison.Ordinal) && t.Parent!.Name == "Dummy_Weapon_R").Object;
        Assert.False(sword.ActiveSelf);
        Frames.Run(1.2f);
        Assert.True(sword.ActiveSelf);
        // It is there already: it goes and comes again.
        hero.PlayCultivationAnimASTD(true);
        Assert.False(sword.ActiveSelf);
        // The forced pose has just started the delay again. Putting the weapons away must cancel
        // it, or the sword would appear about a second later; the 2 s that follow are well past
        // that moment.
        hero.SetWeaponVisible(false);
        Frames.Run(2);
        Assert.False(sword.ActiveSelf);
    }

    [Fact]
    public void Statues_stand_on_both_sides_of_the_first()
    {
        DataListManager.Inst.Parse("", "<idspace id='CampConfig'><row id='1' WorshipPos='3:2'/></idspace>");
        // With 3:2 the first stands at the origin, the second 3 to the left and 1 down, the third
        // 3 to the right and 2 down.
        Assert.Equal([default, new(-3, -1, 0), new(3, -2, 0)], ((int[])[1, 2, 3]).Select(rank =>
        {
            hero.SetPosByRank(rank);
            return hero.Transform.LocalPosition;
        }));
    }

    [Fact]
    public void What_came_from_the_pool_goes_back_before_a_preview_is_destroyed()
    {
        hero.InitHeroActor(BladeDancer, 0, null, true);
        hero.AddEffectDelay("foot_rings", 0, null);
        // This one isn't due until 2 s, so the preview is destroyed while an effect is still
        // pending.
        hero.AddEffectDelay("shield", 2, null);
        hero.PlayCultivationAnimASTD(false);
        Frames.Run(0.5f);
        // Makes sure that effects were in use at all, or the last check would hold without proving
        // anything.
        Assert.NotEmpty(Used());
        Objects.DestroyNow(hero.Object);
        Assert.Empty(Used());
    }

    [Fact]
    public void Moves_are_replaced_where_there_is_another_one()
    {
        DataListManager.Inst.Parse("", $"<idspace id='HeroCardClient'><row id='{BladeDancer}' ReplaceWHAnim_Preview='true'/></idspace>");
        hero.InitHeroActor(BladeDancer, 0, null, true);
        // Gives the hero a second resting move by reusing the clip of the first, so that there is
        // something to replace it with. No such variant is set for run, which therefore keeps its
        // name.
        hero.mOverrideController!["WHastd"] = hero.mOverrideController["astd"];
        Assert.True(hero.PlayAnim("astd", false, false) > 0);
        Assert.Equal(("WHastd", "WHastd"), (hero.GetCurAnimId(), hero.mAnimator!.Current!.Name));
        hero.PlayAnim("run", false, false);
        Assert.Equal("run", hero.GetCurAnimId());
    }

    /// <summary>
    /// Searches hidden objects too. An effect counts as in use while its component is enabled.
    /// </summary>
    static IEnumerable<RecycleObjectComponent> Used() => Objects.FindComponents<RecycleObjectComponent>(true).Where(static effect => effect.Enabled);
}
