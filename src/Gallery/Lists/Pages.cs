/*
 * Builds two columns of the same five portraits that differ in wrapAround alone, and drags them. A
 * ScrollRectDrag moves the content, and a ScrollSnapY on the same object brings it to rest on a
 * picture. The steps build on one another: each drag starts where the last one came to rest.
 */
using System.Numerics;
using Platform.Core;
using Platform.Interface;

namespace Gallery.Lists;

/// <summary>Pictures that snap into place one by one: on the left with an end, on the right without.</summary>
public sealed class Pages : Skins.SheetScene
{
    /// <summary>
    /// Side of a picture and thus the distance between two resting places; a column shows two of
    /// them.
    /// </summary>
    const float Cell = 300;

    static readonly string[] faces = ["Guardian", "BladeDancer", "Lancer", "Scribe", "Archer"];

    public override string Title => "翻页 · pages that snap, with an end and without";

    protected override void Build()
    {
        base.Build();
        var sheet = Put("Control/Window", Root, 210, 90, 1500, 900);
        Write(sheet, "Title", "翻页");
        ScrollSnapY ends = Column(sheet, 300, false), endless = Column(sheet, 860, true);

        Do("drag one picture on", () => Hand.Drag(ends, new Vector2(0, 150)));
        // Picture 1 rests at exactly 300. The comparison has no tolerance, so the snapping has to
        // end on the exact value.
        WaitUntil("the next one snaps in", () => ends.CurrentIndex == 1 && Y(ends) == Cell);
        // With a triggerPercent of 0.3, the drag of 150 went on by one picture, while this one of
        // 30 must not.
        Do("drag it a little", () => Hand.Drag(ends, new Vector2(0, 30)));
        WaitUntil("it springs back", () => Y(ends) == Cell);
        Do("drag back past the beginning", () => Hand.Drag(ends, new Vector2(0, -200)));
        WaitUntil("the first one is there", () => Y(ends) == 0);
        Do("and again", () => Hand.Drag(ends, new Vector2(0, -200)));
        WaitUntil("it stays", () => Y(ends) == 0 && ends.CurrentIndex == 0);
        Do("the same on the right", () => Hand.Drag(endless, new Vector2(0, -150)));
        // Index 4 goes with an offset of 0 here, so in the endless column the offset does not tell
        // the index as it does on the left.
        WaitUntil("there the last one follows", () => endless.CurrentIndex == faces.Length - 1 && Y(endless) == 0);
    }

    static float Y(ScrollSnapY pages) => pages.Object.Get<ScrollRectDrag>()!.content!.AnchoredPosition.Y;

    ScrollSnapY Column(SceneObject sheet, float x, bool endless)
    {
        var view = Picture(sheet, "Pages", x, 195, Cell, Cell * 2, Sprite("Skin", "Well")).Object;
        // Inactive until the scroll view has its content and the snapping its settings, so that
        // neither starts half set up.
        view.SetActive(false);
        view.Add<RectMask>();
        view.Add<CanvasGroup>();
        var content = Place(view, "Content", 0, 0, Cell, Cell * faces.Length);
        content.Object.Add<GridLayout>().CellSize = new Vector2(Cell);
        foreach (var face in faces) Picture(content.Object, face, 0, 0, Cell, Cell, Sprite("Portraits", face)).Object.Add<LayoutElement>();
        var scroll = view.Add<ScrollRectDrag>();
        (scroll.content, scroll.horizontal, scroll.inertia, scroll.scrollSensitivity) = (content, false, false, 0);
        // Without limits or inertia of its own, the scroll view does not pull against the
        // snapping.
        scroll.movementType = ScrollRectDrag.MovementType.Unrestricted;
        var pages = view.Add<ScrollSnapY>();
        (pages.wrapAround, pages.triggerPercent) = (endless, 0.3f);
        view.SetActive(true);
        return pages;
    }
}
