/*
 * Ties the battle's interface to Stage: clicks change Stage, and OnLateUpdate reads it back each
 * frame into clock, boss, cards and discs. The place in front is shared: a click on a card sets
 * it, ShowParty passes it on when that hero falls, and Lead turns camera and discs to him. Stage
 * must be set before the first click or OnLateUpdate.
 */
using System.Linq;
using Controls;
using Looks;

namespace Today;

/// <summary>What stands at the edges of the battle: the boss, the flow of time, the party and the skills of the hero in front.</summary>
sealed class Edges : Script
{
    const string Numerals = "壹贰叁肆伍陆柒捌玖拾";
    /// <summary>
    /// The soul skill must stay last, as ShowSkills takes the last disc for it.
    /// </summary>
    static readonly string[] discs = ["Skill1", "Skill2", "Skill3", "Soul"];

    public Stage Stage = null!;

    /// <summary>
    /// Indexed by a hero's equipIndex less 1, like the places in front.
    /// </summary>
    readonly Card[] cards = new Card[5];
    readonly Disc[] skills = new Disc[discs.Length];
    Label clock = null!, speed = null!, wave = null!, bossName = null!, bossPercent = null!;
    Image bossLife = null!;
    SceneObject bossScroll = null!;
    // Place of the hero in front, from 0.
    int front = 2;

    public Toggle Pause { get; private set; } = null!;
    public Button Step { get; private set; } = null!;
    public Toggle Faster { get; private set; } = null!;
    public Toggle Auto { get; private set; } = null!;
    public string PlaceName => Object.Part<Label>("Place/Name").Text;
    public IEnumerable<string> Signs => skills.Select(static s => s.Sign);
    /// <summary>The first skill of the hero in front.</summary>
    public Disc First => skills[0];

    protected override void OnCreate()
    {
        Pause = Switch("Pause", on => Stage.IsPaused = on);
        Auto = Switch("Auto", on => Stage.Auto = on);
        Faster = Switch("Speed", _ =>
        {
            // Clicks lead through 1, 2, 4 and back to 1, whatever the toggle itself says. It is
            // then set silently to show whether time runs faster, without starting another change.
            Stage.Speed = Stage.Speed >= 4 ? 1 : Stage.Speed * 2;
            Faster.SetSilently(Stage.Speed > 1);
        });
        // Made before the loop over all buttons below, so that it gets the click sound too.
        Step = AddStep();
        (clock, speed, wave) = (Object.Part<Label>("Clock"), Object.Part<Label>("Speed/Sign"), Object.Part<Label>("Place/Level/Sign"));
        bossScroll = Transform.Find("Boss")!.Object;
        (bossLife, bossName, bossPercent) = (bossScroll.Part<Image>("Life/Fill"), bossScroll.Part<Label>("Names/Name"), bossScroll.Part<Label>("Percent"));
        bossScroll.Part<Label>("Layers").Text = "";
        for (var i = 0; i < cards.Length; i++)
        {
            // Each click needs its own copy; the loop's variable is shared and would be 5 for all
            // of them.
            var place = i;
            var card = Transform.Find($"Team/Hero{i + 1}")!.Object;
            cards[i] = card.Add<Card>();
            card.Get<Button>()!.OnClick.Add(() => front = place);
        }
        for (var i = 0; i < discs.Length; i++) skills[i] = Transform.Find(discs[i])!.Object.Add<Disc>();
        Transform.Find("Stick")!.Object.SetActive(false);
        Object.Part<Button>("Attack").OnClick.Add(() => Stage.CastAll());
        foreach (var button in Object.AllInChildren<Button>(true)) button.OnClick.Add(() => SoundManager.Inst.PlayCue("UI_button"));
    }

    protected override void OnLateUpdate()
    {
        (clock.Text, speed.Text) = (Stage.Clock, Stage.Speed > 1 ? $"×{Stage.Speed:0}" : "倍");
        // Wave 1 shows the first numeral; a wave above 10 keeps showing the tenth.
        wave.Text = Numerals[Math.Clamp(Stage.Wave, 1, Numerals.Length) - 1].ToString();
        // A single step pauses, too.
        Pause.IsOn = Stage.IsPaused;
        ShowBoss();
        ShowParty();
    }

