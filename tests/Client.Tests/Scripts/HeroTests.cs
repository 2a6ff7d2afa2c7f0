/*
 * Plays the hero book, the cards, the choice of a character and the result of a battle as a player
 * would, and checks what stands on the panels and in the Lua modules behind them. A test usually
 * shows a panel, presses its buttons, lets time pass with Frame or Until, and then compares texts,
 * button states or values that Run fetches from Lua. Where a server's answer would be in the way,
 * a Lua function is replaced by one that counts or records in a global, which a later Run reads
 * back. Run keeps its globals from one call to the next within a test, so the order of the calls
 * matters.
 */
using CustomEventSystem;

namespace Client.Tests.Scripts;

/// <summary>The book of heroes and the cards before a real home server.</summary>
public sealed class HeroTests : ScreenTest
{
    /// <summary>
    /// Goes the whole way once: a first card brings a hero, a second costs jade and brings a ring,
    /// and the book lets that ring's hero absorb it and then walk as the player's figure. The steps
    /// lean on each other, for the hero opened in the book is read from the ring just drawn.
    /// </summary>
    [Fact]
    public void Cards_bring_a_hero_and_then_a_ring_which_is_absorbed()
    {
        Ui.Desk.Show("Panel_Cards");
        Draw();
        Assert.Equal("裴惊鸿", Text("Panel_Cards", "Result/Scroll/Name"));
        // Both halves matter for what follows: hero 1002 has really arrived in Game.Me, and the
        // free card is used up, so the next press is one that has a price.
        Assert.Equal(true, Run("return require 'Game.Me'.heroes[1002] ~= nil and not require 'UI.Heroes.Cards'.IsFree()"));
        Press("Panel_Cards", "Confirm");
        // Whoever presses on and on doesn't mean the price that stands there now.
        for (var i = 0; i < 5; i++)
        {
            Touch("Panel_Cards", "Confirm");
            Frame(0.3f);
        }
        // Five touches, 0.3 seconds apart, have begun no stroke. Only the Draw that follows, with
        // its own press, may bring the second card.
        Assert.False(Ui.Desk.Panel("Panel_Cards").Transform.Find("Seal/Stroke")!.Object.ActiveSelf);
        Draw();
        Assert.True(Ui.Desk.Panel("Panel_Cards").Transform.Find("Result/Ring")!.Object.ActiveSelf && Text("Panel_Cards", "Result/Years") != "");
        // Takes whichever ring next finds first, which is enough while the drawn one is the only
        // one. Its EquipedHeroId tells whose page to open below; a nil would become 0 here, since
        // Convert turns null into 0.
        var hero = Convert.ToInt32(Run("local _, ring = next(require 'Game.Me'.rings) return ring.EquipedHeroId"));
        Assert.Equal("200", Text("Panel_Cards", "Jade/Number"));
        Ui.Desk.Close("Panel_Cards");

        EventManager.Dispatch(EventConst.OPEN_UI, new UIParams("Panel_Collection", hero));
        Frame(0.1f);
        var absorb = UI.GetButtonElement(Ui.Desk.Panel("Panel_Collection").Transform)["Confirm"];
        // The button is pale just after opening. The touches that follow are 0.32 seconds apart,
        // and one of them must be taken although no pause was made.
        Assert.False(absorb.Interactable);
        // Whoever presses on and on is heard once it isn't pale any more.
        for (var i = 0; i < 5; i++)
        {
            Touch("Panel_Collection", "Confirm");
            Frame(0.3f);
            Frame(0.02f);
        }
        Assert.False(absorb.Interactable);
        // Waits in the order in which things become known: first the data say that the hero wears
        // one ring, then the panel tells what was learnt, and last the button can be pressed
        // again. Until is needed because the answer takes an unknown number of frames.
        Until(() => Convert.ToInt32(Run($"return #require 'UI.Heroes.Rings'.WornBy({hero})")) == 1);
        Until(() => Text("Panel_Collection", "Window/Ring").StartsWith("学会"));
        Until(() => absorb.Interactable);
        // News of the heroes makes the page be written anew. What was just learnt has to outlive
        // that, or the player would hardly get to read it.
        Run("require 'Game.News'.Tell 'Heroes'");
        Assert.StartsWith("学会", Text("Panel_Collection", "Window/Ring"));
        Press("Panel_Collection", "Walk");
        Until(() => Convert.ToInt32(Run("return require 'Game.Me'.info.HeroId")) == hero);
        // The log lines are handed over as the message, so a failure shows what was logged and not
        // just that something was.
        Assert.True(log.Count == 0, string.Join("\n", log));
    }

    [Fact]
    public void Cards_that_bring_nothing_more_name_no_price()
    {
        // HasMore is replaced before the panel is shown, so that already its first drawing finds
        // nothing more to bring.
        Run("require 'UI.Heroes.Cards'.HasMore = function() return false end");
        Ui.Desk.Show("Panel_Cards");
        Assert.False(UI.GetButtonElement(Ui.Desk.Panel("Panel_Cards").Transform)["Confirm"].Object.ActiveSelf);
        Assert.Contains("不必再画", Text("Panel_Cards", "Seal/Hint"), StringComparison.Ordinal);
        // A stroke still composes whoever comes by his pages.
        Run("require 'UI.Heroes.Cards'.Composable = function() return 1005 end require 'Game.News'.Tell 'Cards'");
        Assert.StartsWith("一笔划过", Text("Panel_Cards", "Seal/Hint"), StringComparison.Ordinal);
    }

    /// <summary>
    /// Runs the years through the same text form that rewards have: 50 becomes '3:311:50', Read
    /// makes a list of it, and Describe gives the first entry its ink, here E6DDC9. The three ages
    /// stand for three different inks.
    /// </summary>
    [Theory]
    [InlineData(50, "E6DDC9")]
    [InlineData(400, "E0A024")]
    [InlineData(1000, "7A48B0")]
    public void A_ring_that_is_given_shows_its_age(int years, string color) =>
        Assert.Equal(Color.Parse(color), Run($"local R = require 'Game.Rewards' return R.Describe(R.Read '3:311:{years}'[1]).ink"));

