using System.Collections.Generic;
using Platform.Maths;

namespace Portraits;

/// <summary>One picture of the hero who runs for buried things, cut out of its background. He looks to the left.</summary>
/// <param name="Lift">How high above the ground the clip has carried him.</param>
sealed record DiggerPose(string Name, string Clip, float Moment, float Lift = 0)
{
    public static IEnumerable<DiggerPose> All
    {
        get
        {
            for (var i = 0; i < 4; i++) yield return new($"Idle{i + 1}", "std", i / 4f);
            for (var i = 0; i < 8; i++) yield return new($"Run{i + 1}", "run", i / 8f);
            yield return new("Jump1", "run", 0.2f);
            yield return new("Jump2", "born", 0, 2.4f);
            yield return new("Down1", "born", 0.12f, 1.9f);
            yield return new("Hit1", "injured", 0.08f);
            yield return new("Hit2", "injured", 0.13f);
            for (var i = 0; i < 5; i++) yield return new($"Dead{i + 1}", "injured", 0.16f + i * 0.12f);
        }
    }

    public Shot Before(Color background) => new("Archer", Clip, 65, 0.95f + Lift, 21.8f, background) { Moment = Moment, Settling = 3, Distance = 6.5f };
    /// <summary>The background alone.</summary>
    public static Shot Nobody(Color background) => new DiggerPose("", "", 0).Before(background) with { Hero = "" };
}
