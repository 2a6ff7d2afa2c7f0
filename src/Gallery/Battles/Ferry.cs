/*
 * Plays through a guided battle by simulated keys and clicks and checks that the battle halts and
 * resumes around each lesson. Build lists the steps in order; Listen covers a spoken passage,
 * Strike a lesson answered by a click. Strike is made of Await and GoOn, which Build also uses
 * singly around the lesson answered by keys. Every step builds on the state that the one before it
 * left behind.
 */
using Battle;
using Platform.Core;
using Platform.Devices;
using Platform.Interface;

namespace Gallery.Battles;

/// <summary>The first dungeon: somebody is led by the hand until the dragon has spoken.</summary>
public sealed class Ferry : GalleryScene
{
    const int Dungeon = 9101;
    const string Screen = "Panel_Battle", Words = "Panel_BattleDialog", Guidance = "Panel_Guide", Outcome = "Panel_BattleResult";

    public override string Title => "忘渡 · the guided fight";

    protected override void Build()
    {
        Do("into the dungeon", () => ZoneStart.Begin(Dungeon));
        WaitUntil("the battle is there", () => IsOpen(Screen), 60);
        // Puts the story at its first task, before the first words are awaited.
        Do("be at the beginning of the story", () => Run("require 'Game.Tasks'.now = { Id = 1, CurNum = 0, ParamNum = 1 }"));
        Listen("the scribe asks for help", 60);
        Strike("a hand points at a charged skill");
        Listen("she walks to the stone", 60);
        Await("several skills are charged");
        // Written in one step and read in the next, so it lives outside both.
        var first = 0f;
        Do("arrows lead to another one", () =>
        {
            // Has to be read before the taps, or there would be nothing to compare the new place
            // with.
            first = Pointer.Find("Key")!.LocalPosition.X;
            Hand.Tap(Key.Left);
            Hand.Tap(Key.Left);
        });
        // A check and not a wait: the finger must already stand further left, without time to
        // glide there.
        Check("the finger follows at once", () => Pointer.Find("Key")!.LocalPosition.X < first);
        Do("Enter", () => Hand.Tap(Key.Enter));
        GoOn();
        Strike("the boar wakes a soul");
        Do("fight on alone", () => Hand.Click(Part("Auto")));
        WaitUntil("the name shines", () => Objects.Find("Ferry/Name/Written") != null, 90);
        Listen("the dragon has a look", 30);
        WaitUntil("that was a victory", () => IsOpen(Outcome), 20);
    }

    void Listen(string what, float seconds)
    {
        // An open panel isn't enough; its Note must show as well before Enter is pressed.
        WaitUntil(what, () => IsOpen(Words) && UIManager.Inst.GetPanel(Words)!.Transform.Find("Note")!.Object.ActiveInHierarchy, seconds);
        Check("the battle waits", () => BattleClientManager.Inst.IsBattlePause());
        Do("go on", () => Hand.Tap(Key.Enter));
        WaitUntil("the words are gone", () => !IsOpen(Words));
    }

    void Strike(string what)
    {
        Await(what);
        // The hand's finger rests on the middle of it.
        Do("touch it", () => Hand.Click(Pointer.Find("Key")!));
        GoOn();
    }

    void Await(string what)
    {
        // IsOpen comes first because Pointer needs the panel. Full alpha and a visible hand mean
        // that the guide has finished appearing.
        WaitUntil(what, () => IsOpen(Guidance) && Pointer.Object.Get<CanvasGroup>()!.Alpha == 1 && Pointer.Find("Hand")!.Object.ActiveInHierarchy, 60);
        Check("the battle waits", () => BattleClientManager.Inst.IsBattlePause());
    }

    /// <summary>
    /// Both are needed: the guide closed and the battle no longer paused.
    /// </summary>
    void GoOn() => WaitUntil("the battle goes on", () => !IsOpen(Guidance) && !BattleClientManager.Inst.IsBattlePause());

    static Transform Pointer => UIManager.Inst.GetPanel(Guidance)!.Transform;
    static Transform Part(string path) => UIManager.Inst.GetPanel(Screen)!.Transform.Find(path)!;
}