    [Fact]
    public void A_card_that_comes_late_is_shown()
    {
        Ui.Desk.Show("Panel_Cards");
        // From here the gate does nothing with what it is given. 120 frames of 0.1 seconds let
        // twelve seconds go by before it is taken away and AskAgain is called, so the card has to
        // be shown long after the press.
        NET.Protocol!.Gate = static (_, _) => { };
        Press("Panel_Cards", "Confirm");
        for (var i = 0; i < 120; i++) Frame(0.1f);
        NET.Protocol.Gate = null;
        Run("CShapeInterface.AskAgain()");
        Until(() => Ui.Desk.Panel("Panel_Cards").Transform.Find("Result")!.Object.ActiveSelf);
        Assert.Equal("裴惊鸿", Text("Panel_Cards", "Result/Scroll/Name"));
    }

    /// <summary>
    /// With false the player leaves while the gate is still shut, so the card arrives when the
    /// panel is gone. With true the answer is heard first and he leaves right after it. Both must
    /// end alike: no reward in the other place, but one on arrival in town.
    /// </summary>
    [Theory]
    // It comes when the panel is gone, or while the hero is still on his way.
    [InlineData(false)]
    [InlineData(true)]
    public void A_card_over_which_the_place_changes_is_shown_in_town_until_somebody_puts_it_away(bool isSoon)
    {
        // Kept before anybody leaves, because the way back needs the number of the town and
        // LoadMap(9002) goes elsewhere.
        var town = MapManager.Inst.ZoneID;
        void Leave()
        {
            MapManager.Inst.LoadMap(9002);
            UI.OnEndScene(false);
        }
        // Does the arriving as well as the asking: it loads the town, tells that the loading panel
        // has closed, and gives one frame for the reward to open. Whoever calls it stands in town
        // afterwards, which is why the loop below leaves again each time.
        bool IsShownOnArrival()
        {
            MapManager.Inst.LoadMap(town);
            EventManager.Dispatch(EventConst.PANEL_LOADING_CLOSE);
            Frame(0.1f);
            return UIManager.Inst.IsShowPanel("Panel_Reward");
        }
        // Lets the test know the moment of the answer. Until then isHeard is nil, which comes back
        // as null, and "is true" takes that for no.
        Run("require 'Game.News'.On('MSG_ZGC_DRAW_HERO', function() isHeard = true end)");
        Ui.Desk.Show("Panel_Cards");
        NET.Protocol!.Gate = static (_, _) => { };
        Press("Panel_Cards", "Confirm");
        for (var i = 0; i < 5; i++) Frame(0.1f);
        if (!isSoon) Leave();
        NET.Protocol.Gate = null;
        Run("CShapeInterface.AskAgain()");
        Until(() => Run("return isHeard") is true);
        if (isSoon) Leave();
        Assert.False(UIManager.Inst.IsShowPanel("Panel_Reward"));
        // Twice, because leaving is not the same as putting away: a reward that was merely left
        // behind has to come again on the next arrival.
        for (var i = 0; i < 2; i++)
        {
            Assert.True(IsShownOnArrival());
            Leave();
        }
        // Who comes back after a lost session has still not seen it.
        Run("FrameworkManager.EndWorld()");
        // After EndWorld the arrival alone shows nothing. Only when the news of the World has come
        // is the card shown, so the two assertions around that news belong in this order.
        Assert.False(IsShownOnArrival());
        Run("require 'Game.News'.Tell('World', { TaskList = {} })");
        Assert.True(IsShownOnArrival());
        Ui.Desk.Close("Panel_Reward");
        // Closing the panel is what counts as having seen it. From then on an arrival brings
        // nothing.
        Assert.False(IsShownOnArrival());
        Assert.True(log.Count == 0, string.Join("\n", log));
    }

    [Fact]
    public void Book_and_cards_follow_a_window_that_is_turned()
    {
        (Vector3 Eye, float Button, float Scroll) In(int width, int height, bool isOpenedThere)
        {
            // The size is set first. With isOpenedThere the panels are then closed and shown anew
            // at that size; without it they stay open and have to follow the window by themselves.
            // The result is the place of the book's camera and the middles of the button and the
            // scroll, measured within the cards' panel.
            Screen.Window.Resize(width, height, false);
            Frame(0.1f);
            foreach (var panel in isOpenedThere ? (string[])["Panel_Collection", "Panel_Cards"] : [])
            {
                Ui.Desk.Close(panel);
                Ui.Desk.Show(panel);
            }
            // The button stands below what is said about a hero.
            if (isOpenedThere) Run("require 'UI.Panels'.Call('Panel_Cards', 'Set', 'done')");
            Frame(0.1f);
            var cards = (RectTransform)Ui.Desk.Panel("Panel_Cards").Transform;
            return (Ui.Desk.Panel("Panel_Collection").Transform.Find("ActorPreview/Camera")!.LocalPosition, Middle("Button_Confirm"), Middle("Result/Scroll"));

            float Middle(string part) => cards.BoundsOf((RectTransform)cards.Find(part)!).Center.X;
        }
        // These two calls have to come first: they open the panels, which the later calls with
        // false expect to find.
        var (wide, high) = (In(2520, 1080, true), In(1080, 1920, true));
        // Guards the next comparison. If the layout took no notice of the window, all four results
        // would be equal and the turning would seem to work.
        Assert.NotEqual(wide, high);
        Assert.Equal([wide, high], [In(2520, 1080, false), In(1080, 1920, false)]);
        Assert.All([wide, high], static one => Assert.Equal(one.Scroll, one.Button, .1f));
    }

