/*
 * Checks the beasts and soul rings that accompany a fighter. The constructor sets up one owner
 * with a body and states, and Make gives it a soul whose type decides how it behaves. The beast
 * tests call UseBattleSoulState, OnBodyAttackStart and CancleBattleSoulState and compare whether
 * soul or hero is in view. The ring tests drive a SoulRingEffectController instead: an Init method
 * sets the rings, a Play method shows or ends them, and Shown lists those in the scene.
 */
using System.Linq;
using Engine;

namespace Client.Tests;

public sealed class SoulTests : IDisposable
{
    readonly EmptyWorld world = new();
    readonly Actor owner = new SceneObject("owner").Add<GoodsActor>();

    public SoulTests()
    {
        owner.Info = new BattleClientLib.HeroInfo { type = ActorType.Hero, id = 3, hp = 1 };
        ResManager.Inst.InitResData();
        AnimDic.Init();
        owner.mObject = new("body", owner.Transform);
        owner.fsmManager = new(owner);
        _ = GameObjectPoolManager.Inst;
        CharacterManager.Inst.ActorsNode.Position = default;
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_beast_takes_its_heros_place_and_gives_it_back()
    {
        var soul = Make("1");
        Assert.False(soul.Object.ActiveSelf || soul.IsActorSyncSoul());
        soul.UseBattleSoulState();
        // The second call must change nothing: the one cancel below undoes both.
        soul.UseBattleSoulState();
        Assert.True(soul.Object.ActiveSelf && soul.IsActorSyncSoul() && !owner.IsModelRootVisible());
        // The first pose of its birth brings it into view.
        Frames.Run(0.1f);
        Assert.Equal(0, soul.Transform.LocalPosition.Y);
        soul.CancleBattleSoulState();
        Assert.True(!soul.Object.ActiveSelf && owner.IsModelRootVisible());
    }

    [Fact]
    public void A_new_beast_waits_out_of_view_for_the_first_attack()
    {
        var soul = Make("7");
        soul.UseBattleSoulState();
        Frames.Run(1);
        // This beast is parked more than 50 above its place, and the hero stays visible as long as
        // it waits there.
        Assert.True(soul.Transform.LocalPosition.Y > 50 && owner.IsModelRootVisible());
        soul.OnBodyAttackStart();
        Frames.Run(0.1f);
        Assert.True(soul.Transform.LocalPosition.Y == 0 && !owner.IsModelRootVisible());
        // An attack that was cut short doesn't bring it down the next time.
        soul.OnBodyAttackStart();
        // No frame runs between the attack and the cancel, so the wish to come down is still open
        // and must end with the state.
        soul.CancleBattleSoulState();
        soul.UseBattleSoulState();
        Frames.Run(1);
        Assert.True(soul.Transform.LocalPosition.Y > 50 && owner.IsModelRootVisible());
        // Nor does one that comes when its time is over take the hero away.
        owner.InRealBody = true;
        soul.CancleBattleSoulState();
        soul.OnBodyAttackStart();
        Assert.True(owner.IsModelRootVisible());
    }

    [Fact]
    public void A_soul_whose_fighter_was_hidden_goes_on_with_what_was_asked_last()
    {
        var soul = Make("2");
        soul.PlayAnim("run", false, true);
        // The soul is a child of the owner, so it goes off and on with it; the animation has to
        // survive that.
        owner.Object.SetActive(false);
        owner.Object.SetActive(true);
        Frames.Run(0.1f);
        Assert.Equal("run", soul.mAnimator!.Current?.Name);
        owner.Object.SetActive(false);
        // Asked for while the soul is hidden, this has to be remembered and take the place of run
        // on its return.
        soul.PlayAnim("astd", false, true);
        owner.Object.SetActive(true);
        Frames.Run(0.1f);
        Assert.Equal("astd", soul.mAnimator.Current?.Name);
    }

    [Fact]
    public void A_soul_of_an_unknown_type_stands_there_and_does_nothing()
    {
        var soul = Make("8");
        soul.UseBattleSoulState();
        soul.CancleBattleSoulState();
        // Unlike type 1, type 8 isn't hidden when it is made, and neither call touches the hero.
        Assert.True(soul.Object.ActiveSelf && owner.IsModelRootVisible());
    }

    [Fact]
    public void A_ring_without_a_place_on_its_ground_still_plays()
    {
        var rings = Objects.Copy(Resources.Load<SceneObject>("Character/BasePrefab/Character")!, owner.Transform).Get<SoulRingEffectController>()!;
        rings.soulRingEffArr[0] = "Eff_Hero_SoulRing_Preview_2";
        rings.InitSoulRingEffect(owner, [1]);
        rings.PlayEffectSkill1(true);
        Assert.Contains("Eff_Hero_SoulRing_Preview_1", Shown());
    }

    [Fact]
    public void Rings_without_names_show_nothing()
    {
        // Added to a bare object instead of copied with the prefab, so the controller has no
        // effect names. Both sets of rings must then play without failing.
        var rings = owner.Object.Add<SoulRingEffectController>();
        rings.InitSoulRingEffect(owner, [1, 2]);
        rings.InitWorldSoulRingEffect(owner, [1, 2]);
        rings.PlayEffectSkill1(true);
        rings.PlayWorldEffectSoulActor(true);
        Assert.Empty(Shown());
    }

    [Fact]
    public void Rings_show_when_they_are_played_and_only_changed_ones_are_made_anew()
    {
        var rings = Objects.Copy(Resources.Load<SceneObject>("Character/BasePrefab/Character")!, owner.Transform).Get<SoulRingEffectController>()!;
        rings.InitSoulRingEffect(owner, [1, 2, 3, 1, 2, 3, 1, 2, 3, 1, 2, 3]);
        Assert.Empty(Shown());
        rings.PlayEffectSkill1(true);
        Assert.Equal(["Eff_Hero_SoulRing_Preview_1"], Shown());
        rings.PlayEffectSkill1(false);
        rings.PlayEffectSoulActor(true);
        // Twelve rings were given, but this set shows 10.
        Assert.Equal(10, Shown().Length);
        // This set has to end before the world rings are counted, or the total of 3 below would be
        // higher.
        rings.PlayEffectSoulActor(false);
        rings.InitWorldSoulRingEffect(owner, [1, 2, 3]);
        rings.PlayWorldEffectSoulActor(true);
        var before = Objects.FindComponents<EffectFade>();
        rings.InitWorldSoulRingEffect(owner, [1, 4, 3]);
        rings.PlayWorldEffectSoulActor(true);
        var after = Objects.FindComponents<EffectFade>();
        // From 1, 2, 3 to 1, 4, 3 just the second ring differs: three exist afterwards, and two of
        // them are the same objects as before.
        Assert.Equal((3, 2), (after.Count, after.Intersect(before).Count()));
    }

    /// <summary>
    /// The name is the pool key without its leading folder, so a ring must carry a
    /// RecycleObjectComponent whose key begins with Effect/.
    /// </summary>
    static string[] Shown() => [.. Objects.FindComponents<EffectFade>().Select(ring => ring.Object.Get<RecycleObjectComponent>()!.key["Effect/".Length..])];

    BattleSoulActor Make(string type)
    {
        // The type has to be in the owner's data before the soul is made, since it picks the
        // soul's behaviour.
        DataListManager.Inst.Parse("", $"<idspace id='Souls'><row id='1' SoulType_1='{type}'/></idspace>");
        owner.baseClientData = DataListManager.Inst.GetData("Souls", 1);
        var soul = new SceneObject("soul", owner.Transform).Add<BattleSoulActor>();
        soul.Init(owner, 0);
        soul.CreateSoulModel("41", "41", null!, 1);
        return soul;
    }
}
