/*
 * Drives the hero, card and arena preview panels with random calls, so that a caller can mix them
 * in long runs. Each act takes one number from the given Random to choose a call and further ones
 * for its arguments, so the same seed repeats the same calls. The panel must carry the matching
 * preview component, since the result of Get is used without a check.
 */
using CustomEventSystem;

namespace Client.Tests;

/// <summary>What screens and players do with stages, one thing at a call.</summary>
static class StageActs
{
    /// <summary>Tells heroes' rings, as their screen does.</summary>
    public static void Answer() =>
        EventManager.AddListener(EventConst.UI_PREVIEW_GET_HERO_SOULRING, static _ => EventManager.Dispatch(EventConst.UI_PREVIEW_SHOW_HERO_SOULRING, "1,2|2,4|3,1|"));

    /// <summary>
    /// Seven of ten draws pick a special act; 7, 8 and 9 fall to the default, so a new hero comes
    /// in three of ten calls.
    /// </summary>
    public static void Hero(SceneObject panel, Random chance)
    {
        var tool = panel.Get<ActorPreviewTool>()!;
        switch (chance.Next(10))
        {
            case 0: tool.PlayCultivationAnimASTD(chance.Next(2) == 0); break;
            case 1: tool.PlayCultivationAnimSTD(chance.Next(2) == 0); break;
            case 2: tool.SetSoulRingAnim(true, chance.Next(2) == 0); break;
            case 3: tool.PlayAbsorbAnim(true, "1|3"); break;
            case 4: tool.BreakAnim(); break;
            case 5: tool.PlayLookIntoSoulRing("1,3|2,5|"); break;
            case 6:
                tool.UseActorRotate();
                Touch(panel.Transform.Find("PreviewMask/TouchNode")!, chance);
                break;
            default:
                // The upper bound is exclusive, so ids run from 1001 to 1005.
                var id = chance.Next(1001, 1006);
                // The second argument is the id less 1000 in about one of three calls, so 1003
                // gives 3, and otherwise 0. For 1004 it is 0, and the && then skips the draw,
                // which shifts the numbers that later acts receive.
                tool.CreateHeroActor(id, id != 1004 && chance.Next(3) == 0 ? id - 1000 : 0);
                break;
        }
    }

    public static void Card(SceneObject panel, Random chance)
    {
        var tool = panel.Get<CardActorPreviewTool>()!;
        switch (chance.Next(7))
        {
            case 0: tool.CloseSeq(); break;
            case 1: tool.ResetActor(); break;
            case 2:
                tool.ResetActor();
                tool.ShowComposeCard(chance.Next(1001, 1006));
                break;
            case 3:
                tool.UseActorRotate();
                Touch(panel.Transform.Find("TouchNode")!, chance);
                break;
            case 4:
                // The stroke that opens a show.
                var seal = panel.Transform.Find("SoulDraw").OrNull()?.Object ?? Objects.Copy(Resources.Load<SceneObject>("UI/Stage/SoulDraw")!, panel.Transform);
                (seal.Name, var wasActive) = ("SoulDraw", seal.ActiveSelf);
                // Each call flips the stroke: a child that is there is reused, and a copy gets the
                // name that the next Find looks for.
                seal.SetActive(!wasActive);
                break;
            default: tool.ShowCardActors($"{chance.Next(1001, 1006)}|{chance.Next(1001, 1006)}"); break;
        }
    }

    public static void Arena(SceneObject panel, Random chance)
    {
        var tool = panel.Get<ArenaActorPreviewTool>()!;
        // One call in three switches the state; the others show two random actors beside a fixed
        // third one.
        if (chance.Next(3) == 0) tool.SetShowState(chance.Next(2) == 0 ? "Rank" : "Team");
        else tool.ShowArenaActors($"1,{chance.Next(1001, 1006)},0|2,{chance.Next(1001, 1006)},0|3,1002,2");
    }

    /// <summary>A finger comes down and moves; nobody says that it lifts.</summary>
    static void Touch(Transform surface, Random chance)
    {
        var listener = UIEventListener.Get(surface.Object);
        // The finger is 0 or 1, so a second touch can begin while an earlier one still counts as
        // down.
        PointerEvent finger = new() { PointerId = chance.Next(2), Position = new(chance.Next(900), 300) };
        listener.OnPointerDown(finger);
        finger.Position += new Vector2(chance.Next(-90, 90), 0);
        listener.OnDrag(finger);
    }
}
