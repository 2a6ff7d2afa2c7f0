/*
 * Leads panels by Tab, Enter and Escape alone and checks where the focus goes and which panel
 * closes. The glossary stays open underneath while a skill tip, an item note and the waiting panel
 * come and go above it. Escape and Enter must reach only the topmost one, so the glossary closes
 * with the very last key.
 */
using Platform.Core;
using Platform.Devices;
using Platform.Interface;
using static UIPanelName;

namespace Gallery.Panels;

/// <summary>Panels led by keys alone: Tab, Enter and Escape.</summary>
public sealed class Keys : PanelScene
{
    const string Glossary = "Panel_Glossary";

    public override string Title => "按键 · panels led by keys";

    protected override void Build()
    {
        base.Build();
        Do("open the collection", () => Open(Glossary));
        WaitUntil("it has popped in", () => Panel(Glossary)!.Transform.LocalScale.X == 1);
        Do("Tab", () => Hand.Tap(Key.Tab));
        // The ring is a child of the chosen element, so its parent tells whether it sits at the
        // right place.
        Check("a ring shows what is chosen", () => Ring != null && Ring.Transform.Parent == InterfaceKeys.Chosen!.Transform);
        Do("on to a row", () =>
        {
            // Three more Tabs within one step lead from the first element to a row.
            for (var i = 0; i < 3; i++) Hand.Tap(Key.Tab);
        });
        Check("it is a row of the list", () => Row != null);
        Do("Enter", () => Hand.Tap(Key.Enter));
        WaitUntil("it tells more", () => IsOpen(PANEL_SKILLTIP));
        Do("Escape", () => Hand.Tap(Key.Escape));
        WaitUntil("only the tip closes", () => !IsOpen(PANEL_SKILLTIP) && IsOpen(Glossary));
        Do("open an item's note", () => Open(PANEL_ITEMTIPS));
        WaitUntil("it is there", () => Panel(PANEL_ITEMTIPS)!.Transform.Find("Tip")!.LocalScale.X == 1);
        Do("Enter", () => Hand.Tap(Key.Enter));
        WaitUntil("that closes a note as well", () => !IsOpen(PANEL_ITEMTIPS) && IsOpen(Glossary));

        Do("wait for a server that is silent", () => UI.Wait(1));
        Do("Escape while waiting", () => Hand.Tap(Key.Escape));
        // Escape is swallowed while the waiting panel is up, so the glossary must survive it.
        Check("nothing closes", () => IsOpen(Glossary));
        WaitUntil("the wait is over", () => !IsOpen(PANEL_WAIT));
        Do("Escape again", () => Hand.Tap(Key.Escape));
        WaitUntil("the collection closes", () => !IsOpen(Glossary));
    }

    static SceneObject? Ring => Objects.FindComponents<Image>().Find(static image => image.Name == "KeyRing")?.Object;
    /// <summary>
    /// Null when the chosen element isn't a row; throws when nothing is chosen.
    /// </summary>
    static UIScrollIndex? Row => InterfaceKeys.Chosen!.Get<UIScrollIndex>();
}
