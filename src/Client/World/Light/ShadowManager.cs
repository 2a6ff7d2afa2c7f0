/*
 * Renders what the shadow camera sees into a texture and hands it, with that camera's matrix, to
 * the material of a projector. OnStart finds the cameras and the projector by their paths and
 * switches the script off if one is missing; otherwise OnUpdate renders and passes on the result
 * every frame. The matrix is not taken every frame: it is kept from OnStart until
 * CreateCameraProjecterMatrix is called again, so call that after moving the shadow camera.
 */
using System.IO;

/// <summary>Throws the characters' shadows on the map, from a camera of their own.</summary>
public class ShadowManager : Script
{
    const int Size = 2048;
    /// <summary>Further away than anything stands.</summary>
    const float Farthest = 500000;

    public List<Transform> CharactorList = [];
    /// <summary>While the key A is held, the shadow's picture is saved. For test scenes.</summary>
    public bool isCapturing;

    RenderTexture shadowTexture = null!;
    Camera camera1 = null!;
    Projector proj = null!;
    Matrix4x4 matVP;

    /// <summary>For column vectors, as are all matrices made here.</summary>
    public void CreateViewMatrix(out Matrix4x4 viewMatrix, Vector3 look, Vector3 up, Vector3 right, Vector3 pos)
    {
        (look, up, right) = (Angles.Normalize(look), Angles.Normalize(up), Angles.Normalize(right));
        // Each row projects on one axis, and its last number takes pos to the origin: with look
        // (0, 0, 1) and pos (0, 0, 5), a point at z = 8 gets depth 3.
        viewMatrix = new(
            right.X, right.Y, right.Z, -Vector3.Dot(right, pos),
            up.X, up.Y, up.Z, -Vector3.Dot(up, pos),
            look.X, look.Y, look.Z, -Vector3.Dot(look, pos),
            0, 0, 0, 1);
    }

    public void CreateOrthogonalProjectMatrix(out Matrix4x4 projectMatrix, Vector3 v3MaxInViewSpace, Vector3 v3MinInViewSpace)
    {
        // Maps x and y to -1..1 and z to 0..1: for x from 2 to 6 the scale is .5 and the offset
        // -2, so 2 becomes -1 and 6 becomes 1. The two corners must differ on each axis, as their
        // difference divides.
        Vector3 max = v3MaxInViewSpace, min = v3MinInViewSpace, scale = new Vector3(2, 2, 1) / (max - min);
        projectMatrix = new(
            scale.X, 0, 0, (max.X + min.X) * -.5f * scale.X,
            0, scale.Y, 0, (max.Y + min.Y) * -.5f * scale.Y,
            0, 0, scale.Z, -min.Z * scale.Z,
            0, 0, 0, 1);
    }

    /// <summary>Takes the shadow camera as it stands now.</summary>
    public void CreateCameraProjecterMatrix()
    {
        Vector3 min = new(Farthest), max = new(-Farthest);
        foreach (var character in CharactorList)
        {
            if (character == null) continue;
            var seen = Vector3.Transform(character.Position, camera1.WorldToCamera);
            (min, max) = (Vector3.Min(min, seen), Vector3.Max(max, seen));
        }
        matVP = camera1.WorldToClip;
    }

    protected override void OnStart()
    {
        if (Find<Camera>("Camera/Main Camera/Character Camera") is not { } camera || Find<Camera>("ShadowCamera") is not { } shadow ||
            Find<Projector>("ShadowProjector") is not { Material: not null } projector)
        {
            // Keeps OnUpdate from running with camera1 and proj still null.
            Enabled = false;
            return;
        }
        (camera1, proj) = (shadow, projector);
        // It draws only when OnUpdate calls Render.
        camera1.Enabled = false;
        camera1.Target = shadowTexture = new("shadowTexture" + Id, Size, Size, false);
        (proj.Near, proj.Far, proj.FieldOfView) = (camera.Near, camera.Far, camera.FieldOfView);
        CreateCameraProjecterMatrix();
    }

    protected override void OnUpdate()
    {
        // OnStart has turned away a projector without a material.
        var material = proj.Material!;
        material.Set("ShadowMatrix", matVP);
        camera1.Render();
        material.Set("_ShadowTex", shadowTexture);
        if (isCapturing && Screen.Input.IsHeld(Key.A)) CameraCapture.saveTexture(Path.Combine(App.StreamingFolder, "11.png"), shadowTexture);
    }

    protected override void OnDestroy()
    {
        // Camera and material let go of the texture before it is destroyed. Both may be null here
        // if OnStart gave up.
        if (camera1 != null) camera1.Target = null;
        if (proj != null && proj.Material != null) proj.Material.Set("_ShadowTex", (Texture?)null);
        Objects.DestroyNow(shadowTexture);
    }

    static T? Find<T>(string path) where T : Component
    {
        var found = Objects.Find(path).OrNull()?.Get<T>();
        if (found == null) EngineLog.Error($"ShadowManager: there is no {typeof(T).Name} {path}");
        return found;
    }
}
