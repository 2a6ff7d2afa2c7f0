/*
 * Plays through the team, resonance, arena and leader panels with a Lua script in place of the
 * server. Build loads both stages, runs that script and then lists the steps of the four panels.
 * Keys, clicks and drags make the panels send messages; the script records each name and answers
 * known ones at once, and the waits read the result from the stages, the panels or the recorded
 * names. The script has to run before the first panel opens, as it also supplies the heroes.
 */
using System.Linq;
using System.Numerics;
using Formation;
using Platform.Core;
using Platform.Devices;
using Platform.Interface;

namespace Gallery.Panels;

/// <summary>Team, resonance, arena and leaders, before scripts that answer as the server does.</summary>
public sealed class Teams : PanelScene
{
    const string Team = "Panel_Team", Resonance = "Panel_Resonance", Arena = "Panel_Arena", Leaders = "Panel_Leaders";

    public override string Title => "队伍 · team, resonance, arena and leaders";

    protected override void Build()
    {
        base.Build();
        SettingConfig.InitConfig();
        Engine.AnimDic.Init();
        SceneLoad[] stages = [];
        Do("call the stages", () => stages = [Scenes.Load("Scene_Formation", add: true), Scenes.Load("Scene_Resonance", add: true)]);
        // The array is empty until the step above has run, and All is true for an empty array, so
        // this wait must stay behind it.
        WaitUntil("they are there", () => stages.All(static stage => stage.Done));
        Do("have five heroes and somebody to meet", () => Run(Server));
        LineUp();
        Resonate();
        Challenge();
        Bow();
    }

    /// <summary>
    /// Follows one line-up through all its changes. Each wait names the whole formation, so a hero
    /// moved by mistake is noticed too, and each step starts from the formation the last one left.
    /// </summary>
    void LineUp()
    {
        Do("open the team", () => Open(Team));
        WaitUntil("three stand there", static () => Stand("0,1001|1,1002|2,1003"));
        Do("Enter brings the next one", () => Hand.Tap(Key.Enter));
        WaitUntil("she stands there", static () => Stand("0,1001|1,1002|2,1003|3,1004"));
        // The pull starts at height 1, on her body, and ends at .1, close to the ground of the
        // free tile.
        Do("drag her to a free place", () => Hand.Pull(Pixel(3, 1), Pixel(4, .1f), 12));
        WaitUntil("she stays there", static () => Stand("0,1001|1,1002|2,1003|4,1004"));
        // Forty steps rather than twelve make the drag pass slowly over tile 1. Its hero must
        // stay, and only 1003 on tile 2, where the drag ends, goes to tile 0.
        Do("drag the first one slowly across others", () => Hand.Pull(Pixel(0, 1), Pixel(2, .1f), 40));
        WaitUntil("only the one on whom he was dropped changes places with him", static () => Stand("0,1003|1,1002|2,1001|4,1004"));
        Do("and back", () => Hand.Pull(Pixel(2, 1), Pixel(0, .1f), 40));
        WaitUntil("all stand as before", static () => Stand("0,1001|1,1002|2,1003|4,1004"));
        Do("Tab chooses him", () => Hand.Tap(Key.Tab));
        Do("an arrow moves him", () => Hand.Tap(Key.Up));
        WaitUntil("whoever stood there makes room", static () => Stand("0,1002|1,1001|2,1003|4,1004"));
        Do("and back", () => Hand.Tap(Key.Right));
        WaitUntil("all stand as before", static () => Stand("0,1001|1,1002|2,1003|4,1004"));
        // Index 1 is the slip of hero 1002, who is therefore missing from tile 1 afterwards; the
        // same slip is where she is dragged from below.
        Do("leave somebody out", () => Hand.Click(Member(1)));
        WaitUntil("she has gone", static () => Stand("0,1001|2,1003|4,1004"));
        Do("drag her out of her slip to a free place", () => Hand.Pull(Hand.CenterOf(Panel(Team)!.Transform.Find("Members")!.Child(1).Find("Picture")!), Pixel(1, .1f), 20));
        WaitUntil("she stands where she was dropped", static () => Stand("0,1001|1,1002|2,1003|4,1004"));
        Do("Escape", () => Hand.Tap(Key.Escape));
        WaitUntil("the stage is closed", static () => !FormationController.Inst.Object.ActiveSelf && Eye.Enabled);
        Do("open it again", () => Open(Team));
        WaitUntil("it is there", static () => FormationController.Inst.Object.ActiveSelf);
        // The team panel is still open here, so the stage has to close through the end of the
        // scene and not through Escape.
        Do("leave the place", static () => UI.OnEndScene(false));
        WaitUntil("the stage is closed as well", static () => !FormationController.Inst.Object.ActiveSelf);
        Do("enter the next one", UI.OnStartScene);
    }

