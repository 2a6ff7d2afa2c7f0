/// <summary>The four sides of a large monster's box, so that hits show on its surface.</summary>
public class HitBounds : Script
{
    public BoxCollider[] boundObjs = [];

    /// <summary>A second point on each side.</summary>
    public Transform[] points = [];

    [Unbuilt] public void InitBounds(BoxCollider col) { }

    /// <summary>Where the line crosses the side that was hit.</summary>
    [Unbuilt] public Vector3 GetBoundPoint(Transform hit, Vector3 point, Vector3 direct) => point;
}