    /// <summary>
    /// A panel may carry a function called next, which is to run once after closing and then be
    /// forgotten. The test counts its runs over two closings.
    /// </summary>
    [Theory]
    [InlineData("Panel_Reward")]
    // These do something of their own as they close.
    [InlineData("Panel_Cards")]
    [InlineData("Panel_Team")]
    public void What_is_to_follow_a_panel_follows_once_when_it_has_closed(string panel)
    {
        Ui.Desk.Show(panel);
        // Gives the panel an ear for 'Tea' and tells it a single time, so next is set just once.
        // With two dollar signs only doubled braces are filled in from C#; single ones would stay
        // Lua's.
        Run($$"""
            followed = 0
            require 'UI.Panels'.Call('{{panel}}', 'On', 'Tea', function(self) self.next = function() followed = followed + 1 end end)
            require 'Game.News'.Tell 'Tea'
            """);
        for (var i = 0; i < 2; i++)
        {
            // Showing the panel must run nothing. In the first round the count is still 0 before
            // the closing, in the second it is the 1 from before, and after both closings it is 1.
            Assert.Equal(i, Convert.ToInt32(Run("return followed")));
            Ui.Desk.Close(panel);
            Frame(0.1f);
            Assert.Equal(1, Convert.ToInt32(Run("return followed")));
            Ui.Desk.Show(panel);
        }
    }

    /// <summary>
    /// The player confirms, the scene ends, and only then does the server say no. The callback that
    /// was handed over with the deed has to reach Explain even though its panel's scene is over.
    /// </summary>
    [Theory]
    [InlineData("Panel_Cards", "UI.Heroes.Cards", "Draw")]
    [InlineData("Panel_Collection", "UI.Heroes.Rings", "Absorb")]
    public void A_refusal_that_comes_when_the_place_has_changed_is_told(string panel, string module, string deed)
    {
        // The deed is replaced by one that keeps its last argument, which select(-1, ...) picks
        // however many there are, and never answers by itself. NextFor always offers a ring, so
        // that Absorb gets called whatever the hero has. Explain only notes the code.
        Run($$"""
            require 'Game.Tips'.Explain = function(code) told = code end
            require 'UI.Heroes.Rings'.NextFor = function() return { Year = 500 }, 1 end
            require '{{module}}'.{{deed}} = function(...) refuse = select(-1, ...) end
            """);
        Ui.Desk.Show(panel);
        Press(panel, "Confirm");
        for (var i = 0; i < 5; i++) Frame(0.1f);
        UI.OnEndScene(false);
        for (var i = 0; i < 5; i++) Frame(0.1f);
        // Plays the server's refusal by hand, half a second after the scene has ended. The same 25
        // must arrive in told.
        Run("refuse(25)");
        Assert.Equal(25, Run("return told"));
    }

    /// <summary>
    /// The counter comes with the World while the server's time is still '0', and the time is set
    /// afterwards. The card that was drawn must still count once the clock is right; were the
    /// counter judged only on arrival, IsFree would say yes.
    /// </summary>
    [Fact]
    public void A_free_card_that_was_drawn_is_known_before_the_time_of_day()
    {
        Assert.Equal(false, Run("""
            TimeManager:SetServerTime '0'
            require 'Game.News'.Tell('World', { TaskList = {}, Counter = { Counters = { { CounterType = 42, CounterCount = 1 } } } })
            TimeManager:SetServerTime '1893456000'
            return require 'UI.Heroes.Cards'.IsFree()
            """));
    }

    [Theory]
    // The server's next midnight, or UTC's when it tells of none.
    [InlineData(1893484800)]
    [InlineData(0)]
    public void The_next_free_card_comes_with_the_servers_day(int nextDay)
    {
        // A multiple of 86,400, so midnight in UTC. The first case's NextTime lies 28,800 seconds
        // later, which is eight hours; the second case gives 0 and so ends a whole day later, at
        // 1893542400.
        const int midnight = 1893456000;
        Run($$"""
            TimeManager:SetServerTime '{{midnight + 60}}'
            require 'Game.News'.Tell('MSG_ZGC_COUNTER_INFO', { Counters = { { CounterType = 42, CounterCount = 1, NextTime = {{nextDay}} } } })
            """);
        var end = nextDay > 0 ? nextDay : midnight + 86_400;
        bool IsFreeAt(int time) => Run($"TimeManager:SetServerTime '{time}' return require 'UI.Heroes.Cards'.IsFree()") is true;
        // Asks a minute after midnight, a second before the end and at the end itself, so the
        // border belongs to the new day. The tuple is worked out from left to right, which moves
        // the clock only forward and leaves it at the end, where the next step goes on.
        Assert.Equal((false, false, true), (IsFreeAt(midnight + 60), IsFreeAt(end - 1), IsFreeAt(end)));
        // Whoever plays then is called.
        Assert.Equal(true, Run($$"""
            local Me = require 'Game.Me'
            require 'Game.Tasks'.now, Me.isKnown = nil, true
            Me.Look('button', 'cards')
            require 'Game.News'.Tell('MSG_ZGC_COUNTER_INFO', { Counters = { { CounterType = 42, CounterCount = 0, NextTime = {{end + 86_400}} } } })
            return Me.IsNew('button', 'cards')
            """));
    }

