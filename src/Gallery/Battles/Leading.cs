/*
 * Plays a battle through its screen and checks each way of casting: a digit key, a click, and
 * arrows with Enter. After that come pausing, changing the followed hero and the question before
 * leaving. The field casts counts the server's answers from the first cast on, and later steps
 * compare it with the total expected so far. Part, Lit and Disc look things up afresh at each
 * call, because charged skills come and go.
 */
using System.Collections.Generic;
using System.Linq;
using Battle;
using Platform.Core;
using Platform.Devices;
using Platform.Interface;

namespace Gallery.Battles;

/// <summary>A dungeon of the game as its player leads it: charged skills lie above the portraits, a touch or a key casts them.</summary>
public sealed class Leading : GalleryScene
{
    const int Dungeon = 9002;
    const string Screen = "Panel_Battle", Question = "Panel_Ask";

    int casts;

    public override string Title => "领战 · the battle screen";

    protected override void Build()
    {
        Do("into the dungeon", () => ZoneStart.Begin(Dungeon));
        // IsOpen guards Part, which needs the panel to exist.
        WaitUntil("five portraits", () => IsOpen(Screen) && Part("Team").ChildCount == 5, 60);
        WaitUntil("something is charged", () => Disc(1) != null, 30);
        Do("a key casts it", () =>
        {
            // Subscribed just before the first key, so that its answer can't be missed and the
            // count starts from zero.
            LocalServer.Inst.Written += (_, record) =>
            {
                if (record is Message.Gate.Protocol.GateC.MSG_ZGC_CAST_HERO_SKILL) casts++;
            };
            Hand.Tap(Key.Digit1);
        });
        WaitUntil("the server answers", () => casts == 1);
        WaitUntil("another one is charged", () => Disc(2) != null, 30);
        // Nothing in the later steps closes this before the last one, so all that follows must
        // work with the waiting panel up.
        Do("the link breaks", () => UI.Wait(120));
        WaitUntil("one sees it", () => UIManager.Inst.GetPanel(UIPanelName.PANEL_WAIT)!.Transform.Find("Shade")!.Object.ActiveSelf);
        Do("touch it all the same", () => Hand.Click(Disc(2)!));
        // An exact total: one click must bring one answer, not two.
        WaitUntil("the server answers again", () => casts == 2);
        WaitUntil("one more is charged", () => Lit.Any(), 30);
        Do("an arrow leads there", () => Hand.Tap(Key.Up));
        WaitUntil("it is chosen", () => Lit.Any(IsChosen));
        Do("Enter", () => Hand.Tap(Key.Enter));
        // The mark has to leave the sign as well, not only the answer arrive.
        WaitUntil("that one is cast", () => casts == 3 && !Lit.Any(IsChosen));
        Do("pause", () => Hand.Click(Part("Pause")));
        WaitUntil("all stand still", static () => BattleClientManager.Inst.IsBattlePause());
        Do("go on by key", () => Hand.Tap(Key.P));
        WaitUntil("they move again", () => !BattleClientManager.Inst.IsBattlePause());
        HeroActor? followed = null;
        Do("look at the next hero", () =>
        {
            // Remembered before the key is pressed, so that the next step can tell that the focus
            // has changed.
            followed = BattleManager.Inst.playerFocusActor;
            Hand.Tap(Key.Space);
        });
        WaitUntil("the camera follows him", () => BattleManager.Inst.playerFocusActor != followed);
        Do("leave?", () => Hand.Click(Part("Button_Close")));
        WaitUntil("one is asked, and the battle waits", () => IsOpen(Question) && BattleClientManager.Inst.IsBattlePause());
        Do("no", () => Hand.Tap(Key.Escape));
        WaitUntil("it goes on", () => !IsOpen(Question) && !BattleClientManager.Inst.IsBattlePause());
        Pause();
        Do("leave, and press Enter out of habit", () => Hand.Click(Part("Button_Close")));
        WaitUntil("one is asked again", () => IsOpen(Question));
        Pause(.3f);
        // Comes 0.3 seconds after the pause began, and such an early click must not count as an
        // answer.
        Do("a click meant for a sign hits the way home", () => Hand.Click(UIManager.Inst.GetPanel(Question)!.Transform.Find("Window/Button_Cancel")!));
        // Gives a wrongly accepted click half a second to close the question before the check
        // looks.
        Pause(.5f);
        Check("it waits for an answer all the same", () => IsOpen(Question));
        // Enter, like Escape above, stays in the battle.
        Do("Enter", () => Hand.Tap(Key.Enter));
        WaitUntil("the fight goes on", () => !IsOpen(Question) && !BattleClientManager.Inst.IsBattlePause());
        Do("the link is back", UI.CloseWait);
    }

    static Transform Part(string path) => UIManager.Inst.GetPanel(Screen)!.Transform.Find(path)!;

    /// <summary>All that can be cast, each hero's from below.</summary>
    static IEnumerable<Transform> Lit => LitIn(Part("Team"));

    /// <summary>
    /// Compares with the one object that the keyboard has chosen.
    /// </summary>
    static bool IsChosen(Transform sign) => sign.Object == InterfaceKeys.Chosen;

    /// <summary>The lowest one that the hero can cast, if any.</summary>
    static Transform? Disc(int hero) => LitIn(Part("Team").Child(hero - 1)).FirstOrDefault();

    /// <summary>
    /// Other pictures lie under the same parent; only those that take hits and whose names begin
    /// with "Disc" count as castable.
    /// </summary>
    static IEnumerable<Transform> LitIn(Transform part) => part.Object.AllInChildren<Image>()
        .Where(image => image.TakesHits && image.Name.StartsWith("Disc", System.StringComparison.Ordinal)).Select(image => image.Transform);
}
