/// <summary>Reports the first finger, or the left mouse button, inside its rectangle, in the rectangle's own space.</summary>
public class UITouchInArea : Script
{
    public Action<Vector2>? OnTouchBegin;
    public Action<Vector2>? OnTouchMove;
    /// <summary>Also outside the rectangle.</summary>
    public Action<Vector2>? OnTouchEnd;

    /// <summary>After the rectangle moved or changed its size.</summary>
    [Unbuilt] public void UpdateTouchArea() { }
    /// <summary>In pixels of the screen.</summary>
    [Unbuilt] public bool CheckTouchInArea(float x, float y) => false;
    [Unbuilt] public Vector2 ScreenPosToRectPos(float x, float y) => default;
    [Unbuilt] public Vector2 GetTouchPosition(int touchIndex) => default;
    /// <summary>On the screen; in the world for a canvas that lies directly on the screen.</summary>
    /// <param name="camera">None: that of the interface.</param>
    [Unbuilt] public static void GetSpaceCorners(RectTransform rect, Canvas? canvas, Span<Vector3> corners, Camera? camera) { }
}
