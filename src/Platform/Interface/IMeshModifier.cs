namespace Platform.Interface;

/// <summary>A component beside a graphic that changes its mesh whenever it is built.</summary>
public interface IMeshModifier
{
    void ModifyMesh(MeshBuilder mesh);
}
