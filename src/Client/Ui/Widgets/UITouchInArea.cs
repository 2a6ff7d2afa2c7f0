/// <summary>Reports the first finger, or the left mouse button, inside its rectangle, in the rectangle's own space.</summary>
public class UITouchInArea : Script
{
    // Pixels: a finger that moves less rests.
    const float Tremble = 2;

    public Action<Vector2>? OnTouchBegin;
    public Action<Vector2>? OnTouchMove;
    /// <summary>Also outside the rectangle.</summary>
    public Action<Vector2>? OnTouchEnd;

    /// <summary>As last seen: a resting finger keeps it.</summary>
    TouchType touchType;
    Vector2 lastPos;
    RectTransform limitAreaRectTr = null!;
    // On the screen.
    Vector2 areaMinPosition, areaMaxPosition;
    SeenScreen screen;

    /// <summary>After the rectangle moved or changed its size; a change of the window it notices itself.</summary>
    public void UpdateTouchArea()
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        GetSpaceCorners(limitAreaRectTr, Canvas.Above(Transform), corners, null);
        areaMinPosition = new Vector2(corners[0].X, corners[0].Y);
        areaMaxPosition = new Vector2(corners[2].X, corners[2].Y);
    }

    /// <summary>In pixels of the screen.</summary>
    public bool CheckTouchInArea(float x, float y) =>
        x >= areaMinPosition.X && x <= areaMaxPosition.X && y >= areaMinPosition.Y && y <= areaMaxPosition.Y;

    public Vector2 ScreenPosToRectPos(float x, float y)
    {
        limitAreaRectTr.ScreenToLocal(new Vector2(x, y), Canvas.Above(Transform).OrNull()?.EventCamera, out var local);
        return local;
    }

    public Vector2 GetTouchPosition(int touchIndex) =>
        !Device.IsMobile ? Screen.Input.Mouse : touchIndex < Touches.Count ? Touches.All[touchIndex].Position : default;

    /// <summary>On the screen; in the world for a canvas that lies directly on the screen.</summary>
    /// <param name="camera">None: that of the canvas.</param>
    public static void GetSpaceCorners(RectTransform rect, Canvas? canvas, Span<Vector3> corners, Camera? camera)
    {
        rect.GetWorldCorners(corners);
        if (canvas != null && canvas.Root.Mode == CanvasMode.Screen) return;
        if (camera == null) camera = canvas.OrNull()?.EventCamera;
        if (camera == null) return;
        foreach (ref var corner in corners) corner = camera.WorldToScreen(corner);
    }

    protected override void OnCreate() => limitAreaRectTr = this.GetRectTransform()!;

    protected override void OnUpdate()
    {
        if (screen.IsNew())
        {
            // The rectangle follows the window only with the next layout.
            CanvasUpdates.ForceUpdate();
            UpdateTouchArea();
        }
        touchType = Phase();
        var at = GetTouchPosition(0);
        switch (touchType)
        {
            case TouchType.Up:
                lastPos = at;
                touchType = TouchType.None;
                OnTouchEnd?.Invoke(ScreenPosToRectPos(at.X, at.Y));
                break;
            case TouchType.Move when MathF.Abs(at.X - lastPos.X) > Tremble || MathF.Abs(at.Y - lastPos.Y) > Tremble:
                lastPos = at;
                if (CheckTouchInArea(at.X, at.Y)) OnTouchMove?.Invoke(ScreenPosToRectPos(at.X, at.Y));
                break;
            case TouchType.Down:
                lastPos = at;
                if (CheckTouchInArea(at.X, at.Y)) OnTouchBegin?.Invoke(ScreenPosToRectPos(at.X, at.Y));
                break;
        }
    }

    TouchType Phase()
    {
        var input = Screen.Input;
        if (!Device.IsMobile) return input.WentDown(0) ? TouchType.Down : input.IsHeld(0) ? TouchType.Move : input.WentUp(0) ? TouchType.Up : touchType;
        if (Touches.Count == 0) return touchType;
        return Touches.All[0].Phase switch
        {
            TouchPhase.Began => TouchType.Down,
            TouchPhase.Moved => TouchType.Move,
            TouchPhase.Ended => TouchType.Up,
            _ => touchType,
        };
    }
}
