/*
 * Starts a dungeon, dismisses the first words and then follows one camera animation from start to
 * end. While it plays, the battle must be paused and the scenery object not to be found;
 * afterwards both must be undone. The two checks only make sense during the animation, so they
 * stand between the waits for its start and its end.
 */
using Battle;
using Platform.Core;
using Platform.Devices;

namespace Gallery.Battles;

/// <summary>A guide's camera goes round the beast that has come, while the battle waits.</summary>
public sealed class GuideShot : GalleryScene
{
    const int Dungeon = 9003;
    const string Words = "Panel_BattleDialog", Scenery = "MistRight";

    public override string Title => "引镜 · the shot of a guided battle";

    protected override void Build()
    {
        Do("into the dungeon", static () => ZoneStart.Begin(Dungeon));
        WaitUntil("somebody speaks", static () => IsOpen(Words), 60);
        Do("go on", () => Hand.Tap(Key.Enter));
        WaitUntil("the camera leaves its place", IsPlaying, 90);
        Check("the battle waits", static () => BattleClientManager.Inst.IsBattlePause());
        Check("the mist has made way", static () => Objects.Find(Scenery) == null);
        WaitUntil("it comes back", static () => !IsPlaying(), 10);
        // Waits for both together, since neither has to be restored in the very frame in which the
        // animation ends.
        WaitUntil("the battle goes on", static () => !BattleClientManager.Inst.IsBattlePause() && Objects.Find(Scenery) != null);
    }

    static bool IsPlaying() => CameraController.Inst.BattleCamera.IsPlayingCameraAnim();
}
