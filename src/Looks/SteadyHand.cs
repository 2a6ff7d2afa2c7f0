using Platform.Core;

namespace Looks;

/// <summary>Paints plainer when pictures come too slowly, as without a graphics card, and richer when there is time again.</summary>
public sealed class SteadyHand : Script
{
    // Pictures a second. The next richer finish takes at most two and a half times as long, so the two never take turns.
    const float Slow = 15, Quick = 50;
    /// <summary>Seconds of each look at the clock.</summary>
    const float Look = 2;
    /// <summary>Pictures until figures have changed their shapes, too.</summary>
    const int Following = 9;

    InkCamera ink = null!;
    float since;
    int pictures, full;

    /// <summary>For a picture that is kept. Ask after each frame.</summary>
    /// <returns>True when the last one was painted in full.</returns>
    public bool PaintsInFull()
    {
        if (ink.Finish == Finish.Fine && full == 0) return true;
        ink.Finish = Finish.Fine;
        Begin();
        return ++full > Following;
    }

    protected override void OnStart()
    {
        ink = Object.Get<InkCamera>()!;
        Begin();
    }

    // Nothing is painted meanwhile.
    protected override void OnAppPause(bool paused) => Begin();

    protected override void OnUpdate()
    {
        // The first pictures wait for shaders and files.
        if (Time.FrameCount < 5) Begin();
        pictures++;
        var passed = Time.RealNow - since;
        if (passed < Look) return;
        var rate = pictures / passed;
        if (rate < Slow && ink.Finish > Finish.Plain) ink.Finish--;
        else if (rate > Quick && ink.Finish < Finish.Fine) ink.Finish++;
        Begin();
    }

    void Begin() => (since, pictures) = (Time.RealNow, 0);
}
