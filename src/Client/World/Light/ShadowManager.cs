/// <summary>Throws the characters' shadows on the map, from a camera of their own.</summary>
/// <remarks>The matrices are for column vectors, as the shader of the projector reads them.</remarks>
[Unbuilt]
public class ShadowManager : Script
{
    public List<Transform> CharactorList = [];

    public void CreateViewMatrix(out Matrix4x4 viewMatrix, Vector3 look, Vector3 up, Vector3 right, Vector3 pos) => viewMatrix = Matrix4x4.Identity;

    public void CreateOrthogonalProjectMatrix(out Matrix4x4 projectMatrix, Vector3 v3MaxInViewSpace, Vector3 v3MinInViewSpace) =>
        projectMatrix = Matrix4x4.Identity;

    public void CreateCameraProjecterMatrix() { }
}
