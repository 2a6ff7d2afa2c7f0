/*
 * Lets a user or the queued steps bring actors into the world and act on them. Each button calls
 * Server, whose records pass through the game's own network parsing and change the shared
 * CharacterManager registry; the steps press the same buttons and then check that registry. The
 * round runs first in town, which RecordScene has entered, and then in the arena.
 */
using System;
using System.Linq;
using System.Numerics;
using Platform.Interface;

namespace Gallery.Actors;

/// <summary>Everybody who can stand in the world, in town and in the arena. Each button sends one record, as a server would.</summary>
public class People : RecordScene
{
    /// <summary>
    /// Number of buttons made so far, which sets the height of the next.
    /// </summary>
    int buttons;

    public override string Title => "众生 · people, beasts and things, from records alone";

    protected override void Build()
    {
        base.Build();
        AddButtons();
        AddSteps();
    }

    void AddButtons()
    {
        Add("换地", () => Enter(Zone == Town ? Dungeon : Town));
        Add("自己", Server.Own);
        Add("他人", Server.Other);
        Add("英雄", Server.Hero);
        Add("小兽", () => Server.Monster(Server.Wolf, 113));
        // Its birth has a shot, which only the camera of battles can end.
        Add("首领", () => Server.Monster(Server.Boss, 114, Zone != Town));
        Add("村人", Server.Villagers);
        // The registry is read at the click, so whoever is present then takes part.
        Add("行走", () => Server.Walk(Registry.ActorList.Values));
        Add("出招", () => Server.Cast(Registry.ActorList.Values));
        Add("受击", () => Server.Strike(Registry.ActorList.Keys));
        Add("眩晕", () => Server.Stun(Registry.ActorList.Keys, true));
        Add("清醒", () => Server.Stun(Registry.ActorList.Keys, false));
        Add("真身", () => Server.RealBody(Server.HeroId));
        Add("倒下", () => Server.Fall(Registry.ActorList.Keys));
        Add("离开", () => Server.Leave(Registry.ActorList.Keys));
    }

    void AddSteps()
    {
        // Steps for both rounds are queued at once; the flag only decides whether a change of
        // place follows.
        foreach (var isTown in (bool[])[true, false])
        {
            foreach (var name in (string[])["自己", "他人", "英雄", "小兽", "首领"]) Press(name);
            // Five buttons, five actors. The exact count relies on an empty registry at the start
            // of the round.
            WaitUntil("all have their models", () => Registry.ActorList.Count == 5 && Registry.ActorList.Values.All(static actor => actor.IsCreatedModel()));
            // No match while the wolf is missing, so this simply goes on waiting.
            WaitUntil("the beasts are born", () => Of(Server.Wolf) is { Info.isBorning: false } wolf && wolf.IsModelRootVisible());
            // Declared inside the loop, so each round's steps share a variable of their own. It is
            // filled when the step runs, not while the steps are queued.
            var before = Vector3.Zero;
            Do("look where the hero stands", () => before = Of(Server.HeroId)!.ViewPos);
            Press("行走");
            // Walk sends him 3 away; half a unit is enough to tell movement from standing.
            WaitUntil("he walks", () => Vector3.Distance(before, Of(Server.HeroId)!.ViewPos) > 0.5f);
            Press("眩晕");
            Check("nobody can walk", static () => Registry.ActorList.Values.All(static actor => !actor.CanMoveByBuff()));
            Press("清醒");
            Check("all can", static () => Registry.ActorList.Values.All(static actor => actor.CanMoveByBuff()));
            Press("出招");
            Press("受击");
            Press("离开");
            // The place may change only after everybody has gone, or the next count of five would
            // be wrong.
            WaitUntil("nobody is left", static () => Registry.ActorList.Count == 0);
            if (isTown) Press("换地");
        }
    }

    void Add(string name, Action send)
    {
        // Buttons stand 44 apart: the first at 16, the fifteenth at 16 + 44 * 14 = 632.
        var button = Button(Root, name, 16, 16 + 44 * buttons++, 84, 38);
        button.OnClick.Add(send);
    }
}
