/*
 * Tests the formation stage, where heroes are placed, dragged and tapped away, with real scene
 * loading and made-up input. The constructor loads the scene, Open fills and opens it, and Touch
 * gives the fingers of one frame and runs it. Results are read from the team string, from the lit
 * tiles and from the ids noted in tapped. The stage is reached through a static instance, so
 * Dispose has to clear the scene and the device setting for the next test.
 */
using System.Linq;
using Client.Tests.Ui;
using CustomEventSystem;
using Formation;
using ServerModels;
using ServerShared;

namespace Client.Tests;

public sealed class FormationTests : IDisposable
{
    const float Frame = 1 / 60f;
    /// <summary>
    /// Entries are split by "|" and begin with the place and the hero; GetFormationHeroStr gives
    /// back just these two, in order of place.
    /// </summary>
    const string Team = "0,1001,0|3,1002,0|4,1003,0";

    readonly Desk desk = new(1280, 720);
    readonly NullWindow window = (NullWindow)Screen.Window;
    readonly List<int> tapped = [];

    public FormationTests()
    {
        App.ContentFolder = EmptyWorld.Content;
        // An instance left over from an earlier test would be taken for this one's stage.
        Assert.True(FormationController.Inst == null);
        ResManager.Inst.InitResData();
        EventManager.AddListener(EventConst.UI_CANCLE_FORMATION_HERO, id => tapped.Add((int)id!));
        // Most tests play with fingers; the one with a mouse turns this off for itself. The
        // setting is static and is put back in Dispose.
        Device.IsMobile = true;
        Load();
    }

    static FormationController Stage => FormationController.Inst;
    static FormationGrid[] Tiles => Stage.positionGrid;

    public void Dispose()
    {
        Device.IsMobile = false;
        desk.Dispose();
    }

    /// <summary>
    /// Of the four parts of the hint "x" is no number and 9 is no place, so just 1 and 2 light up,
    /// and they stay lit through the opening.
    /// </summary>
    [Fact]
    public void It_comes_closed_and_keeps_a_hint_that_came_before_it_opened()
    {
        Assert.False(Stage.Object.ActiveSelf);
        Stage.SetGridLightByIndex("1|x|9|2");
        Open("");
        Assert.Equal("12", Lit);
    }

    /// <summary>
    /// The second load brings another controller, which must be gone after one frame while the
    /// first one stays.
    /// </summary>
    [Fact]
    public void It_is_there_once_however_often_its_scene_comes()
    {
        var first = Stage;
        Load();
        FrameLoop.Step(Frame);
        Assert.Equal(first, Assert.Single(Objects.FindComponents<FormationController>(true)));
    }

    [Fact]
    public void Heroes_who_were_sent_away_come_back_as_they_were()
    {
        // Only the first two entries are usable: place 9 does not exist, the fourth entry has too
        // few parts, and the last has no numbers at all.
        Open("0,1001,0|3,1002,0|9,1003,0|1,1004|broken");
        Assert.Equal(("0,1001|3,1002", 2), (Stage.GetFormationHeroStr(), Stage.GetLineUpHeroCount()));
        // With places 0 and 3 taken, each row names a free place: 2, 4 and 1.
        Assert.Equal((2, 4, 1), (Row(FormationPosType.FRONT_ROW), Row(FormationPosType.MIDDLE_ROW), Row(FormationPosType.BACK_ROW)));
        var known = Stage.GetHeroTransformByHeroId(1001)!;

        // The same one twice: only one of them is kept.
        Stage.CreateHero(4, 1001, 0);
        Stage.InitLineupHero(null);
        FrameLoop.Step(Frame);
        Assert.Equal("", Stage.GetFormationHeroStr());
        // 1001 and 1002 wait in the pool, one of each, although 1001 was created twice.
        Assert.Equal(2, Stage.heroPoolNode!.Transform.ChildCount);
        // The same transform as before shows that the hero was taken from the pool and not built
        // anew.
        Assert.Equal(known, Stage.CreateHero(2, 1001, 0)!.Transform);

        Stage.RemoveHero(1001);
        Assert.True(Tiles[2].IsEmpty() && Stage.GetHeroTransformByHeroId(1001) == null);

        // An unknown one keeps his place, or saving would lose him.
        Stage.InitLineupHero("2,77,0");
        Assert.Equal("2,77", Stage.GetFormationHeroStr());
    }

