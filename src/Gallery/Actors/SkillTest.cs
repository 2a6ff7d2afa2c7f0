/*
 * Tries a hero's skills on a dummy in two places opened directly, first the skill test and then
 * the zone test. For each, the steps clear the last place, load the new one, let hero and dummy
 * come through Server records and press buttons. Enter replaces both actors and then rebuilds the
 * bar, so the buttons fit the current hero. The life field remembers what the dummy was last told,
 * and the checks compare the actor with it.
 */
using System;
using System.Linq;
using DataProperty;
using Gallery.Interface;
using Platform.Core;
using Platform.Graphics;
using Platform.Interface;
using SkillEditor;
using TivarZone;

namespace Gallery.Actors;

/// <summary>A hero tries his skills on a dummy, in a place that was opened without login and loading.</summary>
public sealed class SkillTest : InterfaceScene
{
    static readonly int[] heroes = [1001, 1002, 1003, 1004, 1005];

    /// <summary>
    /// Nothing here moves the middle, so both places use this one.
    /// </summary>
    readonly Server server = new() { Middle = new(10, 12) };
    SceneObject bar = null!;
    /// <summary>
    /// Life is what the last strike sent, 0 before the first.
    /// </summary>
    int hero, life;

    public override string Title => "试招 · skills, one button each";

    static CharacterManager Registry => CharacterManager.Inst;
    static Actor? Self => Registry.GetActorById(Server.OwnId);
    static Actor? Dummy => Registry.GetActorById(Server.Wolf);

    protected override void Build()
    {
        base.Build();
        var front = Root.Get<Canvas>()!.Camera!;
        (Root.Layer, front.CullingMask, front.Clear, front.Depth) = (5, 1 << 5, ClearMode.Depth, 20);
        foreach (var isSkill in (bool[])[true, false])
        {
            // Declared per round and filled by the step that opens the place; the wait reads it
            // afterwards.
            SceneLoad load = null!;
            Do("leave the last place", Leave);
            // Added to the running scene, which would otherwise take its canvas and steps with it.
            Do("open the place", () => load = Scenes.Load(isSkill ? "Scene/SkillTest" : "Scene/ZoneTest", add: true));
            WaitUntil("it is open", () => load.Done);
            // Names and numbers; the other start does it itself.
            if (isSkill) Do("lay out the interface", UI.InitScene);
            Do("let the hero and his dummy come", () => Enter(heroes[1]));
            WaitUntil("both stand there", static () => IsThere(Self) && IsThere(Dummy));
            if (isSkill)
            {
                Check("on the ground of the test", static () => MapManager.Inst.ZoneID == 100216);
                AddSkillSteps();
            }
            Press("慢");
            // The slowdown is brief, so its beginning and its end are both awaited.
            WaitUntil("time creeps", static () => Time.Scale < 1);
            WaitUntil("it runs again", static () => Time.Scale == 1);
        }
    }

    void AddSkillSteps()
    {
        // The tables come with the place.
        for (var i = 0; i < 9; i++)
        {
            // Nine presses need a hero with at least nine skills; Enter has chosen 1002.
            var before = 0;
            Do("look at the dummy", () => before = life);
            Press($"招{i}");
            // Two things are tested: that the cast changed the expected life, and that the record
            // carried it to the actor.
            Check("it is hurt", () => life != before && Dummy!.GetHp() == life);
        }
        Press("战");
        // The null test comes first, since the mark may not have been made yet.
        WaitUntil("the mark is hidden", static () => TivarSkillStart.Inst.obj != null && !TivarSkillStart.Inst.obj.ActiveSelf);
        Press("1004");
        WaitUntil("another hero has come", static () => IsThere(Self) && Self!.Info.baseId == 1004);
    }

    static bool IsThere(Actor? actor) => actor != null && actor.IsCreatedModel();

    /// <summary>
    /// The table holds the skills as one text: "11|12" gives 11 and 12. An empty piece would make
    /// int.Parse throw.
    /// </summary>
    static int[] Skills(int hero) => [.. DataListManager.Inst.GetData("HeroCard", hero)!.GetString("Skills").Split('|').Select(int.Parse)];

    // Cameras, interface and actors would outlive their scene.
    void Leave()
    {
        // Done at once rather than at the frame's end, so nothing old is left when the next step
        // loads a place.
        Objects.DestroyNow(bar);
        // Inactive roots are included, and the list is fixed before anything is destroyed. This
        // scene's root and its camera must stay, as the steps and buttons live there.
        foreach (var root in Objects.FindComponents<Transform>(true).Where(static t => t.Parent == null).ToList())
            if (root != Root.Transform && root != Root.Get<Canvas>()!.Camera!.Transform) Objects.DestroyNow(root.Object);
    }

    void Enter(int id)
    {
        hero = id;
        NET.Init();
        // Newcomers reuse the instance ids 1 and 10000, so the former pair has to leave first. The
        // keys are copied, as removal changes the registry.
        server.Leave([.. Registry.ActorList.Keys]);
        server.Login(hero);
        server.Own(hero, DataListManager.Inst.GetData("HeroCard", hero)!.Name);
        server.Monster(Server.Wolf, 113);
        AddBar();
    }

    void AddBar()
    {
        // It may be one of its buttons that was pressed.
        Objects.Destroy(bar);
        // The field takes the new bar at once, so Press never searches the one about to go.
        bar = Place(Root, "Bar", 0, 0, 1280, 720).Object;
        var y = 16;
        // Skills go down the left edge, heroes and tools down the right, where 1160 + 104 leaves
        // 16 to the border of 1280.
        foreach (var (i, skill) in Skills(hero).Index()) Add($"招{i}", DataListManager.Inst.GetData("Skill", skill)!.Name, 16, ref y, () => Cast(skill));
        y = 16;
        foreach (var other in heroes) Add($"{other}", DataListManager.Inst.GetData("HeroCard", other)!.Name, 1160, ref y, () => Enter(other));
        Add("慢", "慢动作", 1160, ref y, Slow);
        // This button exists just where the place has a TivarSkillStart, as its action calls that
        // instance.
        if (Objects.FindComponent<TivarSkillStart>() != null) Add("战", "战斗视角", 1160, ref y, static () => TivarSkillStart.Inst.UsePVPCamera());
    }

    void Add(string name, string text, float x, ref int y, Action act)
    {
        var button = Button(bar, text, x, y, 104, 38);
        // The name stays fixed for Press, while the visible text comes from the tables.
        button.Object.Name = name;
        button.OnClick.Add(act);
        y += 44;
    }

    void Cast(int skill)
    {
        // The cast is sent before the strike, so the blow follows its skill. From 0 the life goes
        // to 1000, then 920 and on down to 120 and 40; as 40 isn't over 100, the next cast gives
        // 1000 again. So the dummy never reaches 0.
        server.Cast([Self!], skill);
        // Dummies recover.
        life = life > 100 ? life - 80 : 1000;
        server.Strike([Server.Wolf], Server.OwnId, skill, life);
    }

    static void Slow()
    {
        // Each place has a start of its own that handles time; the one that is present gets the
        // same call.
        var skills = Objects.FindComponent<TivarSkillStart>();
        if (skills != null) skills.AddDelay(0, .2f, 1, null);
        else TivarZoneStart.Inst.SetDelay(0, .2f, 1, null);
    }

    /// <summary>
    /// The bar is read when the step runs, since Enter exchanges it for a new one.
    /// </summary>
    void Press(string name) => Do(name, () => Hand.Click(bar.Transform.Find(name)!.Object.Get<Button>()!));
}
