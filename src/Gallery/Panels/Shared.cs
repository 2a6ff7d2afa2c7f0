/*
 * Walks through floating notes, questions, a reward and a guide that points at the reward's
 * button. Most steps run Lua whose callbacks store their answer in the global Answered, which
 * Heard reads back, so a wait can see both that a panel has closed and which callback ran. The
 * steps share that global and the global Tips, so their order matters.
 */
using CustomEventSystem;
using DataProperty;
using Platform.Core;
using Platform.Devices;
using Platform.Interface;

namespace Gallery.Panels;

/// <summary>What all screens share: notes that float by, a question, a reward, and a hand that points at one button.</summary>
public sealed class Shared : PanelScene
{
    const string Reward = "Panel_Reward", Question = "Panel_Ask", Guide = "Panel_Guide";

    public override string Title => "共用 · notes, questions, rewards and guidance";

    protected override void Build()
    {
        base.Build();
        Do("say something that has a row, and something that has none", () =>
        {
            // Tips stays a global, since each later Run is a chunk of its own and could not see a
            // local.
            Run("Tips = require 'Game.Tips'");
            EventManager.Dispatch(EventConst.FLOATING_TIPS, "NoScene");
            // No row has this text as its key, so it floats by as it stands.
            EventManager.Dispatch(EventConst.FLOATING_TIPS, "远处传来三声钟响");
        });
        WaitUntil("both float by", () => UGUIRoot.Inst.UIMessageNode.ChildCount == 2);
        Do("ask something", () => Run("Tips.Ask { text = '把这一笔让给云笺吗？', done = function() Answered = 'yes' end, refused = function() Answered = 'no' end }"));
        WaitUntil("the question is there", () => IsOpen(Question));
        Do("Escape", () => Hand.Tap(Key.Escape));
        WaitUntil("that is a no", () => !IsOpen(Question) && Heard == "no");
        Do("ask again", () => Run("Tips.Ask { text = 'Common.quit', done = function() Answered = 'yes' end }"));
        WaitUntil("it asks again", () => IsOpen(Question));
        // An Enter pressed before the question could be read must not count as consent; the same
        // key is accepted after TakeIn.
        Do("Enter at once", () => Hand.Tap(Key.Enter));
        TakeIn();
        Check("whoever hasn't read it agrees to nothing", () => IsOpen(Question));
        Do("Enter", () => Hand.Tap(Key.Enter));
        WaitUntil("that is a yes", () => !IsOpen(Question) && Heard == "yes");

        // The second question covers the first, so answers come in reverse: Heard is second while
        // the first is shown again, and then first. Each callback keeps its own text, because
        // every turn of a Lua loop has a fresh variable.
        Do("ask, and ask something else before the answer", () => Run(
            "for _, text in ipairs { 'first', 'second' } do Tips.Ask { text = text, done = function() Answered = text end } end"));
        WaitUntil("the newer one is there", () => IsOpen(Question) && Asked == "second" && Panel(Question)!.Transform.LocalScale.X == 1);
        TakeIn();
        Do("Enter", () => Hand.Tap(Key.Enter));
        WaitUntil("the first one is there again", () => IsOpen(Question) && Asked == "first" && Heard == "second");
        TakeIn();
        Do("Enter again", () => Hand.Tap(Key.Enter));
        WaitUntil("both are answered", () => !IsOpen(Question) && Heard == "first");

        // Four entries parted by bars make the four slots that the next wait counts.
        Do("give something", () => Run("require 'Game.Rewards'.Show('1:502:200|1:503:20|7:1004:1|9:1002:10', nil, function() Answered = 'taken' end)"));
        WaitUntil("each thing has its slot", () => IsOpen(Reward) && Things.ChildCount == 4 && Panel(Reward)!.Transform.LocalScale.X == 1);
        Do("point at the button", () =>
        {
            // The row has to be in the table before START_GUIDE goes out, because the guide takes
            // its panel and target from there.
            DataListManager.Inst.Parse(null, $"<idspace id='Guide'><row id='90001' Panel='{Reward}' Target='Confirm' Text='Common.take'/></idspace>");
            EventManager.Dispatch(EventConst.START_GUIDE, 900);
        });
        WaitUntil("a hand points there", () => IsOpen(Guide) && Panel(Guide)!.Object.Get<CanvasGroup>()!.Alpha == 1);
        // A click on a reward would otherwise open its tip; while the guide is up, only the button
        // pointed at may react.
        Do("touch beside it", () => Hand.Click(Things.Child(0)));
        Check("that does nothing", () => IsOpen(Reward) && !IsOpen("Panel_ItemTips"));
        Do("Enter goes where the hand points", () => Hand.Tap(Key.Enter));
        WaitUntil("the guidance ends with it", () => !IsOpen(Reward) && !IsOpen(Guide) && Heard == "taken");

        Do("give something again", () => Run("require 'Game.Rewards'.Show '1:502:200'"));
        WaitUntil("it is there", () => IsOpen(Reward));
        Do("point there again", () => EventManager.Dispatch(EventConst.START_GUIDE, 900));
        WaitUntil("the hand is back", () => IsOpen(Guide));
        // The target goes without the button being pressed, and the guide has to end too, or it
        // would go on blocking everything else.
        Do("the panel closes by itself", () => Close(Reward));
        WaitUntil("nobody is locked in", () => !IsOpen(Guide));
        // Tables outlive the scene.
        Do("the game's own guides are back", () => DataListManager.CustomParseXml!("Guide"));
    }

    static Transform Things => Panel(Reward)!.Transform.Find("Window/Things")!;
    static string Asked => Panel(Question)!.Transform.Find("Window/Question")!.Object.Get<Label>()!.Text;
    /// <summary>
    /// Holds the latest answer until the next callback replaces it and is null before the first.
    /// Neighbouring questions therefore use different answers, so that an old one cannot pass for a
    /// new one.
    /// </summary>
    static string? Heard => LuaManager.GetMainState()!.Get<string>("Answered");
}