    /// <summary>
    /// Tapping place 0 removes 1001 and reports him. Tapping place 3 does nothing, since 1002 is
    /// the last one, and he is not reported either.
    /// </summary>
    [Fact]
    public void A_tap_takes_out_all_but_the_last_hero()
    {
        Open("0,1001,0|3,1002,0");
        Tap(0);
        Tap(3);
        Assert.Equal("3,1002", Stage.GetFormationHeroStr());
        Assert.Equal([1001], tapped);
    }

    /// <summary>
    /// With frames of 0.2 seconds there is one frame for the press and one for the release, and
    /// none in between. The pixel alone must tell a tap from a drag, not the time.
    /// </summary>
    [Fact]
    public void On_a_slow_machine_a_click_is_a_tap_and_a_drag_between_two_frames_moves()
    {
        Device.IsMobile = false;
        Open("0,1001,0|3,1002,0");
        Pull(0, 1);
        Assert.Equal("1,1001|3,1002", Stage.GetFormationHeroStr());
        Pull(1, 1);
        Assert.Equal("3,1002", Stage.GetFormationHeroStr());

        void Pull(int from, int to)
        {
            foreach (var isDown in (ReadOnlySpan<bool>)[true, false])
            {
                window.Next = input =>
                {
                    // A drag lets go at the foot of the target tile; a tap lets go at the very
                    // pixel of the press.
                    input.Mouse = isDown || from == to ? At(from) : At(to, 0);
                    input.Set(0, isDown);
                };
                FrameLoop.Step(.2f);
            }
        }
    }

    /// <summary>
    /// The first tap lands on the button, and both heroes stay. With the button gone the same tap
    /// takes one out, which shows that the button alone had stopped it.
    /// </summary>
    [Fact]
    public void A_press_on_a_button_before_a_hero_leaves_him_alone()
    {
        Open("0,1001,0|3,1002,0");
        var button = Cover();
        Tap(0);
        Assert.Equal(2, Stage.GetLineUpHeroCount());
        button.SetActive(false);
        FrameLoop.Step(Frame);
        Tap(0);
        Assert.Equal(1, Stage.GetLineUpHeroCount());
    }

    [Fact]
    public void A_hero_is_dropped_where_the_light_is()
    {
        Open(Team);
        Touch((1, At(0)));
        // Picking a hero up already lights his own place, before he has moved.
        Assert.Equal(("0", true), (Lit, Stage.IsReplacingHero()));
        // Another finger counts for nothing meanwhile.
        for (var i = 0; i < 10; i++) Touch((2, At(3)), (1, At(1, 0)));
        Assert.Equal("1", Lit);
        Touch();
        Assert.Equal(("1,1001|3,1002|4,1003", false), (Stage.GetFormationHeroStr(), Stage.IsReplacingHero()));
        Touch((1, At(1)));
        Touch((1, At(3)));
        // The finger is still down here, so the two have changed places during the drag and not at
        // the release.
        Assert.Equal(("1,1002|3,1001|4,1003", "3"), (Stage.GetFormationHeroStr(), Lit));
    }

    /// <summary>
    /// A hero is created and handed to finger 1 while it is down. He passes over 0 and 3 without
    /// displacing anybody and lands on the free place 1, unless the button lies under the finger at
    /// the end.
    /// </summary>
    [Theory]
    [InlineData(false, "0,1001|1,1004|3,1002")]
    [InlineData(true, "0,1001|3,1002")]
    public void Whoever_is_brought_along_stays_where_he_is_dropped_unless_he_is_taken_back(bool isTakenBack, string team)
    {
        Open("0,1001,0|3,1002,0");
        var button = Cover();
        button.SetActive(false);
        Touch((1, At(1, 0)));
        Stage.CreateHero(2, 1004, 0);
        Stage.BringHero(1004, 1);
        // Nobody makes room on his way.
        foreach (var tile in (int[])[0, 3, 1]) Touch((1, At(tile, 0)));
        // The button covers the stage only for the last touch and the release, which makes the
        // difference between the two rows.
        button.SetActive(isTakenBack);
        Touch((1, At(1, 0)));
        Touch();
        Assert.Equal((team, false), (Stage.GetFormationHeroStr(), Stage.IsReplacingHero()));
        Assert.Empty(tapped);
    }

