/// <summary>Turns the figure of a stage while a finger draws over a part of the interface.</summary>
/// <param name="degrees">For each pixel.</param>
sealed class DragTurn(Func<ActorPreview?> figure, Func<float> degrees)
{
    Vector3 targetAngles;
    Vector2 touchPosition;
    int curPointerId = -99999;
    bool isInTouch;

    Transform? Root => figure().OrNull()?.GetModelRoot().OrNull()?.Transform;

    /// <summary>Takes the drags of that part; whoever took them before gets none.</summary>
    public void Listen(Transform? surface)
    {
        if (surface == null) return;
        var listener = UIEventListener.Get(surface.Object);
        listener.onDownWithData = Begin;
        listener.onDragWithData = Drag;
        listener.onUpWithData = (_, e) =>
        {
            if (e.PointerId == curPointerId) End();
        };
    }

    /// <summary>A new figure: it keeps the way it looks.</summary>
    public void Take()
    {
        var root = Root;
        if (root != null) targetAngles = root.EulerAngles;
    }

    /// <summary>Every frame.</summary>
    public void Turn()
    {
        var root = isInTouch ? Root : null;
        if (root != null) root.EulerAngles = targetAngles;
    }

    /// <summary>Also when the stage closes: nobody tells it of a finger that lifts later.</summary>
    public void End() => isInTouch = false;

    void Begin(SceneObject surface, PointerEvent e)
    {
        if (isInTouch) return;
        (isInTouch, curPointerId, touchPosition) = (true, e.PointerId, e.Position);
        // Since the last drag a soul may have taken the hero's place.
        var root = Root;
        if (root != null) targetAngles.Y = root.EulerAngles.Y;
    }

    void Drag(SceneObject surface, PointerEvent e)
    {
        if (!isInTouch || e.PointerId != curPointerId) return;
        targetAngles.Y -= degrees() * (e.Position.X - touchPosition.X);
        touchPosition = e.Position;
    }
}
