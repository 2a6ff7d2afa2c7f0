/*
 * Walks a transform's live children without copying them, and allows the current child to leave
 * during the walk.
 */
using System.Collections;
using System.Collections.Generic;

namespace Platform.Core;

public struct ChildWalk(Transform parent) : IEnumerator<Transform>
{
    int next;

    public Transform Current { get; private set; } = null!;
    readonly object IEnumerator.Current => Current;

    /// <summary>
    /// With A, B, C and B current, next is 2; if B leaves, next falls to 1 and C follows.
    /// </summary>
    public bool MoveNext()
    {
        var children = parent.Children;
        // The last one left its place: the rest has moved up by one.
        if (next > 0 && (next > children.Count || !ReferenceEquals(children[next - 1], Current)) && !children.Contains(Current)) next--;
        if (next >= children.Count) return false;
        Current = children[next++];
        return true;
    }

    public void Reset() => next = 0;
    public readonly void Dispose() { }
}
