/*
 * Checks the shipped content itself: what tables and code ask for by name must exist and load
 * without a logged fault, effects and materials must hold the values that the client relies on,
 * and places must be walkable. Everything is read below App.ContentFolder, and Rows gives the rows
 * of one client table as plain XML. A failure here usually calls for a change in the content or a
 * table, not in the code.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Xml.Linq;
using Platform.Core;
using Platform.Devices;
using Platform.Files;
using Platform.Graphics;
using Platform.Maths;
using ServerModels;

namespace Client.Tests.Looks;

public sealed class ContentTests
{
    static string Folder => App.ContentFolder;

    [Fact]
    public void Every_effect_reads_without_a_fault_and_those_of_the_tables_exist()
    {
        // Some load models through the managers.
        using EmptyWorld world = new();
        // Comes before the log is opened, so that only faults of the effects count below.
        ResManager.Inst.InitResData();
        using Logged log = new();
        var files = Directory.GetFiles(Path.Combine(Folder, "Effect"), "*.template", SearchOption.AllDirectories);
        // Resources takes a path below the content folder with forward slashes and no extension:
        // Effect/a/b.template is loaded as Effect/a/b. Each effect is also copied, and the copy
        // destroyed at once so that they don't pile up.
        foreach (var file in files) Objects.DestroyNow(Objects.Copy(Resources.Load<SceneObject>(Path.GetRelativePath(Folder, file).Replace('\\', '/')[..^".template".Length])!));
        string[] named = [.. Rows("BattleEffect").Concat(Rows("UIEffect")).Select(r => (string)r.Attribute("path")!)];
        // Assert.All passes on an empty list, so a renamed table column or row would otherwise go
        // unnoticed.
        Assert.NotEmpty(named);
        // The paths are compared as text, so upper and lower case must match even where the file
        // system ignores them.
        Assert.All(named, name => Assert.Contains(Path.Combine(Folder, "Effect", name + ".template"), files));
        Assert.Empty(log.Faults);
    }

    // Whoever puts one on a screen places its object anew, and a ring would stand edge on.
    [Fact]
    public void Effects_for_screens_are_turned_below_their_own_object() => Assert.All(Rows("UIEffect"), static r =>
    {
        var place = Resources.Load<SceneObject>("Effect/" + r.Attribute("path")!.Value)!.Transform;
        Assert.Equal((Vector3.Zero, Quaternion.Identity, Vector3.One), (place.LocalPosition, place.LocalRotation, place.LocalScale));
    });

    [Fact]
    public void What_the_client_asks_for_by_name_is_there()
    {
        using Logged log = new();
        foreach (var material in (string[])["UI/Material/ImageMaskMat/CustomImageMaskMat", "Effect/CampStatue/camp_statue_mat", "Effect/opa/Materials/opa_Pelmoor_Login", "DecalShadow/Shadow", "Scene/Common/MapShadow"])
            Assert.NotNull(Resources.Load<Material>(material));
        // Warmed up before the log is judged, so that whatever this reports counts as well.
        Resources.Load<ShaderCollection>("Shader/ShaderVariantCollection")!.WarmUp();
        Assert.Empty(log.Faults);
        // Models, and the spirits and weapons that heroes bring along.
        var models = Rows("Model").ToDictionary(static r => (string)r.Attribute("id")!);
        // The base model names both a folder and the file: path a with base b is
        // Character/a/b/b.glb. An id given twice has already failed in ToDictionary.
        Assert.All(models.Values, static r => Assert.True(File.Exists(Path.Combine(Folder, $"Character/{r.Attribute("model_path")!.Value}/{r.Attribute("base_model")!.Value}/{r.Attribute("base_model")!.Value}.glb"))));
        // A cell may hold several ids parted by a bar, and 0 is passed over: 12|0|15 asks for 12
        // and 15.
        string[] used = [.. Rows("HeroCardClient").SelectMany(static r => r.Attributes().Where(static a => a.Name.LocalName is "SoulModel" or "Weapon_L" or "Weapon_R")).SelectMany(static a => a.Value.Split('|')).Where(static v => v != "0")];
        Assert.All(used, id => Assert.Contains(id, models.Keys));
    }

    // A place is darkened and lit again by one colour for all its materials, that of the first.
    [Theory]
    [InlineData("Scene/Arena/Arena")]
    [InlineData("Scene/Town/Town")]
    public void All_materials_of_a_place_rest_in_white(string place)
    {
        // OfType drops slots that have no material.
        Material[] all = [.. Resources.Load<SceneObject>(place)!.AllInChildren<Renderer>(true).SelectMany(static r => r.SharedMaterials).OfType<Material>()];
        Assert.NotEmpty(all);
        // A material that rested in another colour would lose it when the place is lit again, and
        // one whose shader doesn't read _Color would not darken with the rest.
        Assert.All(all, static m => Assert.True(m.Shader.Reads("_Color") && m.Color == Color.White, m.Name));
    }

    /// <summary>
    /// Opens the file at each call. A missing table throws and doesn't pass as an empty one.
    /// </summary>
    static IEnumerable<XElement> Rows(string table) => XDocument.Load(Path.Combine(Folder, $"XML/Client/{table}.xml")).Root!.Elements("row");

    [Theory]
    [InlineData("arena", 10, 4, 10, 16, 100)]
    [InlineData("town", 24, 6, 6, 24, 300)]
    public void One_can_walk_through_a_place(string name, int fromX, int fromY, int toX, int toY, int atLeast)
    {
        var cells = GridFile.Read(File.ReadAllBytes(Path.Combine(Folder, "Grid", name + ".bytes")));
        Assert.True(cells.Count >= atLeast);
        HashSet<(int, int)> free = [.. cells.Select(static c => ((int)c.x, (int)c.y))], seen = [(fromX, fromY)];
        // The start is put into seen unchecked. It must be free itself, or the comparison of
        // counts at the end would mean nothing.
        Assert.Contains((fromX, fromY), free);
        Queue<(int X, int Y)> next = new(seen);
        while (next.TryDequeue(out var at))
        {
            // A flood fill over the four direct neighbours, never across a corner. Add gives false
            // for a cell already seen, so each is queued once and the search ends. As seen holds
            // free cells only, equal counts at the end mean one connected area.
            foreach (var to in ((int, int)[])[(at.X + 1, at.Y), (at.X - 1, at.Y), (at.X, at.Y + 1), (at.X, at.Y - 1)])
                if (free.Contains(to) && seen.Add(to)) next.Enqueue(to);
        }
        Assert.Contains((toX, toY), seen);
        // Nothing is cut off from the rest.
        Assert.Equal(free.Count, seen.Count);
    }
}
