/*
 * Checks the numbers that rise over an actor when it is hit, healed or changed, and the bar that
 * shows its life. Requests wait inside DamageEffect until Process moves its clock to their time;
 * the tips that then appear drift and vanish with the frames. The tests drive these two clocks
 * separately, Process for the coming and Frames.Run for the going. Shown searches the scene anew
 * at each use, so it tells what is there at that moment.
 */
using System.Collections.Generic;
using System.Linq;
using Engine;

namespace Client.Tests;

public sealed class NumberTests : IDisposable
{
    readonly EmptyWorld world = new();
    readonly Actor target = new SceneObject("target").Add<GoodsActor>();
    readonly DamageEffect numbers;

    public NumberTests()
    {
        target.Info = new ActorInfo { type = ActorType.Monster, id = 3 };
        Objects.Copy(Resources.Load<SceneObject>("UI/Root")!).Name = "UI Root";
        ResManager.Inst.InitResData();
        numbers = target.DamageEffect;
    }

    static List<DamageTips> Shown => Objects.FindComponents<DamageTips>();

    public void Dispose() => world.Dispose();

    [Fact]
    public void Hits_show_when_they_are_due_and_drift_to_both_sides()
    {
        for (var i = 1; i <= 3; i++) numbers.AddDamaageEffect(target, 1250 * i, DamageEffectType.PLAYER_HURT);
        numbers.AddDamaageEffect(target, 9, DamageEffectType.PLAYER_HURT, 0.5f);
        // NONE produces no number: the later count of 4 is the three hits and the delayed one.
        numbers.AddDamaageEffect(target, 9, DamageEffectType.NONE);
        numbers.Process(0.25f);
        Assert.Equal(["-1250", "-2500", "-3750"], Shown.Select(tips => tips.damageText!.Text));
        // Five frames pass without the delayed hit appearing, as they do not move the clock of the
        // requests. Only the next Process brings that clock to 0.5 and the hit with it.
        Frames.Run(0.625f, 0.125f);
        Assert.Equal([80, -80, 80], Shown.Select(tips => (int)tips.damageText!.Transform.LocalPosition.X));
        numbers.Process(0.25f);
        Assert.Equal(4, Shown.Count);
        Frames.Run(1, 0.125f);
        Assert.Empty(Shown);
    }

    [Fact]
    public void What_was_hit_during_a_shot_of_the_camera_has_its_number_over_it_afterwards()
    {
        UI.ChangeMainUIPos(false, true);
        for (var i = 0; i < 8; i++) numbers.AddDamaageEffect(target, 500 + i, DamageEffectType.ENEMY_HURT);
        // The hits fall due while the interface is away. They must neither be lost nor have
        // drifted off when it returns.
        numbers.Process(0.25f);
        UI.ChangeMainUIPos(true, true);
        Assert.Equal(8, Shown.Count);
        Assert.All(Shown, static tips => Assert.InRange(tips.damageText!.Transform.LocalPosition.Length(), 0, 60));
    }

    /// <summary>
    /// The word depends on the language: in English the sign gets one beside it, in Chinese the
    /// label stays empty.
    /// </summary>
    [Theory]
    [InlineData(DamageEffectType.PLAYER_MISS, LocalizationType.EN, "Dodge")]
    [InlineData(DamageEffectType.ENEMY_IMMUNE, LocalizationType.EN, "Immune")]
    [InlineData(DamageEffectType.ENEMY_MISS, LocalizationType.CN, "")]
    public void Who_does_not_read_a_sign_has_a_word_beside_it(DamageEffectType type, LocalizationType language, string word)
    {
        LocalizationUtil.SetLocalizationType(language);
        numbers.AddDamaageEffect(target, 0, type);
        numbers.Process(0.25f);
        Assert.Equal(word, Assert.Single(Shown).Object.GetInChildren<Label>()!.Text);
    }

    [Fact]
    public void One_hit_of_a_moment_is_loud()
    {
        // Leads remembers the greatest hit of the moment, so order matters: 500 leads, 400 is
        // below it, 900 exceeds it. After two seconds that memory has lapsed and 400 leads again.
        Assert.Equal([true, false, true], new long[] { 500, 400, 900 }.Select(Loudness.Leads));
        Frames.Run(2, 0.25f);
        Assert.True(Loudness.Leads(400));
        numbers.AddDamaageEffect(target, 500, DamageEffectType.ENEMY_CRI);
        numbers.AddDamaageEffect(target, 900, DamageEffectType.ENEMY_CRI);
        numbers.AddDamaageEffect(target, 40, DamageEffectType.ENEMY_HURT, isLoud: false);
        numbers.Process(0);
        // A scale of 1 marks the loud number. The 500 came first but is outdone by 900, and the 40
        // was asked to be quiet.
        Assert.Equal(["-900"], Shown.Where(tips => tips.Object.Get<CanvasShift>()!.Scale == 1).Select(tips => tips.damageText!.Text));
    }

    [Fact]
    public void A_number_that_a_slow_frame_cut_short_leaves_nothing_to_the_next()
    {
        numbers.AddDamaageEffect(target, 5, DamageEffectType.PLAYER_CRI);
        numbers.Process(0);
        // Coarse frames of 0.25 end the number in the middle of its fading. The next one must
        // nevertheless begin with full opacity.
        Frames.Run(1.5f, 0.25f);
        Assert.Empty(Shown);
        numbers.AddDamaageEffect(target, 5, DamageEffectType.ENEMY_CRI);
        numbers.Process(0);
        Frames.Run(0.1f, 0.05f);
        Assert.Equal(1, Shown.Single().damageText!.Color.A);
    }