    [Fact]
    public void A_ring_in_the_place_of_another_teaches_nothing_new_and_whoever_was_touched_meanwhile_comes_next()
    {
        // All three places are taken, with 800, 900 and 900 years, and a free ring of 3000 is
        // better than any of them. Absorb only counts and reports success at once; the rings stay
        // as they are, so there is still something to absorb for the next press. Hero 1002 borrows
        // the data of the present hero.
        Run("""
            local Me, Rings = require 'Game.Me', require 'UI.Heroes.Rings'
            local hero = Me.info.HeroId
            local function ring(id, place, years) return { Id = 311, UidHigh = 0, UidLow = id, EquipedHeroId = place > 0 and hero or 0, Position = place, Year = years } end
            Me.heroes[1002] = Me.heroes[hero]
            Me.rings = { a = ring(1, 1, 800), b = ring(2, 2, 900), c = ring(3, 3, 900), d = ring(4, 0, 3000) }
            absorbed = 0
            Rings.Absorb = function(_, _, _, done)
              absorbed = absorbed + 1
              done()
            end
            LuaEventManager.Dispatch(Event.OPEN_UI, { 'Panel_Collection', tostring(hero) })
            """);
        Frame(0.1f);
        Press("Panel_Collection", "Confirm");
        for (var i = 0; i < 30; i++) Frame(0.1f);
        Assert.DoesNotContain("学会", Text("Panel_Collection", "Window/Ring"));

        // While that is still read, nothing has said yet what the next one costs.
        Press("Panel_Collection", "Confirm");
        Assert.EndsWith("可换下「镇岳」的环", Text("Panel_Collection", "Window/Ring"));
        // This press came while the message stood there. It brought up the offer to exchange a
        // ring but absorbed nothing; only the press a second later raises the count to 2.
        Assert.Equal(1, Run("return absorbed"));
        Frame(1);
        Press("Panel_Collection", "Confirm");
        Assert.Equal(2, Run("return absorbed"));
        // Chosen directly after an absorption, without a frame between. The title has to change to
        // the new hero at once.
        Run("require 'UI.Panels'.Call('Panel_Collection', 'Choose', 1002)");
        Assert.Equal("裴惊鸿", Text("Panel_Collection", "Window/Title"));
    }

    [Theory]
    [InlineData(1002)]
    // Who stands there already.
    [InlineData(1001)]
    public void A_double_tap_on_a_portrait_spends_no_ring(int hero)
    {
        // One free ring and a hero without any, so an absorption is possible at all times and only
        // haste can prevent it.
        Run("""
            local Me, Rings = require 'Game.Me', require 'UI.Heroes.Rings'
            Me.heroes, Me.rings, absorbed = { [1001] = {}, [1002] = {} }, { { Id = 311, UidHigh = 0, UidLow = 1, EquipedHeroId = 0, Position = 0, Year = 800 } }, 0
            Rings.Absorb = function() absorbed = absorbed + 1 end
            LuaEventManager.Dispatch(Event.OPEN_UI, { 'Panel_Collection', '1001' })
            """);
        for (var i = 0; i < 15; i++) Frame(0.1f);
        // The portraits are found by their order on the shelf: 1001 is child 0 and 1002 is child
        // 1. Choose marks the portrait, and of the two quick Enters the second must not reach the
        // button that absorbs.
        InterfaceKeys.Choose(Ui.Desk.Panel("Panel_Collection").Transform.Find("Shelf")!.Child(hero - 1001).Object);
        for (var i = 0; i < 2; i++) Tap(Key.Enter);
        Assert.Equal(0, Run("return absorbed"));
        for (var i = 0; i < 5; i++) Frame(0.1f);
        // The counterpart: after half a second the same key does absorb. Without this the zero
        // above could also mean that Enter never gets to the button.
        Tap(Key.Enter);
        Assert.Equal(1, Run("return absorbed"));
    }

    /// <summary>
    /// The film is replaced by one that is skipped at once, so the panel goes straight on to the
    /// name. An Enter follows, and then "Mei" is typed. Untouched, the proposal is replaced as a
    /// whole; after a click the letters go behind "Anna". In neither case may the Enter cost the
    /// first letter.
    /// </summary>
    [Theory]
    [InlineData(false, "Mei")]
    // Clicks behind what he wrote at the title.
    [InlineData(true, "AnnaMei")]
    public void An_enter_that_still_meant_the_film_takes_no_letter_from_the_name(bool writesOn, string whole)
    {
        Ui.Desk.Close("Panel_Loading");
        Run("require 'UI.Entry.Login'.characters = {} package.loaded['UI.Film'] = function(_, skip) skip(1) end");
        Ui.Desk.Show("Panel_SelectCharacter");
        Frame(0.1f);
        Tap(Key.Enter);
        var name = Ui.Desk.Panel("Panel_SelectCharacter").Transform.Find("Name")!.Object;
        if (writesOn) InterfaceKeys.Click((RectTransform)name.Transform);
        ((NullWindow)Screen.Window).Next = static input => input.Type("Mei");
        Frame(0.1f);
        Assert.Equal(whole, name.Get<InputField>()!.Text);
    }

