/*
 * Takes the glossary panel through stacking, a change of scene, quick reopening and a blocking
 * wait. Build lists the steps in order, and each relies on the state the one before it left, so a
 * new step must leave the glossary open or closed as the next expects. Whether the world is hidden
 * is read from Eye.Enabled.
 */
using System.Collections.Generic;
using Platform.Core;
using Platform.Interface;
using static UIPanelName;

namespace Gallery.Panels;

/// <summary>Panels that stack, hide the world, pop in and out, and come back after a change of scene.</summary>
public sealed class Panels : PanelScene
{
    static readonly Dictionary<string, object> jade = new() { ["name"] = "青玉佩", ["count"] = 3, ["about"] = "温润如水。佩在腰间，夜行不迷。" };

    const string Glossary = "Panel_Glossary";

    public override string Title => "面板 · panels that come and go";

    protected override void Build()
    {
        base.Build();
        Do("open the collection", () => Open(Glossary));
        Check("it hides the world", () => !Eye.Enabled);
        // The panel grows while it pops in, so scale 1 marks the end of that and the wheel turns
        // only on a panel at rest.
        WaitUntil("it has popped in", () => Panel(Glossary)!.Transform.LocalScale.X == 1);
        Do("scroll down", () => Hand.Wheel(Panel(Glossary)!.Object.GetInChildren<ScrollRectDrag>()!, -6));
        Do("ask what an item is", () => Open(PANEL_ITEMTIPS, jade));
        Check("the tip lies above", () => Panel(PANEL_ITEMTIPS)!.GetPanelDepth() > Panel(Glossary)!.GetPanelDepth());
        WaitUntil("it is read", () => Tip.LocalScale.X == 1);
        Do("touch beside it", () => Hand.Click(new System.Numerics.Vector2(40, 40)));
        WaitUntil("it goes", () => !IsOpen(PANEL_ITEMTIPS));

        Do("change the scene", () =>
        {
            // The flag is set before the scene ends, because it is what brings the glossary back
            // when the next scene starts.
            Panel(Glossary)!.isAutoOpenAfterLoading = true;
            UI.OnEndScene(false);
        });
        Check("nothing is open", () => Panel(Glossary) == null && Eye.Enabled);
        Do("enter the next one", UI.OnStartScene);
        Check("the collection is back", () => IsOpen(Glossary) && !Eye.Enabled);

        Do("close it", () => Hand.Click(UI.GetButtonElement(Panel(Glossary)!.Transform)["Close"]));
        // Closing leaves the panel object in place but inactive, so this looks at ActiveSelf;
        // after a scene has ended, Panel gives null instead.
        WaitUntil("the world is there again", () => Eye.Enabled && !Panel(Glossary)!.Object.ActiveSelf);
        Do("open it, close it and open it again at once", () =>
        {
            Open(Glossary);
            Close(Glossary);
            Open(Glossary);
        });
        // Half a second lets the hiding begun by Close run out; a check made at once could not
        // tell whether it switches the reopened panel off later.
        Pause(.5f);
        Check("it stayed", () => Panel(Glossary)!.Object.ActiveSelf && !Eye.Enabled);

        Do("wait for a server that is silent", () => UI.Wait(1));
        Do("try to close the collection", () => Hand.Click(UI.GetButtonElement(Panel(Glossary)!.Transform)["Close"]));
        Check("nothing can be touched meanwhile", () => IsOpen(Glossary));
        // The next click on Close counts only once the wait panel no longer covers the glossary.
        WaitUntil("the wait is over", () => !IsOpen(PANEL_WAIT));
        Do("close it for good", () => Hand.Click(UI.GetButtonElement(Panel(Glossary)!.Transform)["Close"]));
        WaitUntil("it is gone", () => !Panel(Glossary)!.Object.ActiveSelf);
    }

    static Transform Tip => Panel(PANEL_ITEMTIPS)!.Transform.Find("Tip")!;
}