    void ShowBoss()
    {
        bossScroll.SetActive(false);
        var boss = Stage.Boss;
        if (boss == null) return;
        bossScroll.SetActive(true);
        bossLife.FillAmount = LifeOf(boss);
        (bossName.Text, bossPercent.Text) = (boss.Info.name, $"{LifeOf(boss) * 100:0}%");
    }

    void ShowParty()
    {
        // Ends as the place of the last living hero in the order of Stage.Heroes, or -1 if none
        // lives; front then stays. It is applied after the loop, so the new leader appears in the
        // next frame.
        var living = -1;
        var fell = false;
        foreach (var hero in Stage.Heroes)
        {
            var place = hero.Info.equipIndex - 1;
            // An equipIndex outside 1 to 5 has no card.
            if (place < 0 || place >= cards.Length) continue;
            var skills = Stage.SkillsOf(hero.Info.baseId);
            (cards[place].Life, cards[place].Energy, cards[place].IsSteered) = (LifeOf(hero), skills[skills.Soul], place == front);
            if (place == front) Lead(hero, skills);
            if (!hero.Info.IsDead) living = place;
            else fell |= place == front;
        }
        // Whoever led him leads another one.
        if (fell && living >= 0) front = living;
    }

    void Lead(HeroActor hero, SkillSet skills)
    {
        ShowSkills(hero, skills);
        var eye = CameraController.Inst.BattleCamera;
        // Asked only when the camera does not follow him yet, as this runs each frame.
        if (!eye.InFollowHeroActor(hero)) hero.SetMainCameraFollow(true);
        // A camera that still follows nobody is first bound to the hero and then started.
        if (eye.Following != BattleCameraController.FollowMode.NONE) return;
        eye.Init(hero.Transform);
        eye.OnBattleStart(true);
    }

    /// <summary>
    /// 150 of 600 give 0.25. The cast avoids a division of integers, and the lower bound of 1 a
    /// division by zero.
    /// </summary>
    static float LifeOf(Actor actor) => Math.Clamp((float)actor.GetHp() / Math.Max(1, actor.GetMaxHp()), 0, 1);

    /// <summary>
    /// The soul skill goes to the last disc wherever it stands in Ids; the others fill the first
    /// three in order, and further ones are left out.
    /// </summary>
    void ShowSkills(HeroActor hero, SkillSet set)
    {
        var next = 0;
        var taken = "";
        foreach (var skill in set.Ids)
        {
            if (skill == set.Soul) skills[^1].Show(Stage, hero, skill);
            else if (next < skills.Length - 1)
            {
                skills[next].Show(Stage, hero, skill, taken);
                // Read after Show, which sets the sign; the next disc can then pick a character
                // not yet taken.
                taken += skills[next++].Sign;
            }
        }
    }

    Toggle Switch(string name, Action<bool> act)
    {
        var toggle = Object.Part<Toggle>(name);
        var sign = Object.Part<Label>(name + "/Sign");
        toggle.OnChanged.Add(on =>
        {
            // Must run before the colour is chosen, because the act for "Speed" may turn the
            // toggle back.
            act(on);
            SoundManager.Inst.PlayCue("UI_general_pitchonbox");
            sign.Color = toggle.IsOn ? Palette.Vermilion : Palette.Ink;
        });
        return toggle;
    }

    Button AddStep()
    {
        var made = Objects.Copy(ResManager.Inst.ResLoad<SceneObject>("UI/Battle/SmallButton")!, Transform);
        // The template is a toggle; a step has no lasting state, so a Button takes its place and
        // the "On" picture is hidden.
        Objects.DestroyNow(made.Get<Toggle>());
        made.Transform.Find("On")!.Object.SetActive(false);
        ((RectTransform)made.Transform).Place(Vector2.One, new(-246, -27), new(57, 57));
        made.Part<Label>("Sign").Text = "步";
        var button = made.Add<Button>();
        button.OnClick.Add(() => Stage.Step());
        return button;
    }
}
