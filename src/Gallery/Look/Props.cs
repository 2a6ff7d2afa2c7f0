using System.Linq;
using System.Numerics;
using Looks;
using Platform.Core;
using Platform.Devices;
using Platform.Files;
using Platform.Graphics;
using Platform.Maths;
using Platform.World;

namespace Gallery.Look;

/// <summary>Puts figures and effects on the scene. Places are as on the picture: x to the right, z towards the eye.</summary>
static class Props
{
    public static Vector3 Seen(float x, float y, float z) => new(-x, y, z);

    public static SceneObject Add(string path, SceneObject? parent = null) => Objects.Copy(Resources.Load<SceneObject>(path)!, parent?.Transform);

    public static SceneObject At(this SceneObject what, float x, float y, float z)
    {
        what.Transform.Position = Seen(x, y, z);
        return what;
    }

    /// <param name="path">Below "Character".</param>
    /// <param name="weapons">Each with the hand that holds it, "L" or "R".</param>
    public static SceneObject Figure(string path, float x, float z, float turn, params (string Name, string Hand)[] weapons)
    {
        var model = $"Character/{path}/{AssetPath.Last(path)}";
        var figure = Add(model).At(x, 0, z);
        // Weapons have shapes of their own.
        Coarsen(figure, model);
        foreach (var (weapon, hand) in weapons)
            Add($"Character/Weapon/{weapon}/{weapon}", figure.AllInChildren<Transform>(true).First(t => t.Name == "Dummy_Weapon_" + hand).Object);
        figure.Transform.EulerAngles = new(0, -turn, 0);
        return figure;
    }

    /// <param name="path">What the figure was copied from.</param>
    public static void Coarsen(SceneObject figure, string path) => FarShape.Add(figure, Resources.Load<SceneObject>(path)!, Resources.Load<SceneObject>(path + "_Far"));

    /// <summary>Rings of these colours lie round the hero's feet.</summary>
    public static void Standing(SceneObject hero, float radius, params int[] colors)
    {
        for (var i = 0; i < colors.Length; i++)
        {
            PropertyBlock block = new();
            block.Set("_Radius", radius + i * .16f);
            block.Set("_Height", .03f + i * .004f);
            Add($"Effect/Eff_Hero_SoulRing_Preview_{colors[i]}", hero).GetInChildren<Renderer>()!.SetBlock(block);
        }
    }

    /// <summary>Rings of these colours rise when the effect begins.</summary>
    public static SceneObject Rising(SceneObject hero, params int[] colors)
    {
        var set = Add($"Effect/SoulRings_{colors.Length}", hero);
        for (var i = 0; i < colors.Length; i++) Add($"Effect/Eff_Hero_SoulRing_Preview_{colors[i]}", set.Transform.Find($"Eff_hunhuan_guadian2_0{i + 1}")!.Object);
        return set;
    }

    /// <param name="strength">1 at rest.</param>
    public static void Glow(SceneObject who, float strength)
    {
        PropertyBlock block = new();
        block.Set("_HitGlow", strength);
        block.Set("_HitColor", Color.Parse("F2CC85"));
        who.GetInChildren<SkinnedRenderer>()!.SetBlock(block);
    }
}