    /// <summary>
    /// 1001 goes from 0 over 3 to 4. First 1002 moves to 0, then 1003 moves to 3, the place 1001
    /// has just left and not the one he started from.
    /// </summary>
    [Fact]
    public void Whoever_a_dragged_hero_comes_over_changes_places_with_him_at_once()
    {
        Open(Team);
        Touch((1, At(0)));
        foreach (var (over, team) in ((int, string)[])[(3, "0,1002|3,1001|4,1003"), (4, "0,1002|3,1003|4,1001")])
        {
            // Whoever made room doesn't waver while the hand rests.
            for (var i = 0; i < 4; i++)
            {
                Touch((1, At(over)));
                Assert.Equal((team, $"{over}"), (Stage.GetFormationHeroStr(), Lit));
            }
        }
        // A pixel off the tiles: the light goes out, and the hero drops back to the last place he
        // held, 4.
        Touch((1, new(20, 40)));
        Touch();
        Assert.Equal(("0,1002|3,1003|4,1001", ""), (Stage.GetFormationHeroStr(), Lit));
    }

    /// <summary>
    /// Compares each pair of places on the stage with the same pair in a fight, for dungeons with
    /// an id above 9100. Only the order has to agree, not the distances.
    /// </summary>
    [Fact]
    public void Front_and_left_are_the_same_as_in_a_fight()
    {
        HeroLibrary.InitHeroPos();
        foreach (var row in DataListManager.Inst.GetDataList("Dungeon")!.AllData.Values.Where(static row => row.ID > 9100))
        {
            DungeonModel dungeon = new(row);
            var ahead = dungeon.DefaultForwardPos - dungeon.FirstPoint;
            // Places in a fight are counted from 1, tiles from 0, hence i + 1.
            var places = Tiles.Select((tile, i) => (At: dungeon.GetPosition4Count(1, HeroLibrary.GetHeroPos(i + 1)) - dungeon.FirstPoint, Tile: tile.Transform.LocalPosition)).ToList();
            foreach (var (at, tile) in places)
            foreach (var (other, otherTile) in places)
            {
                // The dot product with ahead tells who stands further forward, the cross product
                // who stands further left. With ahead (1, 0) and way (0, 1) they are 0 and 1: to
                // the left, so a smaller X. Differences up to 0.1 count as level.
                var way = at - other;
                // They look at the player, along z.
                if (way.x * ahead.x + way.y * ahead.y > 0.1f) Assert.True(tile.Z > otherTile.Z);
                if (way.y * ahead.x - way.x * ahead.y > 0.1f) Assert.True(tile.X < otherTile.X);
            }
        }
    }

    /// <summary>
    /// Two fingers press, move and lift at random for 400 rounds, while focus is lost and the stage
    /// is closed, refilled, robbed of a hero or locked. Tile and hero must name each other after
    /// every round, even in mid-drag.
    /// </summary>
    [Fact]
    public void Whatever_interrupts_a_drag_every_hero_ends_on_his_place()
    {
        Open(Team);
        Random random = new(7);
        var places = new Vector2[2];
        for (var round = 0; round < 400; round++)
        {
            List<(int, Vector2)> fingers = [];
            for (var finger = 0; finger < 2; finger++)
            {
                // A default vector stands for a lifted finger, so this puts a finger down or lifts
                // it in one round of four.
                if (random.Next(4) == 0) places[finger] = places[finger] == default ? At(random.Next(5)) : default;
                if (random.Next(3) == 0 && places[finger] != default) places[finger] = At(random.Next(5), random.NextSingle() * 2);
                if (places[finger] != default) fingers.Add((finger + 1, places[finger]));
            }
            window.HasFocus = random.Next(20) > 0;
            Touch([.. window.HasFocus ? fingers : []]);
            // Only four of the sixty numbers interrupt; in the other rounds the drag goes on.
            switch (random.Next(60))
            {
                case 0: Stage.CloseFormationScene(); break;
                case 1: Stage.InitLineupHero(Team); break;
                case 2: Stage.RemoveHero(1001 + random.Next(3)); break;
                case 3: Stage.isInputSwitch = false; break;
            }
            foreach (var tile in Tiles.Where(static tile => !tile.IsEmpty()))
                Assert.Equal((tile.PosIndex, tile.Transform), (tile.CurHero!.CurPosIndex, tile.CurHero.Transform.Parent));
            // Counts the living, visible heroes under the tiles, so one left behind without being
            // in the team would be noticed.
            Assert.Equal(Stage.GetLineUpHeroCount(), Tiles.Sum(static tile => tile.Object.AllInChildren<LineUpHero>(true).Count(static hero => !hero.IsDestroyed && hero.Object.ActiveSelf)));
            // In about one round of ten all fingers are lifted. Only then must no drag or light
            // remain and each hero stand in the middle of his tile.
            if (random.Next(10) > 0) continue;
            places.AsSpan().Clear();
            for (var i = 0; i < 2; i++) Touch();
            Assert.False(Stage.IsReplacingHero());
            Assert.Equal("", Lit);
            Assert.All(Tiles, static tile => Assert.True(tile.IsEmpty() || tile.CurHero!.Transform.LocalPosition == default));
            // Undoes a possible lock or closing, and fills the team up again, so the next rounds
            // have somebody to drag.
            Stage.isInputSwitch = true;
            Stage.OpenFormationScene();
            if (Stage.GetLineUpHeroCount() < 2) Stage.InitLineupHero(Team);
        }
    }

