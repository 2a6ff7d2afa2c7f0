/*
 * Plays through the book of heroes and the card drawing without a server. Build loads the
 * animations and runs a script that fills Game.Me and puts its own answers behind Messages.Send;
 * Read and Draw then work the two panels by clicks, drags and keys. Read comes first, and both
 * lean on the same script state: the rings of hero 1002, the fragments, and the heroes already
 * owned. The small properties at the end read the result out of the panels.
 */
using System.Linq;
using Controls;
using Engine;
using Platform.Core;
using Platform.Devices;
using Platform.Interface;

namespace Gallery.Panels;

/// <summary>The book of heroes and the cards, before scripts that answer as the server does.</summary>
public sealed class Heroes : PanelScene
{
    const string Book = "Panel_Collection", Cards = "Panel_Cards";

    public override string Title => "英雄 · the book of heroes and the cards";

    protected override void Build()
    {
        base.Build();
        AnimDic.Init();
        // Send looks up the message name in the answers table and runs that function at once; a
        // message without an entry is dropped silently. An answer changes the Me tables before it
        // tells the news, so listeners already see the new state. Hero 1002 wears one ring at
        // place 1, and a second one waits at place 0 until an absorb request gives it a slot.
        Do("have four heroes and a ring", () => Run("""
            local Me, News, Messages = require 'Game.Me', require 'Game.News', require 'Net.Messages'
            TimeManager:SetServerTime(1893456000)
            Me.info = { Uid = 7, Name = '墨客', Level = 3, HeroId = 1002, GuidedId = 0 }
            for _, id in ipairs { 1001, 1002, 1003, 1004 } do Me.heroes[id] = { Id = id, Level = 3, Power = 1200 + id } end
            Me.money[503] = 180
            local function ring(uid, id, year, hero, place)
              local one = { UidHigh = uid, UidLow = id, Id = id, Year = year, EquipedHeroId = hero, Position = place, AbsorbState = -1 }
              Me.rings[Me.KeyOf(one)] = one
              return one
            end
            ring(1, 311, 800, 1002, 1)
            local waiting = ring(2, 320, 3000, 1002, 0)
            local answers = {
              MSG_CG_ABSORB_SOULRING = function(ask)
                waiting.EquipedHeroId, waiting.Position, waiting.AbsorbState = ask.HeroId, ask.Slot, 2
                News.Tell('MSG_ZGC_ABSORB_SOULRING', { Result = 1, HeroId = ask.HeroId })
              end,
              MSG_CG_ABSORB_FINISH = function(ask)
                waiting.AbsorbState = -1
                News.Tell('MSG_ZGC_ABSORB_FINISH', { Result = 1, HeroId = ask.HeroId })
              end,
              MSG_CG_DRAW_HERO = function()
                News.Tell('MSG_ZGC_DRAW_HERO', { result = 1, HeroIds = { 1004 }, Rewards = { { MainType = 3, TypeId = 316, Num = 1, Param = { '800' } } } })
                News.Tell('MSG_ZGC_COUNTER_INFO', { Counters = { { CounterType = 42, CounterCount = 1 } } })
              end,
              MSG_CG_ITEM_COMPOSE = function(ask)
                Me.heroes[ask.Id], Me.fragments[ask.Id] = { Id = ask.Id, Level = 1, Power = 1100 }, nil
                News.Tell('MSG_ZGC_ITEM_COMPOSE', { Result = 1, Rewards = { { MainType = 7, TypeId = ask.Id, Num = 1 } } })
              end,
              MSG_CG_MAIN_HERO_CHANGE = function(ask) News.Tell('MSG_ZGC_MAIN_HERO_CHANGE', { Result = 1, HeroId = ask.HeroId }) end,
            }
            Messages.Send = function(name, record) if answers[name] then answers[name](record) end end
            """));
        Read();
        Draw();
    }

