/// <summary>The materials of a map whose colour may change; they get it back with the end of the map.</summary>
public class MapMaterials : Script
{
    public List<Material> mats = [];

    Color defaultColor;

    protected override void OnCreate()
    {
        if (mats.Count > 0) defaultColor = mats[0].Color;
    }

    protected override void OnDestroy()
    {
        foreach (var mat in mats) mat.Color = defaultColor;
    }
}