    [Fact]
    public void Whoever_is_to_be_somebody_new_writes_his_name_whatever_he_touches_meanwhile()
    {
        Ui.Desk.Close("Panel_Loading");
        Run("require 'UI.Entry.Login'.characters = { { Uid = 7, Name = 'Anna', Level = 3, HeroId = 1001, Sex = 1 } }");
        Ui.Desk.Show("Panel_SelectCharacter");
        var name = Ui.Desk.Panel("Panel_SelectCharacter").Transform.Find("Name")!.Object;
        // The input has to be laid down before the frame that reads it. Afterwards the whole
        // content is compared, which shows whether the letters were added or took the place of
        // what was there.
        void Write(string text, string whole)
        {
            ((NullWindow)Screen.Window).Next = input => input.Type(text);
            Frame(0.1f);
            Assert.Equal(whole, name.Get<InputField>()!.Text);
        }
        // First "another one", then whom one can be. Each time he comes back to the proposal all of it is meant.
        for (var i = 0; i < 2; i++)
        {
            Press("Panel_SelectCharacter", "Figure2");
            Frame(0.1f);
            InterfaceKeys.Click((RectTransform)name.Transform);
        }
        // The same again is his own.
        var proposal = name.Get<InputField>()!.Text;
        // Types the proposal over itself: were it "Anna", the field would read "A", "An", "Ann",
        // "Anna", since the first letter replaces everything.
        for (var i = 0; i < proposal.Length; i++) Write(proposal[i..(i + 1)], proposal[..(i + 1)]);
        // Now the same text counts as written by him, so touching the figure again no longer marks
        // it, and "x" is added at the end.
        Press("Panel_SelectCharacter", "Figure2");
        Write("x", proposal + "x");
        // One more round than the proposal has letters, because of the "x": five for "Anna".
        for (var i = 0; i <= proposal.Length; i++) Tap(Key.Backspace);
        Write("M", "M");
        Tap(Key.Tab);
        // Else it would be a double click.
        Frame(0.5f);
        InterfaceKeys.Click((RectTransform)name.Transform);
        Write("e", "Me");
        Tap(Key.Escape);
        Press("Panel_SelectCharacter", "Figure2");
        Write("i", "Mei");
        // Presses and lets go of the mouse in the middle of the screen, in two frames. That takes
        // nothing from the field, and the "l" is still added.
        foreach (var isDown in (ReadOnlySpan<bool>)[true, false])
        {
            ((NullWindow)Screen.Window).Next = input =>
            {
                input.Mouse = new(Screen.Width / 2, Screen.Height / 2);
                input.Set(0, isDown);
            };
            Frame(0.1f);
        }
        Write("l", "Meil");
        // While a question stands above, letters aren't meant for the name, so the "x" is lost.
        // Once it is closed, writing goes on where it stopped.
        Run("require 'Game.Tips'.Ask { text = '' }");
        Frame(0.1f);
        Write("x", "Meil");
        Ui.Desk.Close("Panel_Ask");
        Frame(0.1f);
        // It takes nothing back, and leads away only when nothing was written since.
        Tap(Key.Escape);
        Write("a", "Meila");
        // That isn't him, and nobody can be called by a single letter: he writes another one.
        for (var i = 0; i < 2; i++)
        {
            // In the first round "Meila" is turned down and "L" replaces all of it. In the second
            // the single "L" is refused, and the next "L" gives "L" again and not "LL".
            Tap(Key.Enter);
            Tap(Key.Escape);
            Frame(0.2f);
            Write("L", "L");
        }
        Write("i", "Li");
        // Something was written since the last Escape, so the first of these two changes nothing
        // and the second leads away from the name.
        for (var i = 0; i < 2; i++) Tap(Key.Escape);
        Assert.False(name.ActiveInHierarchy);
        // Whoever comes back begins anew.
        Press("Panel_SelectCharacter", "Figure2");
        Frame(0.1f);
        Write("Z", "Z");
    }

    [Fact]
    public void A_letter_that_comes_with_the_end_of_a_click_takes_the_place_of_the_proposal()
    {
        Ui.Desk.Close("Panel_Loading");
        Run("require 'UI.Entry.Login'.characters = { { Uid = 7, Name = 'Anna', Level = 3, HeroId = 1001, Sex = 1 } }");
        Ui.Desk.Show("Panel_SelectCharacter");
        Press("Panel_SelectCharacter", "Figure2");
        Frame(0.1f);
        var name = (RectTransform)Ui.Desk.Panel("Panel_SelectCharacter").Transform.Find("Name")!;
        // A point a tenth of the width from the left edge and halfway up, so the click lands
        // within the field but not in its middle. If the canvas has a camera the point is still in
        // the world and must first be turned into screen coordinates.
        var place = name.ToWorld(new Vector3(name.Rect.Min + name.Size * new Vector2(0.1f, 0.5f), 0));
        if (Canvas.Above(name)?.EventCamera is { } eye) place = eye.WorldToScreen(place);
        foreach (var isDown in (ReadOnlySpan<bool>)[true, false])
        {
            ((NullWindow)Screen.Window).Next = input =>
            {
                input.Mouse = new(place.X, place.Y);
                input.Set(0, isDown);
                // The letter comes in the very frame in which the button is let go. It must not be
                // put somewhere into the proposal, which is why the result is "M" alone.
                if (!isDown) input.Type("M");
            };
            Frame(0.3f);
        }
        Assert.Equal("M", name.Object.Get<InputField>()!.Text);
    }

    /// <summary>
    /// What counts is the quiet since the last touch and not the time since the panel opened. With
    /// 0.2 the fifteen pauses add up to three seconds and still make nobody, while 1.6 seconds in
    /// one piece are enough.
    /// </summary>
    [Theory]
    [InlineData(0.05f)]
    [InlineData(0.2f)]
    public void Whoever_hammers_on_from_a_figure_makes_no_character_until_he_pauses(float pause)
    {
        // The request is replaced in package.loaded, before the panel is shown, so that making a
        // character only raises a counter.
        Run("""
            made = 0
            package.loaded['Game.Ask'] = function() made = made + 1 end
            require 'UI.Entry.Login'.characters = { { Uid = 7, Name = 'Anna', Level = 3, HeroId = 1001, Sex = 1 } }
            """);
        Ui.Desk.Show("Panel_SelectCharacter");
        Frame(0.1f);
        // "Another one" first shows whom one can be.
        InterfaceKeys.Choose(Ui.Desk.Panel("Panel_SelectCharacter").Transform.Find("Button_Figure2")!.Object);
        for (var i = 0; i < 15; i++)
        {
            Tap(Key.Enter);
            Frame(pause);
        }
        Assert.Equal(0, Run("return made"));
        // He reads who he would be.
        for (var i = 0; i < 16; i++) Frame(0.1f);
        Tap(Key.Enter);
        Assert.Equal(1, Run("return made"));
    }

