using Platform.Core;
using Platform.Devices;

namespace Looks;

/// <summary>Begins plainly and paints richer while there is time for it; plainer when pictures come too slowly, as without a graphics card.</summary>
public sealed class SteadyHand : Script
{
    // Pictures that a second has room for. With a graphics card the next richer finish takes at most two and a half times as long, so the two never take turns.
    const float Slow = 20, Quick = 50;
    // The middle level is there for speed: its smooth edges must not cost a picture that the game would show.
    const float Spare = 2.5f;
    /// <summary>Seconds of each look at the clock: on the way up from the start, and later.</summary>
    const float FirstLook = .5f, Look = 2;
    /// <summary>Pictures until figures have changed their shapes, too.</summary>
    const int Following = 9;
    /// <summary>So often a scene may turn out too slow at once for the next finish. Then it stays plain: taking turns would be worse.</summary>
    const int Tries = 2;

    // What the last scene came to is a good beginning for the next one.
    static Finish reached;

    InkCamera ink = null!;
    float since, spent, look = FirstLook;
    int pictures, full, failed;
    bool hasRisen;

    static SteadyHand() => FrameLoop.Resetting += static () => reached = Finish.Plain;

    /// <summary>For a picture that is kept. Ask after each frame.</summary>
    /// <returns>True when the last one was painted in full.</returns>
    public bool PaintsInFull()
    {
        // It came with this very frame.
        if (!ink) return false;
        if (ink.Finish >= InkCamera.Richest && full == 0) return true;
        ink.Finish = InkCamera.Richest;
        Begin();
        return ++full > Following;
    }

    protected override void OnStart()
    {
        ink = Object.Get<InkCamera>()!;
        ink.Finish = reached;
        Begin();
    }

    protected override void OnUpdate()
    {
        // The first pictures wait for shaders and files; those that nobody sees, and those of a screen before the place, say nothing.
        if (Time.FrameCount < 5 || !App.IsDrawn || InkCamera.IsPlaceHidden) Begin();
        pictures++;
        // Where pictures wait for their turn, the time between them says nothing.
        spent += Screen.Window.PictureTime is > 0 and var took ? took : Time.UnscaledDelta;
        if (Time.RealNow - since < look) return;
        var rate = pictures / spent;
        if (ink.Finish < InkCamera.Richest && failed < Tries && rate > Quick * Care(ink.Finish + 1))
        {
            ink.Finish++;
            hasRisen = true;
        }
        else
        {
            if (ink.Finish > Finish.Plain && rate < Slow * Care(ink.Finish))
            {
                ink.Finish--;
                if (hasRisen) failed++;
            }
            hasRisen = false;
            look = Look;
        }
        reached = ink.Finish;
        Begin();
    }

    static float Care(Finish finish) => finish == Finish.Fine && App.QualityLevel == InkCamera.MiddleLevel ? Spare : 1;

    void Begin() => (since, spent, pictures) = (Time.RealNow, 0, 0);
}
