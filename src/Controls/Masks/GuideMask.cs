/// <summary>Darkens the screen around one element and lets touches through to that element only.</summary>
/// <remarks>
/// The hole doesn't follow a target that moves: set it when the target has come to rest. A target that goes leaves a full cover
/// behind, so whoever guides must notice, or the player is locked in.
/// </remarks>
public class GuideMask : Graphic, IHitFilter
{
    RectTransform? _target;
    // In the mask's own space; both zero without a hole.
    Vector2 _targetMin, _targetMax;
    bool _canRefresh = true;
    bool _isSkeleton;

    /// <param name="target">None covers everything.</param>
    public void SetTarget(RectTransform? target)
    {
        _canRefresh = true;
        _target = target;
        _RefreshView();
    }

    /// <param name="isSkeleton">Show the hole, but let no touch through it.</param>
    public void SetIsSkeleton(bool isSkeleton) => _isSkeleton = isSkeleton;

    public bool IsRaycastLocationValid(Vector2 screenPoint, Camera? eventCamera)
    {
        if (_target == null) return true;
        return _isSkeleton ? RectTransform.Contains(screenPoint, eventCamera) : !_target.Contains(screenPoint, EyeOf(_target));
    }

    protected override void OnPopulateMesh(MeshBuilder mesh)
    {
        // The layout is done by now.
        if (_canRefresh) Measure();
        if (_targetMin == default && _targetMax == default)
        {
            base.OnPopulateMesh(mesh);
            return;
        }
        mesh.Clear();
        var whole = RectTransform.Rect;
        AddCorners(mesh, whole.Min, whole.Max);
        AddCorners(mesh, _targetMin, _targetMax);
        foreach (var (a, b, c) in (ReadOnlySpan<(int, int, int)>)[(4, 0, 1), (4, 1, 5), (5, 1, 2), (5, 2, 6), (6, 2, 3), (6, 3, 7), (7, 3, 0), (7, 0, 4)])
            mesh.AddTriangle(a, b, c);
    }

    // So does the window.
    protected override void OnRectChanged()
    {
        _canRefresh = true;
        base.OnRectChanged();
    }

    void _RefreshView()
    {
        if (_canRefresh && Measure()) SetAllDirty();
    }

    bool Measure()
    {
        _canRefresh = false;
        var hole = _target == null ? default : BoundsOf(_target);
        return _SetTarget(hole.Min, hole.Max);
    }

    /// <returns>False when nothing changed.</returns>
    bool _SetTarget(Vector2 min, Vector2 max)
    {
        if (min == _targetMin && max == _targetMax) return false;
        (_targetMin, _targetMax) = (min, max);
        return true;
    }

    // The interface has two roots, each with its camera, that lie apart in the world but on one screen.
    Rect BoundsOf(RectTransform target)
    {
        Camera? own = EyeOf(Transform), other = EyeOf(target);
        if (own == other) return RectTransform.BoundsOf(target);
        Span<Vector3> corners = stackalloc Vector3[4];
        target.GetWorldCorners(corners);
        RectTransform.ScreenToLocal(ScreenPoints.FromWorld(corners[0], other), own, out var min);
        RectTransform.ScreenToLocal(ScreenPoints.FromWorld(corners[2], other), own, out var max);
        return new Rect(min, max - min);
    }

    static Camera? EyeOf(Transform at) => Canvas.Above(at).OrNull()?.EventCamera;

    // From the upper left, clockwise.
    void AddCorners(MeshBuilder mesh, Vector2 min, Vector2 max)
    {
        foreach (var corner in (ReadOnlySpan<Vector2>)[new(min.X, max.Y), max, new(max.X, min.Y), min])
            mesh.AddVertex(new(corner, 0), VertexColor, default);
    }
}