    [Theory]
    // Still turns the pages of the story with the mouse.
    [InlineData("")]
    // Confirms "somebody new" with Enter, as he would somebody who is there.
    [InlineData("{ Uid = 7, Name = 'Anna', Level = 3, HeroId = 1001, Sex = 1 }")]
    public void Nobody_becomes_somebody_whom_he_has_not_seen(string characters)
    {
        Ui.Desk.Close("Panel_Loading");
        Run($$"""
            made = 0
            package.loaded['Game.Ask'] = function() made = made + 1 end
            package.loaded['UI.Film'] = function(_, skip) skip(1) end
            require 'UI.Entry.Login'.characters = { {{characters}} }
            """);
        Ui.Desk.Show("Panel_SelectCharacter");
        if (characters != "") Press("Panel_SelectCharacter", "Figure2");
        // Three seconds of clicking, with 0.3 seconds between the clicks, make no character. A
        // question that may have come up meanwhile is closed afterwards, so that the next part
        // begins with a fresh one.
        for (var i = 0; i < 10; i++)
        {
            InterfaceKeys.Click((RectTransform)Ui.Desk.Panel("Panel_SelectCharacter").Transform.Find("Button_Confirm")!);
            Frame(0.3f);
        }
        Assert.Equal(0, Run("return made"));
        Ui.Desk.Close("Panel_Ask");
        Press("Panel_SelectCharacter", "Confirm");
        Frame(0.1f);
        var yes = (RectTransform)Ui.Desk.Panel("Panel_Ask").Transform.Find("Window/Button_Confirm")!;
        void Wait(int tenths)
        {
            for (var i = 0; i < tenths; i++) Frame(0.1f);
        }
        // Neither clicks nor letters that follow each other are an answer.
        for (var i = 0; i < 6; i++)
        {
            Wait(12);
            // Clicks in rounds 0, 1, 3 and 4 and a letter in rounds 2 and 5, each after 1.2
            // seconds. That is more than seven seconds in all, yet each touch starts the waiting
            // again and the button still asks him to look first.
            if (i % 3 < 2) InterfaceKeys.Click(yes);
            else Tap(Key.M);
        }
        Assert.Equal(0, Run("return made"));
        Assert.Equal("先看清楚", Text("Panel_Ask", "Window/Button_Confirm/Text"));
        // 1.6 seconds without a touch are enough: the button changes its words, and now a single
        // click makes the character.
        Wait(16);
        Assert.Equal("是我", Text("Panel_Ask", "Window/Button_Confirm/Text"));
        InterfaceKeys.Click(yes);
        Assert.Equal(1, Run("return made"));
        Frame(0.1f);
        // A longer name would be somebody else's.
        var name = Ui.Desk.Panel("Panel_SelectCharacter").Transform.Find("Name")!.Object.Get<InputField>()!;
        var written = name.Text;
        ((NullWindow)Screen.Window).Next = static input => input.Type("x");
        Frame(0.1f);
        Assert.Equal(written, name.Text);
    }

    [Fact]
    public void What_is_for_good_is_read_first_and_the_next_question_answers_at_once()
    {
        Button AskFor(string question)
        {
            // The given fields are set into Lua's table as they are. An empty string leaves a
            // comma at the end, which Lua allows. The 0.7 seconds that follow are too short for a
            // question that is for good and long enough for any other here.
            Run($"require 'Game.Tips'.Ask {{ text = '', done = function() isDone = true end, {question} }}");
            for (var i = 0; i < 7; i++) Frame(0.1f);
            return UI.GetButtonElement(Ui.Desk.Panel("Panel_Ask").Transform)["Confirm"];
        }
        Assert.False(AskFor("isForGood = true").Interactable);
        Tap(Key.Escape);
        Assert.True(AskFor("").Interactable);
        Tap(Key.Enter);
        Assert.Equal(true, Run("return isDone"));
        // The no is on the left.
        Run("isDone = false");
        AskFor("isForGood = true, refused = function() isRefused = true end");
        // Moves to the no, then waits two seconds, so that the Enter is surely taken and its
        // effect shows which button was marked.
        Tap(Key.Left);
        for (var i = 0; i < 20; i++) Frame(0.1f);
        Tap(Key.Enter);
        // isDone was put back to false above, or the yes to the earlier question would still count
        // here.
        Assert.Equal(true, Run("return isRefused and not isDone"));
    }

    /// <summary>
    /// Each visit gives back the number of films and what the question would name, such as "1 "
    /// followed by figure and name. Two equal strings therefore prove three things at once: no
    /// further film, the same figure and the same name.
    /// </summary>
    [Fact]
    public void Whoever_comes_back_before_he_is_made_finds_his_name_and_figure_and_no_second_film()
    {
        Ui.Desk.Close("Panel_Loading");
        // Ask only notes hero and name and never answers, so no visit makes a character. The login
        // is replaced by one that does nothing, so Begin can be called again and again.
        Run("""
            films = 0
            package.loaded['UI.Film'] = function(_, skip) films = films + 1 skip(1) end
            require 'Game.Tips'.Ask = function(question) asked = question.values.hero .. question.values.name end
            Login = require 'UI.Entry.Login'
            SDKUtil = { Inst = { SdkLogin = function() end } }
            """);
        string Come(string title, int figure = 0, string characters = "", string name = "")
        {
            // Stops and begins the login anew, as if he had gone back to the title with that name.
            // A figure of 0 touches none and an empty name types nothing, so such a visit shows
            // only what was remembered.
            Run($"Login.Stop() Login.Begin '{title}' Login.characters = {{ {characters} }}");
            UI.OnEndScene(false);
            Ui.Desk.Show("Panel_SelectCharacter");
            if (figure > 0) Press("Panel_SelectCharacter", "Figure" + figure);
            ((NullWindow)Screen.Window).Next = input => input.Type(name);
            Press("Panel_SelectCharacter", "Confirm");
            return $"{Run("return films")} {Run("return asked")}";
        }
        var chosen = Come("Anna", 3, name: "Mei");
        Assert.EndsWith("Mei", chosen);
        Assert.Equal(chosen, Come("Anna"));
        // Also in between among those that there are.
        Assert.Equal(chosen, Come("Anna", 2, "{ Uid = 7, Name = 'Anna', Level = 3, HeroId = 1001, Sex = 1 }"));
        // At the title he has thought of another name.
        Assert.Equal(chosen.Replace("Mei", "Berta"), Come("Berta"));
        // The next one is somebody else.
        Run("require 'Game.News'.Tell('MSG_GC_CREATE_CHARACTER', { result = ErrorCode.Success, character = { Uid = 8, Name = 'Berta' } })");
        var next = Come("Berta");
        // After a success the memory is gone: the second film has run, and the third character,
        // the first one after "2 ", belongs to another figure.
        Assert.True(next.StartsWith("2 ") && next[2] != chosen[2], next);
    }