    [Fact]
    public void Slow_streams_let_one_number_go_at_a_time()
    {
        for (var i = 0; i < 3; i++) numbers.AddDamaageBuffHurtEffect(target, 48, DamageEffectType.ENEMY_BURN);
        for (var i = 0; i < 2; i++) numbers.AddHpEffect(target, -300, DamageEffectType.ENEMY_ADD_HP);
        // Burns and healing are separate streams, so one of each shows at 0.21. At 0.36 the pause
        // still holds, and at 0.52 each lets its second go; the third burn keeps waiting.
        numbers.Process(0.21f);
        Assert.Equal(2, Shown.Count);
        // Only the healing tip has a damageText, which tells it from the burn. Its amount is
        // passed as -300 and shown as a gain.
        Assert.Equal("+300", Shown.Single(tips => tips.damageText != null).damageText!.Text);
        numbers.Process(0.15f);
        Assert.Equal(2, Shown.Count);
        numbers.Process(0.16f);
        Assert.Equal(4, Shown.Count);
    }

    [Fact]
    public void Damage_over_time_is_told_by_its_name()
    {
        // The name of the damage comes from the text table, which must be bound before the number
        // is made.
        TEXT.BindTable();
        numbers.AddDamaageBuffHurtEffect(target, 480, DamageEffectType.ENEMY_BURN);
        numbers.Process(0.21f);
        Assert.Equal(("灼烧", "-480"), (Shown.Single().label1!.Text, Shown.Single().label2!.Text));
    }

    /// <summary>
    /// Attribute 13 is told as a plain number, 43 in ten-thousandths: 1500 / 10000 is 15%. A change
    /// of -50 is half a percent and is told as 0%.
    /// </summary>
    [Theory]
    [InlineData(13, 1500, "+1500")]
    [InlineData(43, 1500, "+15%")]
    [InlineData(43, -50, "0%")]
    public void Changes_of_attributes_are_told_in_their_own_unit(int nature, long change, string text)
    {
        numbers.AddNatureEffect(target, change, DamageEffectType.UPDATENATURE, nature);
        numbers.Process(0.3f);
        Assert.Contains(text, Shown.Single().label2!.Text);
    }

    [Fact]
    public void A_number_without_content_goes_back_at_once()
    {
        numbers.AddNatureEffect(target, 5, DamageEffectType.UPDATENATURE, -1);
        numbers.AddNatureEffect(target, 0, DamageEffectType.UPDATENATURE, 13);
        numbers.Process(0.3f);
        // Processed twice, so that a pause between two numbers cannot hide the second of them.
        numbers.Process(0.3f);
        Assert.Empty(Shown);
    }

    [Fact]
    public void A_life_bar_shows_for_two_seconds_after_a_change()
    {
        var bar = Objects.Copy(Resources.Load<SceneObject>("UI/Widget/PlayerHud/LifeBar")!).Get<LifeBar>()!;
        bar.Init(target, 0, 0);
        var (node, shield) = (bar.Transform.Find("Node/hpNode")!.Object, bar.Transform.Find("Node/shieldNode")!.Object);
        var slower = bar.Transform.Find("Node/hpNode/SliderHpDown")!.Object.Get<Slider>()!;
        bar.UpdateHp(1000, 1000);
        Assert.False(node.ActiveSelf);
        // The first wound shows the bar. The slower slider trails behind the new value, so it is
        // still above 900 after one frame.
        Step(900, 0);
        Assert.True(node.ActiveSelf && !shield.ActiveSelf && slower.Value > 900);
        // 21 frames of 0.1 are 2.1 seconds, just over the time for which the bar stays.
        for (var i = 0; i < 21; i++) Step(900, 0);
        Assert.False(node.ActiveSelf);
        Assert.InRange(slower.Value, 900, 910);
        // A fresh shield shows both.
        Step(900, 300);
        Assert.True(node.ActiveSelf && shield.ActiveSelf);
        Step(900, 0);
        Assert.False(shield.ActiveSelf);
        // The same shield and the same wound once more are as fresh.
        for (var i = 0; i < 21; i++) Step(900, 300);
        Assert.False(node.ActiveSelf || shield.ActiveSelf);
        // Also one that comes in the moment in which the last one ends.
        bar.HideShield();
        Step(900, 300);
        Assert.True(shield.ActiveSelf);
        Step(1000, 0);
        Step(900, 0);
        Assert.True(node.ActiveSelf);
        Step(900, 300);
        Assert.True(shield.ActiveSelf);
        // Whoever looks round in a pause still sees it.
        Step(800, 0);
        // While this is set the countdown rests, so 2.1 seconds do not hide the bar; once it is
        // cleared, the same span does.
        Battle.PlayerAutoAttack.Inst.IsStopClientDungeon = true;
        for (var i = 0; i < 21; i++) Step(800, 0);
        Assert.True(node.ActiveSelf);
        Battle.PlayerAutoAttack.Inst.IsStopClientDungeon = false;
        for (var i = 0; i < 21; i++) Step(800, 0);
        Assert.False(node.ActiveSelf);

        // Both values are sent in every frame, changed or not, so a mere repetition must not start
        // the two seconds anew.
        void Step(long hp, long shieldHp)
        {
            bar.UpdateHp(hp, 1000);
            bar.UpdateShieldHp(shieldHp, 300);
            FrameLoop.Step(0.1f);
        }
    }
}
