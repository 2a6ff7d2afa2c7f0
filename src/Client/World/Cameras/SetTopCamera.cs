/// <summary>Measures the ground of a zone.</summary>
public class SetTopCamera : Script
{
    const float Farthest = 10000;

    /// <summary>Smallest x, largest z.</summary>
    [NotStored] public Vector2 mapstart;
    /// <summary>Largest x, smallest z.</summary>
    [NotStored] public Vector2 mapend;
    [NotStored] public Vector3 max;
    [NotStored] public Vector3 min;

    /// <summary>There is none.</summary>
    public RenderTexture? LightMapTexture => null;

    public void OnEnterZone()
    {
        if (SetBound()) Render();
    }

    /// <returns>False without anything to measure; the corners then stay.</returns>
    public bool SetBound()
    {
        (max, min) = (new(-Farthest), new(Farthest));
        var all = Object.AllInChildren<MeshCollider>();
        foreach (var ground in all)
        {
            if (ground.Object.Layer != CameraLayer.TOK_LAYER) continue;
            max = Vector3.Max(max, ground.Bounds.Max);
            min = Vector3.Min(min, ground.Bounds.Min);
        }
        return all.Count > 0;
    }

    public void Render() => (mapstart, mapend) = (new(min.X, max.Z), new(max.X, min.Z));
}
