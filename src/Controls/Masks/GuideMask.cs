/// <summary>Darkens the screen around one element and lets touches through to that element only.</summary>
public class GuideMask : Graphic, IHitFilter
{
    /// <param name="target">None covers everything.</param>
    [Unbuilt] public void SetTarget(RectTransform? target) { }
    /// <param name="isSkeleton">Show the hole, but let no touch through it.</param>
    [Unbuilt] public void SetIsSkeleton(bool isSkeleton) { }
    [Unbuilt] public bool IsRaycastLocationValid(Vector2 screenPoint, Camera? eventCamera) => true;
}
