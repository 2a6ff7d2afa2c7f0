namespace Figures.Clips;

/// <summary>Postures in their order, each with the seconds that it takes to reach it.</summary>
sealed class Score<T>(T first, Func<T, T, float, T> mix)
{
    readonly List<(float Time, T Pose, Ease Ease)> keys = [(0, first, Ease.Even)];

    public float Length => keys[^1].Time;

    public Score<T> To(float seconds, T pose, Ease ease = Ease.Soft)
    {
        keys.Add((Length + seconds, pose, ease));
        return this;
    }

    /// <summary>Stays, but drifts a little towards the next thing, so that nothing freezes.</summary>
    public Score<T> Hold(float seconds) => To(seconds, keys[^1].Pose, Ease.Even);

    public T At(float time)
    {
        if (time <= 0) return keys[0].Pose;
        for (var i = 1; i < keys.Count; i++)
        {
            (var from, var a, _) = keys[i - 1];
            var (to, b, ease) = keys[i];
            if (time < to) return mix(a, b, ease.Of((time - from) / (to - from)));
        }
        return keys[^1].Pose;
    }
}
