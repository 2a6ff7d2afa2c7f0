/// <summary>Measures the ground of a zone.</summary>
public class SetTopCamera : Script
{
    /// <summary>Smallest x, largest z.</summary>
    [NotStored] public Vector2 mapstart;
    /// <summary>Largest x, smallest z.</summary>
    [NotStored] public Vector2 mapend;

    /// <summary>There is none.</summary>
    public RenderTexture? LightMapTexture => null;

    [Unbuilt] public void OnEnterZone() { }
}
