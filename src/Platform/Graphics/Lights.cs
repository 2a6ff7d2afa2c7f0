/*
 * Keeps the enabled lights in a list and turns them into shader values for one camera at a time.
 * Each Light adds and removes itself as it is enabled and disabled; Prepare picks from the list
 * and writes to the painter's globals. It has to run before the drawing that is to use these
 * values.
 */
using System.Collections.Generic;
using System.Numerics;
using Platform.Core;
using Platform.Maths;

namespace Platform.Graphics;

/// <summary>Tells the shaders about the brightest sun and the four lamps nearest to what the camera looks at.</summary>
public static class Lights
{
    const int Lamps = 4;

    static readonly List<Light> all = [];
    static readonly int direction = ShaderProperty.Id("_LightDirection"), color = ShaderProperty.Id("_LightColor"), ambient = ShaderProperty.Id("_AmbientColor"),
        time = ShaderProperty.Id("_Time");
    static readonly int[] places = Ids("_LampPlace"), colors = Ids("_LampColor");

    static Lights() => FrameLoop.Resetting += all.Clear;

    /// <summary>What reaches every surface from all sides.</summary>
    public static Color Ambient { get; set; } = new(.45f, .47f, .52f);

    internal static void Add(Light light) => all.Add(light);
    internal static void Remove(Light light) => all.Remove(light);

    internal static void Prepare(Painter painter, Camera camera)
    {
        var to = painter.Globals;
        Light? sun = null;
        var center = camera.Transform.Position + camera.Transform.Forward * 5;
        System.Span<(float Distance, int Index)> near = stackalloc (float, int)[Lamps];
        // The slots stay sorted from near to far. An index of -1 marks a slot without a lamp.
        near.Fill((float.MaxValue, -1));
        for (var i = 0; i < all.Count; i++)
        {
            var light = all[i];
            if (light.Kind == LightKind.Directional)
            {
                if (sun is null || light.Intensity > sun.Intensity) sun = light;
                continue;
            }
            // Measured to the edge of the lamp's reach: a range of 10 at 12 units gives 2 and goes
            // before a range of 1 at 4 units, which gives 3. Inside the range it is negative.
            var distance = Vector3.Distance(light.Transform.Position, center) - light.Range;
            for (var slot = 0; slot < Lamps; slot++)
            {
                if (distance >= near[slot].Distance) continue;
                // Moves the farther lamps back by one and drops the last; for the last slot both
                // slices are empty.
                near[slot..^1].CopyTo(near[(slot + 1)..]);
                near[slot] = (distance, i);
                break;
            }
        }
        to.Set(direction, sun is null ? new Vector4(0, 1, 0, 0) : new Vector4(-sun.Transform.Forward, 0));
        to.Set(color, sun is null ? default : sun.Color.ToVector() * sun.Intensity);
        to.Set(ambient, Ambient);
        to.Set(time, Time.Now);
        for (var slot = 0; slot < Lamps; slot++)
        {
            var lamp = near[slot].Index < 0 ? null : all[near[slot].Index];
            // Empty slots are written too, or a lamp from an earlier call would stay in the
            // globals.
            to.Set(places[slot], lamp is null ? new Vector4(0, 0, 0, 1) : new Vector4(lamp.Transform.Position, lamp.Range));
            to.Set(colors[slot], lamp is null ? default : lamp.Color.ToVector() * lamp.Intensity);
        }
    }

    static int[] Ids(string name)
    {
        var ids = new int[Lamps];
        for (var i = 0; i < Lamps; i++) ids[i] = ShaderProperty.Id(name + i);
        return ids;
    }
}
