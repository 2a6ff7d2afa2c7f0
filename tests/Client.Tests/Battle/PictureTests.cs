/*
 * Plays whole battles without a window and measures, step by step, where the camera, the bodies
 * and the battle panel stand. A test fixes the picture's size with Open where its shape matters,
 * makes a ClientBattle and drives it with Step or Until. After each step it reads static state
 * such as Camera.Main, CharacterManager.Inst and UIManager.Inst, which is why the window is put
 * back at the end. Most checks count moments and bad moments and judge the share, and a lower
 * bound on the count keeps a battle that showed nothing from passing. IsSeen, IsHere, Fights and
 * Meet decide who is judged and how.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Battle;
using CommonUtility;
using Message.Gate.Protocol.GateC;
using Platform.Devices;
using Runner;
using ServerShared;

namespace Client.Tests;

/// <summary>What a battle looks like, measured without a window.</summary>
public sealed class PictureTests : BattleTest
{
    /// <summary>Seconds: of each battle, and for which two bodies may share a place.</summary>
    const float Length = 45, Meeting = .5f;
    /// <summary>Of all moments.</summary>
    const float MostHidden = .02f;

    /// <summary>
    /// Taken when the test object is made, before Open can replace the static window.
    /// </summary>
    readonly IWindow windowBefore = Screen.Window;

    public override void Dispose()
    {
        base.Dispose();
        Screen.Window = windowBefore;
    }

    [Theory]
    [InlineData(9001, 1280, 720)]
    [InlineData(9001, 720, 720)]
    [InlineData(9001, 1680, 720)]
    [InlineData(9002, 1280, 720)]
    [InlineData(9002, 720, 720)]
    [InlineData(9002, 1680, 720)]
    [InlineData(9003, 1280, 720)]
    [InlineData(9003, 720, 720)]
    [InlineData(9003, 1680, 720)]
    public void Heroes_and_foes_are_seen_and_stand_apart(int dungeon, int width, int height)
    {
        Open(width, height);
        using ClientBattle battle = new(dungeon, 7, static (_, _) => { });
        // Both count steps, not fighters: a step with three heads out of view adds one to hidden.
        var (moments, hidden) = (0, 0);
        Dictionary<(int, int), float> together = [];
        // Turns seconds into steps: were a frame .05 s, 45 s would be 900 steps. A battle that is
        // decided sooner ends the loop.
        for (var left = Length / ClientBattle.Frame; battle.Result == null && left > 0; left--)
        {
            battle.Step();
            CloseDialog();
            // An entrance shows him alone whose it is.
            if (BattleClientManager.CurDungeonMap == null || CameraController.Inst.BattleCamera.Target == null || Camera.Main!.Object.GetInParents<MonsterActor>() != null) continue;
            // Needs the checks above, as IsHere reads the camera's target. The list is made once
            // because three questions are put to the same fighters.
            var fighters = CharacterManager.Inst.ActorList.Values.Where(Fights).Where(IsHere).ToList();
            // Heroes alone are easy to show, so steps without a foe would only thin out the share
            // of hidden ones.
            if (!fighters.Exists(static one => one.Info.IsMonster)) continue;
            moments++;
            if (!fighters.TrueForAll(IsSeen)) hidden++;
            // Skipped steps don't come here, so they neither lengthen nor reset the time two
            // bodies have shared a place.
            Meet(fighters, together);
        }
        // Guards the share below: 301 moments allow 6 hidden ones, while none at all would pass
        // with nothing measured.
        Assert.True(moments > 300);
        Assert.True(hidden <= moments * MostHidden, $"somebody was hidden in {hidden} of {moments} moments");
    }

    [Fact]
    public void A_huge_boss_is_in_a_tall_picture_with_more_than_his_head()
    {
        Open(720, 1000);
        using ClientBattle battle = new(9106, 1, static (_, _) => { }) { HasPlot = false };
        var (moments, hidden) = (0, 0);
        // Whoever asks for managers before the first frame makes others than the scene's.
        battle.Step();
        Until(battle, () =>
        {
            // Steps before the huge one fights, and those of an entrance, whose camera hangs below
            // a monster, return false without being counted.
            if (CharacterManager.Inst.ActorList.Values.FirstOrDefault(static one => Fights(one) && one.IsHuge) is not { } boss || Camera.Main!.Object.GetInParents<MonsterActor>() != null) return false;
            // Only the place across the picture is judged, where 0 is the left edge and 1 the
            // right.
            if (Camera.Main.WorldToViewport(boss.GetDummyByName("Dummy_Hit").Position).X is < 0 or > 1) hidden++;
            // Ends the battle at 300 counted moments, of which 6 may be hidden.
            return ++moments == 300;
        });
        Assert.True(hidden <= moments * MostHidden, $"his chest was hidden in {hidden} of {moments} moments");
    }

    [Fact]
    public void A_fight_that_stands_high_in_a_tall_picture_is_still_seen_from_above()
    {
        Open(720, 1280);
        using ClientBattle battle = new(9002, 7, static (_, _) => { }) { HasPlot = false };
        // Starts beyond the range asked for at the end, so a battle whose panel never appears
        // fails instead of passing.
        var lowest = float.MaxValue;
        battle.Step();
        Until(battle, () =>
        {
            // Cameras of entrances and other scenes may go lower, so only the battle's own camera
            // counts, and only once the panel is there.
            if (UIManager.Inst.GetPanel("Panel_Battle") != null && Camera.Main is { } view && view == CameraController.Inst.BattleCamera.mainCamera)
                lowest = MathF.Min(lowest, view.Transform.Position.Y);
            return battle.Result != null;
        });
        // Bounds the lowest height from both sides: the camera never sinks below 2, and at least
        // once it comes down to 5 or less.
        Assert.InRange(lowest, 2, 5);
    }

    [Fact]
    public void The_cry_of_a_soul_moves_no_tall_picture()
    {
        Open(720, 1000);
        using ClientBattle battle = new(9106, 1, static (_, _) => { }) { HasPlot = false };
        Until(battle, static () => UIManager.Inst.GetPanel("Panel_Battle") != null);
        var page = (RectTransform)UIManager.Inst.GetPanel("Panel_Battle")!.Transform;
        // Both areas are read without a step between them, so nothing but the cry being switched
        // on can make them differ.
        var before = FreeArea.Of(page);
        page.Find("Cry")!.Object.SetActive(true);
        Assert.Equal(before, FreeArea.Of(page));
    }

    [Theory]
    // These fights move to the stone at the ferry, and to trees.
    [InlineData(9101, 3, true)]
    [InlineData(9101, 5, true)]
    [InlineData(9106, 1, false)]
    public void A_soul_stands_before_trees_and_stones(int dungeon, int seed, bool hasPlot)
    {
        using ClientBattle battle = new(dungeon, seed, static (_, _) => { }) { HasPlot = hasPlot };
        // Counts souls, not steps: two heroes with visible souls add two moments in one step.
        var (moments, behind) = (0, 0);
        battle.Step();
        Until(battle, () =>
        {
            CloseDialog();
            foreach (var hero in CharacterManager.Inst.GetMyHeroActors().Values)
            {
                if (hero.soulActor1 is not { Object.ActiveInHierarchy: true } soul) continue;
                moments++;
                if (IsBehind(soul.Transform.Position)) behind++;
            }
            return battle.Result != null;
        });
        // The division below is of integers: with 301 moments the limit is 60, so 59 may be
        // behind.
        Assert.True(moments > 300);
        Assert.True(behind < moments / 5, $"it stood behind them in {behind} of {moments} moments");
    }

    [Fact]
    public void A_soul_leaps_neither_when_the_view_turns_nor_when_another_camera_takes_over()
    {
        Open(1280, 720);
        using ClientBattle battle = new(9103, 1, static (_, _) => { }, true) { HasPlot = false };
        Dictionary<BattleSoulActor, Vector3> places = [];
        // A zero vector lies exactly 1 from any unit vector, so the first picture counts as turned
        // too far and judges nobody.
        var (ahead, seen) = (Vector3.Zero, 0);
        while (battle.Result == null && seen < 1000)
        {
            battle.Step();
            if (Camera.Main is not { } eye) continue;
            // Flattened, so that a camera which only nods counts as not turned.
            var way = Vector3.Normalize(eye.Transform.Forward with { Y = 0 });
            // The distance between two unit vectors: .5 is a turn of about 29 degrees, and a right
            // angle gives 1.41.
            var turned = Vector3.Distance(way, ahead);
            ahead = way;
            foreach (var hero in CharacterManager.Inst.ActorList.Values.OfType<HeroActor>())
            {
                if (hero.soulActor1 is not { } soul) continue;
                var place = soul.Transform.Position;
                var isHere = soul.Object.ActiveInHierarchy;
                // Another picture may show him elsewhere.
                if (isHere && turned < .5f && places.TryGetValue(soul, out var before))
                {
                    seen++;
                    // The farther a soul is from its hero, the farther a turning view may carry
                    // it. With a turn of .1 and 4 units to the hero it may move .5 + .1 * 5 = 1;
                    // with a still view only .5.
                    Assert.InRange(Vector3.Distance(place, before), 0, .5f + turned * (1 + Vector3.Distance(place, hero.Transform.Position)));
                }
                // Kept up to date even in pictures that aren't judged, so the next comparison
                // starts from the new place. A hidden soul is forgotten, since it may come back
                // anywhere.
                if (isHere) places[soul] = place;
                else places.Remove(soul);
            }
        }
        Assert.True(seen > 300);
    }

    [Fact]
    public void The_name_of_a_boss_makes_room_for_a_soul_that_has_just_come_but_can_still_be_read()
    {
        using ClientBattle battle = new(9106, 1, static (_, _) => { }) { HasPlot = false };
        // Seconds since each came.
        Dictionary<BattleSoulActor, float> souls = [];
        var cleared = 0;
        battle.Step();
        Until(battle, () =>
        {
            foreach (var hero in CharacterManager.Inst.GetMyHeroActors().Values)
            {
                if (hero.soulActor1 is not { } soul) continue;
                // Counts from nothing again each time a soul comes, because hiding removes its
                // entry.
                if (soul.Object.ActiveInHierarchy) souls[soul] = souls.GetValueOrDefault(soul) + ClientBattle.Frame;
                else souls.Remove(soul);
            }
            if (UIManager.Inst.GetPanel("Panel_Battle").OrNull()?.Transform.Find("Boss")!.Object is { ActiveInHierarchy: true } name)
            {
                var seen = name.Get<CanvasGroup>()!.Alpha;
                // Ages up to .5 and from 1 to 2 are left unjudged, which gives the name time to
                // fade and to return.
                if (souls.Values.Any(static since => since is > .5f and < 1))
                {
                    // Faint enough to show the soul, yet not gone. The branch below wants full
                    // strength, also when there are no souls, as All is true of an empty list.
                    Assert.InRange(seen, .2f, .4f);
                    cleared++;
                }
                else if (souls.Values.All(static since => since > 2)) Assert.Equal(1, seen);
            }
            return battle.Result != null;
        });
        // Without this the test would pass if no soul ever came while the name was shown.
        Assert.True(cleared > 10);
    }

    // Trees and stones stand where nobody walks: there, or between the party and him.
    static bool IsBehind(Vector3 soul)
    {
        // The view's direction along the ground. A dot product with it tells how deep in the
        // picture a place is.
        var ahead = Vector3.Normalize(Camera.Main!.Transform.Forward with { Y = 0 });
        // The depth of the living hero farthest from the camera. With nobody alive it is the
        // greatest float, which makes the way below 0, so only the soul's own place is tested.
        var party = CharacterManager.Inst.GetMyHeroActors().Values.Where(static one => one.IsAlive()).Select(one => Vector3.Dot(one.Transform.Position, ahead)).DefaultIfEmpty(float.MaxValue).Max();
        // How far the soul stands beyond the party: at depth 7 with the foremost hero at 5 it is
        // 2, and a soul nearer than he is gets 0.
        var way = Math.Max(0, Vector3.Dot(soul, ahead) - party);
        // Walks from the soul back towards the camera in strides of .2. The first test is at the
        // soul itself, so it is made even when the way is 0.
        for (var back = 0f; back <= way; back += .2f)
            if (!MapManager.Inst.IsWalkable(soul - ahead * back)) return true;
        return false;
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(720, 1000)]
    [InlineData(960, 1040)]
    public void A_tree_covers_no_hero_and_no_soul_that_may_join_it(int width, int height)
    {
        // Room kept on each side of a soul's centre, in the page's own units.
        const float Lit = 39;
        Open(width, height);
        using ClientBattle battle = new(9106, 1, static (_, _) => { }) { HasPlot = false };
        // The loop below asks for five heroes by index, so all five have to be in the team first.
        Until(battle, static () => UIManager.Inst.GetPanel("Panel_Battle")?.Transform.Find("Team") is { ChildCount: 5 });
        var page = (RectTransform)UIManager.Inst.GetPanel("Panel_Battle")!.Transform;
        page.Find("Tree")!.Object.SetActive(true);
        battle.Step();
        var tree = page.BoundsOf((RectTransform)page.Find("Tree")!);
        var free = FreeArea.Of(page);
        Assert.False(free.Holds(Share(tree.Center)), "the fight may stand behind the tree");
        page.Find("Boss")!.Object.SetActive(true);
        var boss = page.BoundsOf((RectTransform)page.Find("Boss")!);
        // Y grows upwards: the name must lie wholly above the tree or wholly below it, and
        // touching edges are allowed.
        Assert.True(boss.Y >= tree.Max.Y || boss.Max.Y <= tree.Y, $"the boss's name at {boss} lies under {tree}");
        for (var hero = 0; hero < 5; hero++)
        {
            var soul = page.BoundsOf((RectTransform)page.Find("Team")!.Child(hero).Find("Disc4")!).Center;
            // A soul passes when it lies, with its margin, to the right of the tree or below it.
            // Left and above don't count as clear.
            Assert.True(soul.X - Lit >= tree.Max.X || soul.Y + Lit <= tree.Y, $"the soul of hero {hero + 1} at {soul} lies under {tree}");
            if (height > width) Assert.False(free.Holds(Share(page.BoundsOf((RectTransform)page.Find("Team")!.Child(hero).Find("Disc3")!).Center)), $"the fight may stand behind the signs of hero {hero + 1}");
        }

        // Maps a place on the page to -1 to 1, the measure of FreeArea: on a page from -640 to
        // 640, x = 320 becomes .75 * 2 - 1 = .5.
        Vector2 Share(Vector2 at) => (at - page.Rect.Min) / page.Rect.Size * 2 - Vector2.One;
    }

    [Fact]
    public void Blows_reach_whom_they_strike_and_feet_rest_where_they_stand()
    {
        List<MSG_ZGC_SKILL_EFF> blows = [];
        using ClientBattle battle = new(9104, 2, (_, record) =>
        {
            // The blows are kept after the callback returns, so they are copied. They come singly
            // or packed in a broadcast list.
            if (record is MSG_ZGC_SKILL_EFF blow) blows.Add(blow.Clone());
            else if (record is MSG_GC_BROADCAST_LIST list) blows.AddRange(list.List.Where(static one => one.SkillEff != null).Select(static one => one.SkillEff.Clone()));
        }) { HasPlot = false };
        var (struck, missed, slides) = (0, 0, 0);
        Dictionary<int, (Vector3 At, float Slid)> feet = [];
        for (var left = Length / ClientBattle.Frame; battle.Result == null && left > 0; left--)
        {
            // Only blows of the coming step stay, so each is measured against where the bodies
            // stand right after it.
            blows.Clear();
            battle.Step();
            foreach (var blow in blows)
            {
                // Leaves out blows that are not aimed at a target or may be struck from 4 or more
                // away, as distance says little about those.
                if (SkillLibrary.GetSkillModel(blow.SkillId) is not { PositionType: SkillPositionType.Target, CastRange: < 4 } skill) continue;
                if (Find(blow.CasterId) is not { } caster) continue;
                // Of several the nearest.
                var gaps = blow.DamageList.Select(static one => Find(one.TargetId)).Where(one => one != null && one != caster)
                    .Select(foe => Vector3.Distance(caster.Transform.Position, foe!.Transform.Position) - caster.Radius - foe.Radius).ToList();
                // The gaps run between the edges of bodies: centres 3.5 apart with radii .5 and 1
                // leave 2. A blow whose targets are all gone, or are the caster himself, has none.
                if (gaps.Count == 0) continue;
                struck++;
                // One unit of grace: a gap of 2 is still a hit for a range of 1.5.
                if (gaps.Min() > skill.CastRange + 1) missed++;
            }
            foreach (var (id, actor) in CharacterManager.Inst.ActorList)
            {
                var (at, slid) = feet.GetValueOrDefault(id);
                var way = Vector3.Distance(at, actor.Transform.Position);
                // Somebody who idles or uses a skill has no reason to change his place.
                var rests = Fights(actor) && actor.FsmManager.CurFsmState.FsmStateType is BattleClientLib.FsmStateType.IDLE or BattleClientLib.FsmStateType.SKILL;
                // Adds up the way over successive steps. Anything slower than .7 units a second,
                // or a step in another state, starts it again at 0.
                slid = rests && way > .7f * ClientBattle.Frame ? slid + way : 0;
                // True only on the step that crosses .5, so a long slide counts once: .45 + .1 =
                // .55 counts, the next .65 doesn't, as .65 - .1 is already above .5.
                if (slid > .5f && slid - way <= .5f) slides++;
                feet[id] = (actor.Transform.Position, slid);
            }
        }
        Assert.True(struck > 30);
        Assert.True(missed < struck / 5, $"{missed} of {struck} blows strike the air");
        Assert.True(slides < 8, $"{slides} times somebody slid where he stood");

        static Actor? Find(int id) => CharacterManager.Inst.GetActorById(id).OrNull();
    }

    [Fact]
    public void An_entrance_shows_whose_it_is_from_its_first_picture_on()
    {
        using ClientBattle battle = new(9101, 1, static (_, _) => { }) { HasPlot = false };
        MonsterActor? star = null;
        // Stops at the first step whose camera hangs below a monster, so the line after it
        // measures the very first picture of the entrance.
        Until(battle, () => (star = Camera.Main.OrNull()?.Object.GetInParents<MonsterActor>()) != null);
        Assert.InRange(Camera.Main!.WorldToViewport(star!.Transform.Position).X, .2f, .8f);
    }

    [Fact]
    public void In_a_pause_all_stand_where_the_rules_have_them()
    {
        using ClientBattle battle = new(9105, 1, static (_, _) => { }) { HasPlot = false };
        for (var pauses = 0; pauses < 12; pauses++)
        {
            for (var i = 0; i < 50; i++) battle.Step();
            BattleClientManager.Inst.BattlePause(true);
            // Time passes for the picture while the rules stand still; only then are the two
            // compared.
            for (var i = 0; i < 20; i++) battle.Step();
            // Shown actors and the rules' field objects are matched by id. Actors without a living
            // counterpart are passed over.
            foreach (var (id, actor) in CharacterManager.Inst.ActorList)
                if (Fights(actor) && BattleClientManager.CurDungeonMap!.GetFieldObject(id) is { IsDead: false } real)
                    Assert.True(Vec2.GetDistance(real.Position, actor.Position) < .5f, $"{actor.Info.name} stands elsewhere");
            BattleClientManager.Inst.BattlePause(false);
        }
    }

    static void Open(int width, int height)
    {
        NullWindow window = new();
        // Sized before it becomes the static window, so that nobody reads another size from it.
        window.Resize(width, height, false);
        Screen.Window = window;
    }

    /// <summary>
    /// Adds a frame to each pair that overlaps and fails once a pair has done so for longer than
    /// Meeting. Called once per judged step, with the same dictionary throughout a battle.
    /// </summary>
    static void Meet(List<Actor> fighters, Dictionary<(int, int), float> together)
    {
        for (var i = 0; i < fighters.Count; i++)
            for (var j = 0; j < i; j++)
            {
                Actor one = fighters[i], other = fighters[j];
                var pair = (one.GetId(), other.GetId());
                // Height is ignored. The hundredth lets bodies touch: with radii of .5 each, they
                // are near only below .99.
                var isNear = ((one.Transform.Position - other.Transform.Position) with { Y = 0 }).Length() < one.Radius + other.Radius - .01f;
                // Parting for a single step sets the time back to 0, so brief brushes don't add
                // up.
                together[pair] = isNear ? together.GetValueOrDefault(pair) + ClientBattle.Frame : 0;
                Assert.False(together[pair] > Meeting, $"{one.Info.name} and {other.Info.name} stand in each other");
            }
    }

    /// <summary>
    /// Whether an actor takes part and can be seen. The null check comes first since the others
    /// read the actor; whoever is at a height of 100 or more is left out.
    /// </summary>
    static bool Fights(Actor one) =>
        one != null && one.Info is { isBattleMode: true, isVisable: true, IsDead: false } && one.IsCreatedModel() && one.Object.ActiveInHierarchy && one.Transform.Position.Y < 100;

    // Whoever still comes from afar is nobody's foe yet.
    static bool IsHere(Actor one) =>
        Vector3.Distance(one.Transform.Position, CameraController.Inst.BattleCamera.Target!.Position) < Framing.Reach;

    static bool IsSeen(Actor actor)
    {
        var head = Camera.Main!.WorldToViewport(actor.GetDummyByName("Dummy_Head").Position);
        // A point behind the camera also has a place in the picture, hence the check of Z. The
        // rest goes from 0 to 1 into FreeArea's -1 to 1, so .5 becomes 0.
        return head.Z > 0 && FreeArea.Of((RectTransform)UIManager.Inst.GetPanel("Panel_Battle")!.Transform).Holds(new Vector2(head.X, head.Y) * 2 - Vector2.One);
    }

    // A guided battle waits for it.
    static void CloseDialog()
    {
        var dialog = UIManager.Inst.GetPanel("Panel_BattleDialog");
        if (dialog == null || !dialog.IsVisible()) return;
        var area = dialog.Transform.Find("Area_Confirm")!.Object;
        // Calls the click handler directly, as a press on the area would, and does nothing if
        // there is none.
        area.Get<UIEventListener>().OrNull()?.onClick?.Invoke(area);
    }
}