    /// <summary>
    /// Three presses of Enter bring three heroes. The script gives each the lowest free
    /// ResonanceIndex, here 1, 2 and 3; letting one go sets his back to 0 and leaves two occupied
    /// places.
    /// </summary>
    void Resonate()
    {
        Do("open the resonance", () => Open(Resonance));
        for (var i = 0; i < 3; i++)
        {
            Pause();
            Do("Enter calls the next one", () => Hand.Tap(Key.Enter));
        }
        WaitUntil("three stand side by side", static () => Resonating == 3);
        Do("let one go", () => Hand.Click(Member(0, Resonance)));
        WaitUntil("he has gone", static () => Resonating == 2);
        Do("Escape", () => Hand.Tap(Key.Escape));
    }

    void Challenge()
    {
        Do("open the arena", () => Open(Arena));
        // Six is three heroes of the player's team and three in the opponent's Defensive list.
        WaitUntil("two line-ups stand face to face", static () => Faces == 6);
        Do("let the team defend", () => Hand.Click(UI.GetButtonElement(Panel(Arena)!.Transform)["Defend"]));
        Do("look at somebody else", () =>
        {
            InterfaceKeys.Choose(Panel(Arena)!.Transform.Find("Challengers")!.Child(0).Object);
            Hand.Tap(Key.Enter);
        });
        Check("it is he", static () => Text(Arena, "Foe").StartsWith("钟伯", System.StringComparison.Ordinal));
        WaitUntil("his line-up comes", static () => Faces == 6);
        TakeIn();
        Do("Enter challenges him", () => Hand.Tap(Key.Enter));
        WaitUntil("it comes to a fight", static () => Asked("MSG_CG_ENTER_ARENA_MAP"));
        // The script has no answer for MSG_CG_ENTER_ARENA_MAP, so the wait begun by the challenge
        // is closed by hand; otherwise it would stand in the way of Escape.
        Do("it doesn't come", UI.CloseWait);
        Do("Escape", () => Hand.Tap(Key.Escape));
    }

    /// <summary>
    /// The six leaders are worked out from their number: Camp is (i + 2) // 3 and Rank (i - 1) % 3
    /// + 1, so number 5 is second in camp 2. HeroId starts over after five, which gives number 6
    /// hero 1001.
    /// </summary>
    void Bow()
    {
        Do("open the leaders", () => Open(Leaders));
        WaitUntil("six are there", static () => Panel(Leaders)!.Object.AllInChildren<LuaBehaviour>().Count == 6);
        Do("Enter bows", () => Hand.Tap(Key.Enter));
        WaitUntil("the first one is greeted", static () => Asked("MSG_CG_WORSHIP"));
    }

    static int Resonating => global::Resonance.ResonanceController.Inst.positionGrid.Count(static grid => !grid.IsEmpty());
    /// <summary>
    /// Previews without a hero have no id above 0 and are left out.
    /// </summary>
    static int Faces => Panel(Arena)!.Object.AllInChildren<ActorPreview>().Count(static hero => hero.GetHeroId() > 0);

    /// <summary>
    /// The text lists tile and hero id, parted by bars, as in 0,1001|4,1004. Tiles count from 0
    /// while Me.team counts from 1, so place 1 there is tile 0 here.
    /// </summary>
    static bool Stand(string text) => FormationController.Inst.GetFormationHeroStr() == text;
    static Component Member(int index, string panel = Team) => Panel(panel)!.Transform.Find("Members")!.Child(index).Find("Button_Take")!;
    static string Text(string panel, string path) => Panel(panel)!.Transform.Find(path)!.Object.Get<Label>()!.Text;
    /// <summary>
    /// The pattern needs a first result that is true, so an empty result counts as not asked. Names
    /// are not cleared, so a message counts as asked from its first sending on.
    /// </summary>
    static bool Asked(string message) => Run($"return Asked['{message}'] == true") is [true, ..];

    /// <summary>
    /// Gives the screen point height units above the middle of a tile, as seen by the formation's
    /// current camera, so that Hand can aim at things in the world.
    /// </summary>
    static Vector2 Pixel(int tile, float height)
    {
        var grounds = FormationController.Inst;
        var at = grounds.curCamera!.WorldToScreen(grounds.positionGrid[tile].Transform.Position + new Vector3(0, height, 0));
        return new(at.X, at.Y);
    }

