using System;
using System.Threading;
using Platform.Core;
using Platform.Devices;

namespace Gallery;

/// <summary>Leads one scene through its steps. Call Advance after each frame.</summary>
public sealed class GalleryRun : IDisposable
{
    readonly GalleryScene scene;
    readonly Hand hand;
    int next;
    bool begun;
    float since;

    /// <summary>Ends everything that ran before, and builds the scene.</summary>
    public GalleryRun(GalleryScene scene)
    {
        this.scene = scene;
        FrameLoop.Reset();
        Setup.Prepare();
        Screen.Window = hand = new Hand(Screen.Window);
        StoredSettings.IsKept = false;
        // Battles are led by the scene's hand, whatever the player has chosen for his own.
        SettingConfig.AutoBattleOn = false;
        scene.Begin(hand);
    }

    public GalleryScene Scene => scene;
    /// <summary>Seconds of rest before each step, for the eye.</summary>
    public float Rest { get; init; }
    public bool IsOver => next >= scene.Steps.Count || Failure is not null;
    /// <summary>Which step failed.</summary>
    public string? Failure { get; private set; }
    public string Step => next < scene.Steps.Count ? scene.Steps[next].Name : "";

    public void Advance()
    {
        if (IsOver || hand.IsBusy) return;
        if (!begun && Time.RealNow - since < Rest) return;
        var step = scene.Steps[next];
        if (!begun)
        {
            (begun, since) = (true, Time.RealNow);
            step.Act?.Invoke();
            // What it did shows after the next frame.
            if (step.Act is not null) return;
        }
        if (step.Holds is not { } holds || holds()) (next, begun, since) = (next + 1, false, Time.RealNow);
        // Without a window a second of frames is over in a moment.
        else if (step.IsOutside && Time.RealNow - since < step.Seconds) Thread.Sleep(1);
        else if (Time.RealNow - since >= step.Seconds) Failure = $"{scene.Name}: {step.Name}";
    }

    /// <summary>Leaves the scene to the player when he asks for it.</summary>
    /// <returns>True when that ended steps; he may ask again, to leave.</returns>
    public bool StopsSteps()
    {
        if (IsOver || !hand.IsToldToStop) return false;
        next = scene.Steps.Count;
        hand.Rest();
        return true;
    }

    public void Dispose() => (Screen.Window, StoredSettings.IsKept) = (hand.Window, true);
}
