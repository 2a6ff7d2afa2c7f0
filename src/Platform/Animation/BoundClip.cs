/*
 * Resolves a clip's paths once, so that playing it needs no search: bone tracks become places in
 * the rig, value tracks become setters. Rig.Bind makes and keeps it, Rig.Apply uses its places and
 * hints to fill the pose, and SetValues writes the other numbers straight into the components.
 */
using Platform.Core;
using Platform.Devices;

namespace Platform.Animation;

/// <summary>A clip and the parts of one object that it moves.</summary>
sealed class BoundClip
{
    readonly MemberSetter?[] setters;

    public BoundClip(AnimClip clip, Rig rig, Transform root)
    {
        Clip = clip;
        Places = new int[clip.Bones.Count];
        Hints = new int[clip.Bones.Count];
        for (var i = 0; i < Places.Length; i++) Places[i] = rig.Place(clip.Bones[i].Path);
        setters = new MemberSetter?[clip.Values.Count];
        for (var i = 0; i < setters.Length; i++)
        {
            var track = clip.Values[i];
            var target = track.Path.Length == 0 ? root : root.Find(track.Path);
            if (target is not null) setters[i] = MemberSetter.For(target.Object, track.Member);
            if (setters[i] is null) EngineLog.Warning($"{root.Object.Path}: clip {clip.Name} finds no {track.Path}:{track.Member}");
        }
    }

    public AnimClip Clip { get; }
    public int[] Places { get; }
    public int[] Hints { get; }

    /// <summary>
    /// Compares only the number of tracks; when tracks were added since, Rig.Bind makes a new one.
    /// </summary>
    public bool Fits(AnimClip clip) => Places.Length == clip.Bones.Count && setters.Length == clip.Values.Count;

    public void SetValues(float time)
    {
        for (var i = 0; i < setters.Length; i++) setters[i]?.Set(Clip.Values[i].Curve.Evaluate(time));
    }
}