    /// <summary>
    /// Heroes 1002 and 1005 are both missing and there are no rings. With task 2 the story is
    /// named; with task 4 it depends on the hero, for 1002 comes by card and 1005 by pages. The
    /// ring's answer changes with the task too.
    /// </summary>
    [Theory]
    [InlineData(2, 1002, "byStory", "noRingYet")]
    [InlineData(4, 1002, "byCard", "noRing")]
    [InlineData(4, 1005, "byPages", "noRing")]
    public void The_book_says_where_heroes_and_rings_come_from(int task, int stranger, string way, string ring)
    {
        Run($$"""
            local Me = require 'Game.Me'
            Me.heroes, Me.rings = { [1001] = {}, [1003] = {}, [1004] = {} }, {}
            require 'Game.Tasks'.now = { Id = {{task}}, CurNum = 0, ParamNum = 1 }
            require 'Game.Tips'.Refuse = function(key) told = key end
            LuaEventManager.Dispatch(Event.OPEN_UI, { 'Panel_Collection', '1001' })
            """);
        Frame(0.1f);
        // Refuse keeps just the last key in told, so it is read here before the press on Confirm
        // writes the next one over it.
        Assert.Equal("Heroes." + way, Run($"require 'UI.Panels'.Call('Panel_Collection', 'Choose', {stranger}) return told"));
        Press("Panel_Collection", "Confirm");
        Assert.Equal("Heroes." + ring, Run("return told"));
    }

    [Fact]
    public void Once_all_rings_are_as_old_as_rings_get_neither_book_nor_cards_promise_one()
    {
        // Gives every hero of the list three rings of a million years. The key is a text joined
        // from hero and place, so the third ring of 1005 is '10053', by which it is found again
        // below.
        Run("""
            local Me = require 'Game.Me'
            require 'Game.Tasks'.now, Me.isKnown, Me.rings = nil, true, {}
            for hero in pairs(DataListManager.Inst:GetDataList('HeroCard').AllData) do
              Me.heroes[hero] = Me.heroes[hero] or {}
              for place = 1, 3 do Me.rings[hero .. place] = { Id = 311, UidHigh = 0, UidLow = hero + place, EquipedHeroId = hero, Position = place, Year = 1000000 } end
            end
            """);
        string Told(string panel, string button)
        {
            Ui.Desk.Show(panel);
            Frame(0.1f);
            // Replaced only after the panel has opened, so that what it may say at first isn't
            // taken for the answer to the press.
            Run("require 'Game.Tips'.Float = function(key) told = key end");
            Press(panel, button);
            Frame(0.5f);
            return (string)Run("return told")!;
        }

        Assert.Equal("Heroes.grown", Told("Panel_Collection", "Confirm"));
        Ui.Desk.Close("Panel_Collection");
        Assert.Equal("Error.420", Told("Panel_Cards", "Confirm"));
        Assert.StartsWith("落笔 · 玉", Text("Panel_Cards", "Button_Confirm/Text"));
        // A kind of ring that only another server knows may get older.
        Run("require 'Game.Me'.rings['10053'].Id = 999 require 'Game.News'.Tell 'Cards'");
        Assert.Equal("落笔 · 今日免费", Text("Panel_Cards", "Button_Confirm/Text"));
    }

    /// <summary>
    /// With pages and a ring both waiting, the pages are asked about first. Nothing waiting, or a
    /// victory, gives nil and so null.
    /// </summary>
    [Theory]
    [InlineData("Failed", "M.fragments[1005] = { PileNum = 10 } M.rings[1] = ring", "pagesWait")]
    [InlineData("Failed", "M.rings[1] = ring", "ringWaits")]
    [InlineData("Failed", "", null)]
    [InlineData("Success", "M.rings[1] = ring", null)]
    public void After_a_defeat_the_way_back_asks_about_what_waits(string result, string things, string? question)
    {
        // The defeat is told before the things are put in place, so they are not taken for its
        // reward. The brackets around the call keep only the first of its results.
        Assert.Equal(question, Run($$"""
            M, ring = require 'Game.Me', { Id = 311, Year = 800, EquipedHeroId = 0, Position = 0 }
            require 'Game.Tasks'.now = nil
            require 'Game.News'.Tell('MSG_ZGC_DUNGEON_REWARD', { Result = DungeonResult.{{result}}, DungeonId = 9101, Rewards = {} })
            {{things}}
            return (require 'UI.Town.People'.Overlooked())
            """));
        // Lua wants its words in small letters, while C# would write a bool as "True"; hence the
        // words are spelt out.
        Run($"LuaEventManager.Dispatch(Event.OPEN_UI, {{ 'Panel_BattleResult', {{ zone = 9101, time = 65, isWon = {(result == "Success" ? "true" : "false")} }} }})");
        Frame(2);
        // The same rule seen from the panel: "Again" brings up a question exactly when Overlooked
        // named one.
        Touch("Panel_BattleResult", "Again");
        Assert.Equal(question != null, UIManager.Inst.IsShowPanel("Panel_Ask"));
    }