    void Read()
    {
        Do("open the book", () => Open(Book));
        WaitUntil("the player's own figure stands there", () => IsOpen(Book) && Shown == 1002);
        // Only the ring at place 1 is worn yet; the waiting one must not count.
        WaitUntil("with the ring that it wears", () => Rings == 1);
        Do("Enter absorbs the ring that waits", () => Hand.Tap(Key.Enter));
        // The absorb answer moves the waiting ring to the asked slot, which makes the count go
        // from 1 to 2.
        WaitUntil("it rises, and both lie there", () => Rings == 2);
        Do("touch another hero", () => Hand.Click(Panel(Book)!.Transform.Find("Shelf")!.Child(2)));
        // Child 2 is the third on the shelf, hero 1003. Figure and title are both checked, as
        // either could lag behind the other.
        WaitUntil("he has come", () => Shown == 1003 && Text(Book, "Window/Title") == Words.Of("Thing.7:1003"));
        Do("walk as he", () => Hand.Click(Button(Book, "Walk")));
        WaitUntil("it is so", () => Text(Book, "Window/Button_Walk/Text") == Words.Of("Heroes.isSelf"));
        Do("Escape", () => Hand.Tap(Key.Escape));
        WaitUntil("the world is back", () => !Panel(Book)!.Object.ActiveSelf && Eye.Enabled);
    }

    void Draw()
    {
        Do("open the cards", () => Open(Cards));
        WaitUntil("the seal waits", () => IsOpen(Cards));
        // 40 is meant to be too short a stroke, against a third of the width further down, which
        // is 640 at a width of 1920.
        Do("draw half a stroke", () => Hand.Drag(Area, new(40, 0)));
        // A stroke broken off must vanish and leave the Confirm button usable, so that the next
        // try starts clean.
        Check("it dries", () => !Panel(Cards)!.Transform.Find("Seal/Stroke")!.Object.ActiveSelf && Button(Cards, "Confirm").Object.ActiveInHierarchy);
        Do("draw a stroke across it", () => Hand.Drag(Area, new(Hand.Width / 3f, 20)));
        // The draw answer names hero 1004, whom the script already gave to the player, and adds a
        // ring as the reward.
        WaitUntil("she comes with a ring", () => Text(Cards, "Result/Scroll/Name") == Words.Of("Thing.7:1004") && Result.ActiveInHierarchy, 12);
        // Fragments alone don't redraw the panel; telling 'Bag' lets it notice that hero 1005 can
        // be put together.
        Do("find the last page of somebody", () => Run("""
            require 'Game.Me'.fragments[1005] = { Id = 1005, PileNum = 10 }
            require 'Game.News'.Tell 'Bag'
            """));
        // Compose takes the place of Confirm while somebody can be called, and so decides what the
        // next Enter does.
        Check("she comes before the next card", () => Button(Cards, "Compose").Object.ActiveInHierarchy && !Button(Cards, "Confirm").Object.ActiveInHierarchy);
        TakeIn();
        Do("Enter calls her", () => Hand.Tap(Key.Enter));
        // The compose answer sets the fragments of 1005 to nil, so the seal can come back once
        // this result is closed.
        WaitUntil("she is there", () => Text(Cards, "Result/Scroll/Name") == Words.Of("Thing.7:1005") && Result.ActiveInHierarchy);
        TakeIn();
        // This Enter only closes the result; the one after the seal's return draws.
        Do("once more", () => Hand.Tap(Key.Enter));
        WaitUntil("the seal is back", () => !Result.ActiveInHierarchy);
        TakeIn();
        Do("Enter draws the stroke as well", () => Hand.Tap(Key.Enter));
        // Just the result is awaited here, because the answer brings the same hero 1004 as before.
        WaitUntil("somebody comes", () => Result.ActiveInHierarchy, 12);
        Do("leave", () => Hand.Tap(Key.Escape));
        WaitUntil("the world is there", () => !Panel(Cards)!.Object.ActiveSelf && Eye.Enabled);
    }

    static SceneObject Result => Panel(Cards)!.Transform.Find("Result")!.Object;
    static Component Area => UI.GetNoDrawElement(Panel(Cards)!.Transform)["Stroke"];
    /// <summary>
    /// The last preview with a hero id above zero counts, and 0 comes back where there is none.
    /// </summary>
    static int Shown => Panel(Book)!.Object.AllInChildren<ActorPreview>().Select(static hero => hero.GetHeroId()).LastOrDefault(static id => id > 0);
    /// <summary>
    /// Counts rings by their EffectFade components, so another one anywhere in the book would be
    /// counted too.
    /// </summary>
    static int Rings => Panel(Book)!.Object.AllInChildren<EffectFade>().Count;

    static string Text(string panel, string path) => Panel(panel)!.Object.Part<Label>(path).Text;
    static Button Button(string panel, string key) => UI.GetButtonElement(Panel(panel)!.Transform)[key];
}
