/*
 * Runs the digging game inside a window and steers it by events alone: Begin, Pause and Revive
 * dispatch them, while listeners keep hp, boxes and ends up to date for the steps to wait on.
 * BuildPage copies the game, adds the buttons and has a Digger look at each frame while
 * isLedByHand is false. The steps lose a run, revive and reach the chest, then try the hard mode
 * with a jump, a pause and giving up, and at last fall twice without jumping.
 */
using System.Linq;
using System.Numerics;
using CustomEventSystem;
using Gallery.Basics;
using Message.Gate.Protocol.GateC;
using Platform.Core;
using Platform.Devices;
using Platform.Files;
using Platform.Interface;

namespace Gallery.Stages;

/// <summary>Runs over buried things: one thumb or the space bar is enough. Won, lost, revived, given up.</summary>
public sealed class Digging : Skins.SheetScene
{
    SceneObject game = null!;
    Label state = null!;
    /// <summary>
    /// While true, the digger does nothing and only presses, keys and the steps can make the runner
    /// jump.
    /// </summary>
    bool isLedByHand = true;
    /// <summary>
    /// boxes and ends are not reset between runs, so the final wait for ends == 2 counts over the
    /// whole visit.
    /// </summary>
    int hp, boxes, ends;

    public override string Title => "掘宝 · the digging game";

    protected override void Build()
    {
        base.Build();
        ReadTables();
        Launcher.InitAudioMiddleware();
        SettingConfig.InitConfig();
        // Rewards, mode and listeners are ready before BuildPage, which switches the game on
        // through Again.
        ShovelGameManager.Inst().SetShovelGameRewards(new MSG_ZGC_SHOVEL_GAME_START { RewardIdList = { 1, 2, 3, 4, 1, 3 }, PassRewardId = 2 });
        PLAYER.IsHighShovel = false;
        EventManager.AddListener(EventConst.SHOVELGAME_REFRESH_BLOOD, OnBlood);
        EventManager.AddListener(EventConst.SHOVELGAME_OPENBOX, _ => boxes++);
        EventManager.AddListener(EventConst.SHOVELGAME_GAMEOVER, _ => ends++);
        BuildPage();

        Do("run without a jump", Begin);
        WaitUntil("he falls", () => hp == 0, 25);
        Do("help him up", Revive);
        Do("look ahead and jump in time", () => isLedByHand = false);
        WaitUntil("he comes to the chest", () => boxes == 1, 30);
        Do("try the hard one", () => Again(true));
        Do("run", Begin);
        Do("jump with the space bar", () => Hand.Tap(Key.Space));
        WaitUntil("he is in the air", () => Runner.LocalPosition.Y > -100);
        Do("pause", () => Pause(true));
        // Shared by the next steps: one stores the place, an empty one lets time pass, and the
        // check wants exactly the same place, since a paused runner must not move at all.
        var high = Vector3.Zero;
        Do("look where he is", () => high = Runner.LocalPosition);
        Do("wait a moment", () => { });
        Check("he is still there", () => Runner.LocalPosition == high);
        Do("give up", () => EventManager.Dispatch(EventConst.SHOVELGAME_GAMEOVER_IMMEDIATELY));
        Do("once more, and never jump", () =>
        {
            isLedByHand = true;
            Again(true);
            Begin();
        });
        WaitUntil("he falls again", () => hp == 0, 25);
        Do("help him up again", Revive);
        WaitUntil("that was his last chance", () => ends == 2 && hp == 0, 25);
        Do("leave him in peace", () => isLedByHand = false);
    }

    Transform Runner => game.Transform.Find("Runner")!;

    void BuildPage()
    {
        var sheet = Put("Control/Window", Root, 168, 60, 1584, 960);
        Write(sheet, "Title", "掘宝");
        var press = Place(sheet, "Press", 40, 126, 1504, 640).Object;
        // Catches presses over the whole playing field without painting anything.
        press.Add<NoDrawingRayCast>();
        // Its places count from its middle.
        game = Objects.Copy(Resources.Load<SceneObject>("UI/Widget/ShovelGame/Game")!, press.Transform);
        // A click would come late.
        UIEventListener.Get(press).onDown = _ => EventManager.Dispatch(EventConst.SHOVELGAME_JUMP);
        state = Text(sheet, "", 60, 800, 300, 60, 36);
        (string Name, System.Action Act)[] acts =
        [
            ("开始", Begin), ("停", () => Pause(true)), ("继续", () => Pause(false)), ("扶起", Revive),
            ("放弃", () => EventManager.Dispatch(EventConst.SHOVELGAME_GAMEOVER_IMMEDIATELY)), ("再来", () => Again(false)), ("难", () => Again(true)),
        ];
        foreach (var (i, (name, act)) in acts.Index())
        {
            var button = Put("Control/Button", sheet, 360 + i * 168, 800, 156);
            Write(button, "Text", name);
            button.Get<Button>()!.OnClick.Add(act);
        }
        // One digger serves all runs, because Again switches this same copy off and on and its
        // Runner stays the same object.
        Digger digger = new(game);
        sheet.Add<EachFrame>().Show = () =>
        {
            if (!isLedByHand) digger.Look();
        };
        Again(false);
    }

    void Again(bool isHard)
    {
        // The mode changes while the game is off, so whatever starts with the game already finds
        // the new value. Reading the life afterwards replaces the 0 that a lost run may have left
        // in hp and in the text.
        game.SetActive(false);
        PLAYER.IsHighShovel = isHard;
        game.SetActive(true);
        OnBlood(Runner.Object.Get<SGPlayerController>()!.GetCurHp());
    }

    void OnBlood(object? left)
    {
        // The value comes boxed from the event or from GetCurHp and must be an int, or the cast
        // throws.
        hp = (int)left!;
        state.Text = string.Concat(Enumerable.Repeat("气 ", hp));
        // A fallen runner stops the game until Revive or a button lets it go on.
        if (hp == 0) Pause(true);
    }

    static void Begin() => EventManager.Dispatch(EventConst.SHOVELGAME_BEGIN, false);
    static void Pause(bool isPaused) => EventManager.Dispatch(EventConst.SHOVELGAME_STOP, isPaused);

    void Revive()
    {
        // The order matters: read before the revival, the life would still be 0 and OnBlood would
        // pause the game again. The pause is lifted last.
        EventManager.Dispatch(EventConst.SHOVELGAME_REVIVE);
        OnBlood(Runner.Object.Get<SGPlayerController>()!.GetCurHp());
        Pause(false);
    }
}
