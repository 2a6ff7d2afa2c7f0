using Figures.Bones;

namespace Figures.Clips;

/// <summary>Plays a clip from the start and notes every picture, with all that hangs swinging after it.</summary>
static class Recorder
{
    // Loops run a few rounds first, until cloth and hair repeat themselves too.
    const int Rounds = 3;

    /// <param name="follow">Moves what is neither limb nor strand: seconds and angle of the wind are handed in.</param>
    public static Take Record<T>(Clip<T> clip, IEnumerable<Strand> strands, Func<T, Stance> stand, Func<Stance, T, Capsule[]> body, Action<Stance, T, float, float>? follow = null)
    {
        var count = (int)MathF.Round(clip.Length * clip.Rate);
        float step = clip.Length / count, waves = MathF.Max(1, MathF.Round(clip.Length * .65f)) * Circle / count;
        Swing[] swings = [.. strands.Select(s => new Swing(s))];
        var frames = new List<Stance>();
        for (var i = clip.Loop ? -count * Rounds : -clip.Rate; i <= count; i++)
        {
            var pose = clip.At(clip.Loop ? (i + count * Rounds) % count * step : Math.Max(0, i * step));
            var stance = stand(pose);
            var solid = body(stance, pose);
            foreach (var swing in swings) swing.Step(stance, step, i * waves, solid);
            follow?.Invoke(stance, pose, step, i * waves);
            if (i >= 0) frames.Add(stance);
        }
        if (clip.Loop) frames[^1] = frames[0];
        return new(clip.Name, clip.Length, clip.Loop, frames);
    }
}