    [Fact]
    public void The_backdrop_follows_the_window()
    {
        Open("");
        var backdrop = Stage.Transform.Find("CameraNode/OpaCamera/opa")!;
        var before = backdrop.LocalScale;
        window.Resize(2340, 1080, false);
        FrameLoop.Step(Frame);
        // .5625 is 9/16, so the width grows by how much wider the window is than 16:9: here 2340 /
        // 1080 * .5625, about 1.22. The height stays.
        Assert.Equal(before.X * 2340 * .5625f / 1080, backdrop.LocalScale.X, .001f);
        Assert.Equal(before.Y, backdrop.LocalScale.Y);
    }

    [Fact]
    public void On_a_nearly_square_screen_places_keep_clear_of_its_masked_sides()
    {
        window.Resize(1024, 768, false);
        FrameLoop.Step(Frame);
        Desk.Show("Panel_Wait");
        Open(Team);
        // 1024 by 768 is 4:3, which is .75 of 16:9, so the tiles shrink by that factor. The pool
        // beside them keeps its size.
        Assert.Equal(new Vector3(.75f), Stage.Transform.Find("FormationGrid")!.LocalScale);
        Assert.Equal(Vector3.One, Stage.Transform.Find("HeroPool")!.LocalScale);
    }

    /// <summary>
    /// Joins the numbers of the lit tiles in their order, so "12" means tiles 1 and 2, and an empty
    /// text means no light.
    /// </summary>
    static string Lit => string.Concat(Tiles.Where(static tile => tile.Transform.Find("SelectEff")!.Object.ActiveSelf).Select(static tile => tile.PosIndex));

    static int Row(FormationPosType row) => Stage.GetGridByFormationPosType(row);

    /// <summary>The pixel of a place, so many units above it.</summary>
    static Vector2 At(int tile, float height = 1) => Stage.curCamera!.WorldToScreen(Tiles[tile].Transform.Position + new Vector3(0, height, 0)) is var p ? new(p.X, p.Y) : default;

    /// <summary>A button before all of the stage.</summary>
    static SceneObject Cover()
    {
        var canvas = SceneObject.Create<RectTransform>("Canvas").Add<Canvas>();
        canvas.Object.Add<CanvasHits>();
        var button = SceneObject.Create<RectTransform>("Save", canvas.Transform);
        ((RectTransform)button.Transform).Size = new(5000, 5000);
        button.Add<Image>();
        // One frame passes, so that the canvas is in place before the first touch.
        FrameLoop.Step(Frame);
        return button;
    }

    /// <summary>
    /// Adds the scene to what is there. Loading takes frames, so they are run until it is done.
    /// </summary>
    static void Load()
    {
        var load = Scenes.Load("Scene_Formation", add: true);
        Frames.Until(() => load.Done, Frame);
    }

    static void Open(string team)
    {
        Stage.InitLineupHero(team);
        Stage.OpenFormationScene();
        FrameLoop.Step(Frame);
    }

    void Tap(int tile)
    {
        Touch((1, At(tile)));
        Touch();
    }

    /// <summary>
    /// The given fingers are those that are down in this one frame; a finger left out counts as
    /// lifted, and a call without any ends each touch.
    /// </summary>
    void Touch(params (int Finger, Vector2 Place)[] fingers)
    {
        window.Next = input =>
        {
            foreach (var (finger, place) in fingers) input.Touch(finger, place);
        };
        FrameLoop.Step(Frame);
    }
}