    /// <summary>
    /// Eight touches half a second apart keep "Again" shut for four seconds, while "Confirm" can be
    /// pressed. One second without a touch then opens it. So each touch, also one beside the
    /// buttons, has to start the pause again.
    /// </summary>
    [Fact]
    public void Whoever_still_casts_begins_no_other_battle_but_can_leave()
    {
        Ui.Desk.Close("Panel_Loading");
        Run("LuaEventManager.Dispatch(Event.OPEN_UI, { 'Panel_BattleResult', { zone = 9101, time = 65, isWon = true } })");
        var panel = Ui.Desk.Panel("Panel_BattleResult");
        // Something to click on where no button stands, 400 below the middle it is anchored to.
        var below = (RectTransform)SceneObject.Create<RectTransform>("Disc", panel.Transform.Find("Window")!).Transform;
        below.AnchoredPosition = new(0, -400);
        // Touches a moment after each other, as if the discs were still there: one on "Fight again", the next below the paper.
        for (var i = 0; i < 8; i++)
        {
            for (var frame = 0; frame < 10; frame++) Frame(0.05f);
            Assert.False(Answers("Again"));
            Touch(i);
        }
        Assert.True(Answers("Confirm"));
        // A calm hand needs no longer pause.
        for (var frame = 0; frame < 20; frame++) Frame(0.05f);
        Assert.True(Answers("Again"));

        // Stands before the inherited Touch within this test: even numbers hit "Again", odd ones
        // the place below.
        void Touch(int i) => InterfaceKeys.Click(i % 2 == 0 ? (RectTransform)panel.Transform.Find("Window/Button_Again")! : below);

        // What doesn't looks so.
        bool Answers(string key)
        {
            // Also checks, whenever it is asked, that the look agrees: full tint for a button that
            // answers, half for one that doesn't.
            var button = panel.Transform.Find("Window/Button_" + key)!.Object.Get<Button>()!;
            Assert.Equal(button.Interactable ? 1 : 0.5f, button.Object.Get<Image>()!.Tint.A, 0.01f);
            return button.Interactable;
        }
    }

    [Fact]
    public void The_result_of_a_battle_names_the_one_thing_that_helps_next()
    {
        // Makes the change, opens the result and reads its line; 65 seconds are written as 1:05.
        // The changes stay, so each call below builds on those before it and they can't be put in
        // another order. The deed names a further field of the result, such as isIdle.
        string After(string change, bool isWon = false, string deed = "isWon")
        {
            Run($"{change} LuaEventManager.Dispatch(Event.OPEN_UI, {{ 'Panel_BattleResult', {{ zone = 9106, time = 65, {deed} = true, isWon = {(isWon ? "true" : "false")} }} }})");
            var words = Text("Panel_BattleResult", "Window/Time");
            Ui.Desk.Close("Panel_BattleResult");
            return words;
        }

        Run("M = require 'Game.Me' M.fresh = {} require 'Game.Tasks'.now = nil");
        // Pages and a ring wait, and only the pages are named. Each later call takes the first
        // hint away, so the next in rank comes to light: ring, resonance, and then how to fight.
        Assert.Equal("大获全胜 · 用时 1:05。燕疏的残页齐了，去画卡合成", After("M.fragments[1005] = { PileNum = 10 } M.rings[1] = { Id = 311, Year = 800, EquipedHeroId = 0, Position = 0 }", true));
        Assert.Equal(false, Run("return M.IsNew('button', 'heroes')"));
        Assert.Equal("来日再战 · 用时 1:05。还有墨环等着英雄吸收", After("M.fragments[1005] = nil"));
        // The mark on the button of the heroes follows the hint: it was missing while the pages
        // were named and is there once the ring is.
        Assert.Equal(true, Run("return M.IsNew('button', 'heroes')"));
        Assert.Equal("来日再战 · 用时 1:05。还有英雄没有共鸣", After("M.rings[1] = nil"));
        Assert.Equal("来日再战 · 用时 1:05。攒着魂，树一发芽就唤出来", After("for _, hero in pairs(M.heroes) do hero.ResonanceIndex = 1 end"));
        Assert.Equal("来日再战 · 用时 1:05。墨技一亮，就该出手", After("", deed: "isIdle"));
        Assert.Equal("来日再战 · 用时 1:05。墨技一亮，就该出手", After("", deed: "isTreeCut"));
        Assert.Equal("大获全胜 · 用时 1:05", After("", true));
        // Keeps the old team in a global and leaves a single hero in the new one, so that others
        // stay at home. A victory right after it shows that this advice, too, is given only to the
        // defeated.
        Assert.Equal("来日再战 · 用时 1:05。家里还有人等着，下次一起去", After("team, M.team = M.team, { [next(M.heroes)] = 1 }"));
        Assert.Equal("大获全胜 · 用时 1:05", After("", true));
        // With the team back and the resonance still set, the advice would be the pages again,
        // were it not for the early task that the next call sets.
        Run("M.team = team");
        // The book and the cards aren't open yet.
        Assert.Equal("来日再战 · 用时 1:05。攒着魂，树一发芽就唤出来", After("M.fragments[1005] = { PileNum = 10 } M.rings[1] = { Id = 311, Year = 800, EquipedHeroId = 0, Position = 0 } require 'Game.Tasks'.now = { Id = 1, CurNum = 0, ParamNum = 1 }"));
    }

    /// <summary>
    /// Draws one card and waits until its result is to be seen. Panel_Cards has to be open already.
    /// </summary>
    void Draw()
    {
        Press("Panel_Cards", "Confirm");
        Until(() => Ui.Desk.Panel("Panel_Cards").Transform.Find("Result")!.Object.ActiveSelf);
    }
}
