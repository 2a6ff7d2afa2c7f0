/*
 * Opens the formation scene with a team of three and handles it as a player would. Every access
 * goes through Grounds, the controller that the scene brings, so the steps use it only after the
 * loading steps of the base class. Pull and Arrangement work in pairs: one drags a hero between
 * two tiles, the other compares the controller's text with the expected places.
 */
using System.Linq;
using System.Numerics;
using CustomEventSystem;
using Formation;
using Platform.Core;

namespace Gallery.Stages;

/// <summary>A team is lined up: heroes are dragged, swapped and tapped away.</summary>
public sealed class FormationStage : BuiltStage
{
    /// <summary>
    /// Tile, hero and a third number for each entry; tiles 2 and 4 stay free.
    /// </summary>
    const string Team = "0,1001,0|1,1002,0|3,1004,0";

    /// <summary>
    /// Id of the hero last reported as sent away.
    /// </summary>
    int gone;

    public override string Title => "布阵 · a team is lined up";
    protected override string Scene => "Scene_Formation";

    static FormationController Grounds => FormationController.Inst;

    protected override void Build()
    {
        base.Build();
        EventManager.AddListener(EventConst.UI_CANCLE_FORMATION_HERO, id => gone = (int)id!);
        Check("it is closed", () => !Grounds.Object.ActiveSelf);
        Do("open it", () =>
        {
            Grounds.InitLineupHero(Team);
            Grounds.OpenFormationScene();
        });
        AddButtons();
        AddSteps();
    }

    /// <summary>
    /// Projects a point above a tile onto the screen. A height of 1 aims at the hero standing
    /// there, a small one at the tile itself.
    /// </summary>
    static Vector2 Pixel(int tile, float height)
    {
        var at = Grounds.curCamera!.WorldToScreen(Grounds.positionGrid[tile].Transform.Position + new Vector3(0, height, 0));
        return new(at.X, at.Y);
    }

    static void Take()
    {
        // First hero not yet on a tile, or 0 when all five stand. With Team it is 1003, and 1005
        // on the next call.
        var missing = Heroes.Except(Grounds.positionGrid.Where(static grid => !grid.IsEmpty()).Select(static grid => grid.CurHero!.CurActor!.GetHeroId())).FirstOrDefault();
        FormationPosType[] rows = [FormationPosType.FRONT_ROW, FormationPosType.MIDDLE_ROW, FormationPosType.BACK_ROW];
        // Asks the front row first, then the middle and the back; a negative index means no free
        // tile there. The default has to be -1, since 0 is a real tile.
        var free = rows.Select(Grounds.GetGridByFormationPosType).FirstOrDefault(static index => index >= 0, -1);
        if (missing > 0 && free >= 0) Grounds.CreateHero(free, missing, 0);
    }

    void AddButtons()
    {
        Button("添一人", Take);
        Button("重来", static () => Grounds.InitLineupHero(Team));
        Button("清空", static () => Grounds.InitLineupHero(""));
        Button("提示", static () => Grounds.SetGridLightByIndex("2|4"));
        Button("熄灭", static () => Grounds.SetGridUnLightByIndex("2|4"));
    }

    void AddSteps()
    {
        Pull("drag one to a free place", 0, 2);
        Arrangement("1,1002|2,1001|3,1004");
        Pull("drag one over another", 1, 2);
        Arrangement("1,1001|2,1002|3,1004");
        // Heroes change places while the drag passes them, not only at its end. 1001 leaves tile 1
        // and swaps with 1002 on tile 2, then with 1004 on tile 3, which gives the text below. A
        // single swap at the end would leave 1002 on tile 2.
        Pull("drag one over two others", 1, 3);
        Arrangement("1,1002|2,1004|3,1001");
        // Dropped outside the tiles, the hero goes back, so the arrangement stays as it was.
        Do("drop one beside the places", () => Hand.Pull(Pixel(2, 1), new(640, 20), 12));
        Arrangement("1,1002|2,1004|3,1001");
        // A tap must be quicker than some pictures are painted.
        Do("hold the clock", static () => Time.Scale = .1f);
        Do("tap one", () => Hand.Click(Pixel(1, 1)));
        Do("let it run", static () => Time.Scale = 1);
        Arrangement("2,1004|3,1001");
        Check("the screen hears of it", () => gone == 1002);
        Press("提示");
        Press("熄灭");
        // The team must be back as in Team, which shows that the click reached the button and not
        // the hero behind it.
        Do("press a button in front of a hero", () => Hand.Click(Stage.Transform.Find("重来")!));
        Arrangement("0,1001|1,1002|3,1004");
        Press("清空");
        Arrangement("");
        Press("重来");
        Press("添一人");
        Press("添一人");
        Check("all places are taken", static () => Grounds.GetLineUpHeroCount() == 5);
    }

    /// <summary>
    /// The pixels are worked out when the step runs, as camera and tiles are not there while the
    /// page is built.
    /// </summary>
    void Pull(string name, int from, int to) => Do(name, () => Hand.Pull(Pixel(from, 1), Pixel(to, .1f), 12));
    /// <summary>
    /// The controller's text gives only tile and hero, in order of tiles, without the third number
    /// that Team has.
    /// </summary>
    void Arrangement(string text) => Check($"they stand as in '{text}'", () => Grounds.GetFormationHeroStr() == text);
}
