/// <summary>A sprite cut to a disc or a ring, all the way round or part of it. Takes touches only where it draws.</summary>
public class CircleImage : BaseImage
{
    /// <summary>The share of the full circle, 0 to 1.</summary>
    public float fillPercent = 1;
    /// <summary>Off: a ring.</summary>
    public bool fill = true;
    /// <summary>Of the ring, in interface units.</summary>
    public float thickness = 5;
    /// <summary>Of the full circle.</summary>
    public int segements = 30;

    [Unbuilt] protected override void OnPopulateMesh(MeshBuilder mesh) => base.OnPopulateMesh(mesh);
    [Unbuilt] public override bool IsRaycastLocationValid(Vector2 screenPoint, Camera? eventCamera) => true;
}