    /// <summary>
    /// Fills Me with five heroes, of whom the first three are in the team, and replaces
    /// Messages.Send. The new Send notes the name in Asked and then calls the matching answer, so
    /// replies arrive before Send returns, and a name without an answer is only noted. A change of
    /// places may list just some heroes: it is merged into Me.team, and the reply carries the whole
    /// team. Heroes' resonance is likewise changed in Me before the news of it goes out.
    /// </summary>
    const string Server = """
        local Me, News, Messages = require 'Game.Me', require 'Game.News', require 'Net.Messages'
        Asked = {}
        Me.info = { Uid = 7, Name = '墨客', Level = 9, HeroId = 1002, GuidedId = 0 }
        for place, id in ipairs { 1001, 1002, 1003, 1004, 1005 } do
          Me.heroes[id] = { Id = id, Level = 9, Power = 1200 + id, ResonanceIndex = 0 }
          if place < 4 then Me.team[id] = place end
        end
        local function person(i, name, hero)
          local info = { Uid = i, Name = name, HeroId = hero }
          return { IsRobot = true, Index = i, Rank = 10 + i, Defensive = { 1001, 1004, hero }, DefensivePower = 9000 - i * 400, BaseInfo = info }
        end
        local people = { person(1, '钟伯', 1003), person(2, '柳三娘', 1002), person(3, '杜砚生', 1005), person(4, '小满', 1002) }
        local answers = {
          MSG_CG_EQUIP_HERO = function(ask) News.Tell('MSG_ZGC_EQUIP_HERO_RESULT', { Result = 1, HeroId = ask.HeroId, Equip = ask.Equip }) end,
          MSG_CG_UPDATE_HERO_POS = function(ask)
            local places = {}
            for _, one in ipairs(ask.HeroPos) do Me.team[one.HeroId] = one.PosId end
            for hero, place in pairs(Me.team) do places[#places + 1] = { HeroId = hero, PosId = place } end
            News.Tell('MSG_ZGC_UPDATE_HERO_POS_RESULT', { Result = 1, HeroPos = places })
          end,
          MSG_CG_ADD_RESONANCE = function(ask)
            local taken, free = {}, 1
            for _, hero in pairs(Me.heroes) do taken[hero.ResonanceIndex] = true end
            while taken[free] do free = free + 1 end
            Me.heroes[ask.HeroId].ResonanceIndex = free
            News.Tell 'Heroes'
            News.Tell('MSG_ZGC_ADD_RESONANCE', { Result = 1, HeroId = ask.HeroId })
          end,
          MSG_CG_SUB_RESONANCE = function(ask)
            Me.heroes[ask.HeroId].ResonanceIndex = 0
            News.Tell 'Heroes'
            News.Tell('MSG_ZGC_SUB_RESONANCE', { Result = 1, HeroId = ask.HeroId })
          end,
          MSG_CG_GET_ARENA_CHALLENGERS = function() News.Tell('MSG_ZGC_GET_ARENA_CHALLENGERS', { Result = 1, Rank = 15, List = people }) end,
          MSG_CG_SHOW_ARENA_CHALLENGER = function(ask)
            local one = people[ask.Index]
            News.Tell('MSG_ZGC_ARENA_CHALLENGER_HERO_INFO', { Result = 1, Info = one, HeroList = { { Id = 1001 }, { Id = 1004 }, { Id = one.BaseInfo.HeroId } } })
          end,
          MSG_CG_SAVE_DEFEMSIVE = function() News.Tell('MSG_ZGC_SAVE_DEFEMSIVE', { Result = 1 }) end,
          MSG_CG_WORSHIP = function(ask) News.Tell('MSG_ZGC_CAMP_WORSHIP_RESULT', { ErrorCode = 1, Rank = ask.ToRank }) end,
        }
        Messages.Send = function(name, record)
          Asked[name] = true
          if answers[name] then answers[name](record) end
        end
        local leaders = {}
        for i, name in ipairs { '沈不言', '裴照', '顾停云', '燕归', '陆青崖', '温如玉' } do
          leaders[i] = { PcUid = -i, Name = name, Camp = (i + 2) // 3, Rank = (i - 1) % 3 + 1, HeroId = 1000 + (i - 1) % 5 + 1, ShowValue = 9900 - i * 100 }
        end
        News.Tell('CAMP_LEADER_DATA', leaders)
        """;
}
