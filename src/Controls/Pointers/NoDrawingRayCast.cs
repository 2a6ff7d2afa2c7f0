/// <summary>Takes touches without being seen.</summary>
public class NoDrawingRayCast : Graphic
{
    public override void SetMaterialDirty() { }
    public override void SetVerticesDirty() { }
    protected override void OnPopulateMesh(MeshBuilder mesh) => mesh.Clear();
}
