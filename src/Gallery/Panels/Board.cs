/*
 * Plays through the dungeon board with clicks and keys. Build first sets the story's state by
 * script, then opens the panel, chooses places, tries to enter a closed one and leaves with
 * Escape. Places and IsChosen look into the panel anew at each call, so the panel has to exist by
 * then.
 */
using Platform.Core;
using Platform.Devices;
using Platform.Interface;

namespace Gallery.Panels;

/// <summary>The board of dungeons in the middle of the story.</summary>
public sealed class Board : PanelScene
{
    const string Screen = "Panel_Dungeons";

    public override string Title => "秘境 · the board of dungeons";

    protected override void Build()
    {
        base.Build();
        Do("be at the fourth place", () => Run("""
            local Tasks = require 'Game.Tasks'
            Tasks.isKnown, Tasks.now = true, { Id = 7, CurNum = 0, ParamNum = 1 }
            require 'Game.Me'.MakeNew('place', 9104)
            """));
        Do("open the board", () => Open(Screen));
        // The order matters: Places throws without a panel, so it is asked last.
        WaitUntil("it is there", () => Panel(Screen) is { } panel && panel.Object.ActiveSelf && panel.Transform.LocalScale.X == 1 && Places.ChildCount > 3);
        // Indices count from zero, so 3 is the fourth place.
        Check("the last open place is chosen", () => IsChosen(3));
        Do("look at the third one", () => Hand.Click(Places.Child(2)));
        Check("it is chosen", () => IsChosen(2) && !IsChosen(3));
        Do("look at the last one", () => Hand.Click(Places.Child(Places.ChildCount - 1)));
        Do("enter", () => Hand.Tap(Key.Enter));
        // Enter on a closed place must leave the board open.
        Check("it is still closed", () => Panel(Screen)!.Object.ActiveSelf);
        Pause();
        Do("close the board", () => Hand.Tap(Key.Escape));
        WaitUntil("it is gone", () => !Panel(Screen)!.Object.ActiveSelf);
    }

    static Platform.Core.Transform Places => Panel(Screen)!.Transform.Find("Window/Places")!;
    static bool IsChosen(int place) => Places.Child(place).Find("Chosen")!.Object.ActiveSelf;
}
