/*
 * Gives each moved object a place, the index it has in the transforms and in all three pose
 * arrays. For a frame, Begin sets the pose to rest, Apply lays a clip's samples over it and Write
 * puts the result into the transforms. For a fade, Keep stores one pose and Mix blends it into the
 * next. Clips must be bound before Begin, because a new place has an empty pose until the rest is
 * copied there.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Platform.Core;

namespace Platform.Animation;

/// <summary>The objects that clips move, how they stand at rest, and the poses being mixed for them.</summary>
sealed class Rig(Transform root)
{
    struct Bone
    {
        public Vector4 Position, Rotation, Scale;
    }

    readonly Dictionary<string, int> places = [];
    readonly List<Transform> transforms = [];
    readonly Dictionary<AnimClip, BoundClip> bound = [];
    Bone[] rest = [], pose = [], from = [];
    /// <summary>
    /// Places in use; the arrays may be longer.
    /// </summary>
    int count;

    public BoundClip Bind(AnimClip clip)
    {
        if (bound.TryGetValue(clip, out var b) && b.Fits(clip)) return b;
        return bound[clip] = new BoundClip(clip, this, root);
    }

    /// <summary>-1 when there is no such object.</summary>
    public int Place(string path)
    {
        if (places.TryGetValue(path, out var place)) return place;
        var t = path.Length == 0 ? root : root.Find(path);
        // A miss is remembered as well, so the path isn't searched again.
        if (t is null) return places[path] = -1;
        if (count == rest.Length)
        {
            var size = Math.Max(8, count * 2);
            Array.Resize(ref rest, size);
            Array.Resize(ref pose, size);
            Array.Resize(ref from, size);
        }
        transforms.Add(t);
        // How the object stands when its path is first looked up counts as its rest from then on.
        rest[count] = Read(t);
        return places[path] = count++;
    }

    /// <summary>Everything at rest, for the clip that comes next.</summary>
    public void Begin() => Array.Copy(rest, pose, count);

    public void Apply(BoundClip clip, float time)
    {
        var tracks = clip.Clip.Bones;
        for (var i = 0; i < tracks.Count; i++)
        {
            var place = clip.Places[i];
            // The clip moves an object that the root lacks.
            if (place < 0) continue;
            var value = tracks[i].Sample(time, ref clip.Hints[i]);
            switch (tracks[i].Kind)
            {
                case TrackKind.Position: pose[place].Position = value; break;
                case TrackKind.Rotation: pose[place].Rotation = value; break;
                default: pose[place].Scale = value; break;
            }
        }
    }

    /// <summary>The pose becomes the one that is faded from.</summary>
    public void Keep() => Array.Copy(pose, from, count);

    /// <summary>Takes the kept pose as the present one.</summary>
    public void Restore() => Array.Copy(from, pose, count);

    /// <summary>
    /// 0 gives the kept pose, 1 the present one: a position of 0 kept and 4 now gives 1 at 0.25.
    /// The result replaces the present pose, so a second call would blend again.
    /// </summary>
    public void Mix(float share)
    {
        for (var i = 0; i < count; i++)
        {
            ref var a = ref from[i];
            ref var b = ref pose[i];
            b.Position = Vector4.Lerp(a.Position, b.Position, share);
            b.Rotation = Blend.Turn(a.Rotation, b.Rotation, share);
            b.Scale = Vector4.Lerp(a.Scale, b.Scale, share);
        }
    }

    public void Write()
    {
        for (var i = 0; i < count; i++)
        {
            var t = transforms[i];
            // A destroyed object keeps its place, since bound clips refer to the others by index.
            if (t.IsDestroyed) continue;
            ref var b = ref pose[i];
            t.LocalPosition = new(b.Position.X, b.Position.Y, b.Position.Z);
            t.LocalRotation = new(b.Rotation.X, b.Rotation.Y, b.Rotation.Z, b.Rotation.W);
            t.LocalScale = new(b.Scale.X, b.Scale.Y, b.Scale.Z);
        }
    }

    /// <summary>
    /// The unused fourth number is 0, so that all three parts have the form of a track's samples.
    /// </summary>
    static Bone Read(Transform t)
    {
        var q = t.LocalRotation;
        return new() { Position = new(t.LocalPosition, 0), Rotation = new(q.X, q.Y, q.Z, q.W), Scale = new(t.LocalScale, 0) };
    }
}
