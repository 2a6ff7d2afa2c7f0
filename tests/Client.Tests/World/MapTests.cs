/*
 * Checks the map manager's zones, grids, paths and ground heights, and that the walkable cells of
 * the scenes keep clear of their models. A zone is loaded with LoadMap before LoadMapGrid reads
 * its grid; OnEnterZone then takes over the objects tagged Field, from which GetViewPosition gets
 * its heights. Field builds such a place by hand, so those heights are known.
 */
namespace Client.Tests.World;

public sealed class MapTests : IDisposable
{
    const int Town = 1001, Arena = 1301;

    readonly EmptyWorld world = new();

    public MapTests() => ResManager.Inst.InitResData();

    public void Dispose() => world.Dispose();

    [Fact]
    public void Ways_lead_from_point_to_point_over_walkable_cells()
    {
        var map = MapManager.Inst;
        // Without a map there is no path at all, while a blocked goal in a loaded map gives a path
        // of the starting point alone.
        Assert.Null(map.GetPath(new Vec2(15, 18), new Vec2(16, 18)));
        map.LoadMap(Town);
        map.LoadMapGrid();
        Vec2 from = new(15.2f, 18.4f), near = new(14.9f, 17.6f), blocked = new(-40, 3);
        Assert.Equal([from, near], map.GetPath(from, near)!);
        Assert.Equal([from], map.GetPath(from, blocked)!);
        Assert.True(map.IsWalkable(new(15.5f, 0, 18.5f)));
        Assert.False(map.IsWalkable(new(-40, 0, 3)));
        // Round the pond.
        List<Vec2> corners = [.. map.GetPath(new Vec2(4, 10), new Vec2(6, 20))!];
        // More than two points means that the straight line was not taken.
        Assert.True(corners.Count > 2);
        Assert.All(corners, corner => Assert.True(map.IsWalkable(new(corner.x, 0, corner.y))));
    }

    // What bends before those who pass, such as grass and twigs, stands in models of its own.
    [Theory]
    [InlineData("town", "Scene/Town/Houses")]
    [InlineData("bank", "Scene/Field/Ferry")]
    [InlineData("ferry", "Scene/Field/Ferry")]
    [InlineData("trail", "Scene/Field/Rocks")]
    public void Nobody_stands_inside_wood_or_stone(string place, string model)
    {
        var load = Scenes.Load(place);
        Frames.Until(() => load.Done, .02f);
        // The body is told from others of the same name by its parent, which bears the last part
        // of the model's path.
        var things = Objects.FindComponents<MeshRenderer>().First(body => body.Name == "Body" && body.Transform.Parent!.Name == AssetPath.Last(model)).Object.Add<MeshCollider>();
        things.Mesh = Resources.Load<CollisionMesh>(model);
        // From the knees to the eyes. Only the outermost corners of cells may lie in something: the way through the gate is narrow.
        float[] steps = [-.37f, -.2f, 0, .2f, .37f];
        var inside = from cell in ServerModels.GridFile.Read(Resources.Load<TextAsset>("Grid/" + place)!.Bytes)
                     from x in steps
                     from y in steps
                     where things.Raycast(new(new(cell.x + x, 1.7f, cell.y + y), -Vector3.UnitY), 1.3f, out _)
                     select $"{cell.x + x}:{cell.y + y}";
        Assert.Empty(inside);
    }

    [Fact]
    public void A_zone_or_grid_that_is_missing_costs_a_line_and_leaves_nothing_to_walk_on()
    {
        using Logged log = new();
        var map = MapManager.Inst;
        map.LoadMap(Town);
        map.LoadMapGrid();
        // The town was loaded before, so its type, name and walkable cells must all be gone, not
        // merely left unset.
        map.LoadMap(77);
        map.LoadMapGrid();
        Assert.Equal((0, PvpType.None, null), (map.GetMapType(), map.PvpType, map.GetCurSceneName()));
        Assert.False(map.IsWalkableAt(15, 18) || map.IsDungeonMap());
        Assert.Single(map.GetPath(new Vec2(15, 18), new Vec2(15, 17))!);
        // One line for the zone and one for the grid.
        Assert.Equal(2, log.Lines.Count);
    }

    [Fact]
    public void A_new_zone_takes_the_field_and_its_ground_and_forgets_the_old_ones_root()
    {
        var map = MapManager.Inst;
        map.LoadMap(Arena);
        var old = Field(5, out _);
        map.OnEnterZone();
        Assert.Equal("mapPrefab", old.Transform.Parent!.Name);
        Assert.Equal(new(2, 5, 3), map.GetViewPosition(new(2, 0, 3)));
        // With the root destroyed the height given stays as it is, and the next zone has to get a
        // root of its own.
        Objects.DestroyNow(old.Transform.Parent!.Object);
        Assert.Equal(new(2, 0, 3), map.GetViewPosition(new(2, 0, 3)));
        Field(-4, out var ground);
        map.OnEnterZone();
        Assert.Equal(new(2, -4, 3), map.GetViewPosition(new(2, 0, 3)));
        Assert.Equal("mapPrefab", ground.Transform.Root.Name);
    }

    static SceneObject Field(float height, out SceneObject ground)
    {
        var field = new SceneObject("Place") { Tag = "Field" };
        field.Transform.Position = new(0, height, 0);
        // The ground bears the same tag as its parent, and it must still end up under the root
        // together with it. Its square reaches 50 to each side, so (2, 3) lies well on it.
        ground = new SceneObject("Ground", field.Transform) { Tag = "Field", Layer = CameraLayer.TOK_LAYER };
        ground.Add<MeshCollider>().Mesh = new([new(-50, 0, -50), new(-50, 0, 50), new(50, 0, 50), new(50, 0, -50)], [0, 1, 2, 0, 2, 3]);
        return field;
    }
}
