/*
 * Paints the walkable cells of a grid file as a ground picture and keeps a dot on it for each
 * person the server tells of. The constructor reads, sizes and paints; after that the two Show
 * methods turn records into Add, Remove, Walk and Stand. The people dictionary, keyed by instance
 * id, is changed together with the scene objects, and the dots then move by themselves in
 * Person.OnUpdate.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Numerics;
using CommonUtility;
using Message.Gate.Protocol.GateC;
using Platform.Core;
using Platform.Devices;
using Platform.Graphics;
using Platform.Interface;
using Platform.Maths;
using Platform.Text;
using ServerModels;

namespace Gallery.Net;

/// <summary>The ground from above and everybody on it, from records alone.</summary>
sealed class TownMap
{
    /// <summary>Units of the canvas for a cell.</summary>
    public const float Scale = 22;

    readonly Dictionary<int, Person> people = [];
    readonly SceneObject ground;

    public TownMap(SceneObject parent, string name)
    {
        Cells = GridFile.Read(File.ReadAllBytes(Path.Combine(App.ContentFolder, "Grid", name + ".bytes")));
        ground = SceneObject.Create<RectTransform>("Ground", parent.Transform);
        // The highest index plus one, so cells 0 to 9 give a width of 10. A grid without cells
        // throws here.
        var size = new Vector2(Cells.Max(cell => cell.x) + 1, Cells.Max(cell => cell.y) + 1);
        ((RectTransform)ground.Transform).Place(Vector2.Zero, new(80, 15), size * Scale);
        ground.Add<RawImage>().Texture = Paint((int)size.X, (int)size.Y);
    }

    public List<GridPos> Cells { get; }
    public int Count => people.Count;

    public Person? Find(int id) => people.GetValueOrDefault(id);

    public void Clear()
    {
        foreach (var id in people.Keys.ToList()) Remove(id);
    }

    public Person Add(int id, string name, Vector2 at, Color color)
    {
        // An id that comes again replaces its old dot, so none is left on the ground without an
        // entry.
        Remove(id);
        var dot = SceneObject.Create<RectTransform>(name, ground.Transform);
        ((RectTransform)dot.Transform).Place(Vector2.Zero, default, new(12));
        ((RectTransform)dot.Transform).Pivot = new(0.5f);
        (dot.Add<Image>().Sprite, dot.Get<Image>()!.Color) = (Interface.Skin.Disc(), color);
        var label = SceneObject.Create<RectTransform>("Name", dot.Transform).Add<Label>();
        ((RectTransform)label.Transform).Place(Vector2.Zero, new(-44, 12), new(100, 18));
        (label.Text, label.FontSize, label.Align, label.Color) = (name, 13, TextAlign.MiddleCenter, Interface.Skin.Ink);
        var person = people[id] = dot.Add<Person>();
        // Position and goal start out equal, so the dot rests until Walk is called.
        person.Stand(at);
        return person;
    }

    public void Show(MSG_GC_CHAR_SIMPLE_INFO one)
    {
        var person = Add(one.InstanceId, one.Name, new(one.PosX, one.PosY), Interface.Skin.Jade);
        if (one.Speed != 0) person.Walk(new(one.DestX, one.DestY), one.Speed);
    }

    public void Show(MSG_GC_BROADCAST_INFO happening)
    {
        // Arrivals go first, so a move or stop in the same message finds the newcomer; those for
        // an unknown id are dropped.
        if (happening.CharSimpleInfo is { } come) Show(come);
        foreach (var gone in happening.CharLeave?.InstanceIdList ?? []) Remove(gone);
        if (happening.Move is { } move && people.TryGetValue(move.InstanceId, out var walker))
        {
            // The position jumps to what the server says before the walk starts, which clears any
            // drift.
            walker.Position = new(move.PoxX, move.PoxY);
            walker.Walk(new(move.DestPosX, move.DestPosY), move.Speed);
        }
        if (happening.Stop is { } stop && people.TryGetValue(stop.InstanceId, out var standing)) standing.Stand(new(stop.PoxX, stop.PoxY));
    }

    public void Remove(int id)
    {
        if (people.Remove(id, out var person)) Objects.Destroy(person.Object);
    }

    Texture Paint(int width, int height)
    {
        var pixels = new byte[width * height * 4];
        foreach (var cell in Cells)
            if (cell.x >= 0 && cell.y >= 0)
            {
                Color32 color = Interface.Skin.Mist;
                byte[] pixel = [color.R, color.G, color.B, color.A];
                // Rows are flipped: at 8 by 10, cell (2, 0) lands in row 9 and begins at byte (9 *
                // 8 + 2) * 4 = 296.
                pixel.CopyTo(pixels, ((height - 1 - cell.y) * width + cell.x) * 4);
            }
        return new("Ground", width, height, pixels) { Filter = TextureFilter.Point };
    }
}
