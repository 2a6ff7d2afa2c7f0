/*
 * Plays pages that are built one at a time and replace each other. Turn throws the old page away
 * and puts together a new one from two clips; an event then reports its number, and the listener
 * set up in Build turns to the next until three have been called. The field page holds the current
 * page, which both Clip and the checks reach through it.
 */
using System.Collections.Generic;
using System.Numerics;
using CustomEventSystem;
using Platform.Core;
using Platform.Graphics;
using Platform.Interface;
using Platform.World;

namespace Gallery.Lists;

/// <summary>A comic strip of three pages. Each calls the next one when its time is over.</summary>
public sealed class Comic : Skins.SheetScene
{
    const int Pages = 3;
    // Sprites count in units of the world.
    const float Unit = 108;

    static readonly string[] faces = ["Guardian", "Lancer", "Archer", "Scribe", "BladeDancer", "Guardian"];

    readonly List<int> called = [];
    SceneObject? page;

    public override string Title => "连环画 · a comic strip of three pages";

    protected override void Build()
    {
        base.Build();
        EventManager.AddListener(EventConst.NEXT_CARICATURE_PLOT, number =>
        {
            called.Add((int)number!);
            // The count of finished pages is also the number of the last one: after the first
            // event it is 1 and page 2 opens, after the third nothing more does.
            if (called.Count < Pages) Turn(called.Count + 1);
        });
        Do("open the first page", () => Turn(1));
        // The left picture starts at -12 and comes to rest at -2.5, so this range means it has
        // arrived.
        WaitUntil("its pictures slide in", () => Picture(0).X > -3 && Picture(0).X < -2, 3);
        WaitUntil("the last page is over", () => called.Count == Pages, 20);
        Check("each called the next", () => called is [1, 2, 3]);
    }

    Vector3 Picture(int clip) => page!.GetInChildren<CaricaturePlotAniController>()!.clips[clip].Transform.Find("content")!.LocalPosition;

    void Turn(int number)
    {
        Objects.Destroy(page);
        page = new SceneObject($"Page_{number}", Root.Transform) { Layer = Root.Layer };
        // Kept inactive until nodes, controller and clips are all in place, so the page comes
        // alive complete.
        page.SetActive(false);
        page.Transform.LocalScale = new Vector3(Unit);
        new SceneObject("FrameNode", page.Transform).Add<Canvas>();
        new SceneObject("StartMask", page.Transform);
        var strip = page.Add<CaricaturePlotAniController>();
        strip.totalTime = 2;
        // Page 1 takes faces 0 and 1, page 3 takes 4 and 5, so faces needs two names for every
        // page.
        for (var i = 0; i < 2; i++) strip.clips.Add(Clip(number * 2 - 2 + i, i));
        page.SetActive(true);
    }

    CaricaturePlotClipAniController Clip(int face, int place)
    {
        SceneObject clip = new("Clip", page!.Transform), content = new("content", clip.Transform);
        var picture = content.Add<SpriteRenderer>();
        picture.Sprite = Sprite("Portraits", faces[face]);
        var move = clip.Add<CaricaturePlotClipAniController>();
        // Place 0 gives -1 and place 1 gives 1: the first picture comes from the left at once, the
        // second from the right half a second later.
        var side = place * 2 - 1;
        (move.isMoveAni, move.moveAniTime, move.moveDelay) = (true, 0.5f, place * 0.5f);
        (move.startPos, move.endPos) = (new(side * 12, 0, 0), new(side * 2.5f, 0, 0));
        (move.isScaleAni, move.scaleAniTime, move.startScale, move.endScale) = (true, 0.8f, new(2), new(3));
        return move;
    }
}
