using System.Linq;

namespace Formation;

/// <summary>The stage on which the player arranges a line-up: drag a hero to another tile, tap it to take it out.</summary>
public class FormationController : SceneStage<FormationController>
{
    /// <summary>Places and scenery become that much smaller between the masked sides of nearly square screens.</summary>
    const float OnTablet = .75f;

    static readonly string[] scenery = ["FormationGrid", "CameraNode/BattleCamera/MapBGCamera/ScenePicture", "SceneNode"];

    /// <summary>A tile's position index is its place here.</summary>
    public FormationGrid[] positionGrid = [];
    /// <summary>Touches count only while it is set.</summary>
    public bool isInputSwitch = true;
    /// <summary>The tiles of a row, in the order in which a free one is looked for.</summary>
    public int[] frontSequence = [], middleSequence = [], backSequence = [];
    public float deltaX = 0.05f, deltaY = 0.05f;

    readonly Dictionary<string, LineUpHero> heroActorDict = [];
    readonly HeroDrag drag;

    public FormationController() => drag = new(this);

    public void OpenFormationScene() => Object.SetActive(true);
    public void CloseFormationScene() => Object.SetActive(false);

    /// <param name="heroLineUp">Position, hero and form of each: "0,1203,0|3,1011,2".</param>
    public void InitLineupHero(string? heroLineUp)
    {
        drag.End();
        foreach (var grid in positionGrid)
        {
            if (grid.IsEmpty()) continue;
            var hero = grid.CurHero!;
            grid.SetHero(null);
            Park(hero);
        }
        ReadEntries(heroLineUp, 3, (_, numbers) => CreateHero(numbers[0], numbers[1], numbers[2]));
    }

    public LineUpHero? CreateHero(int index, int heroId, int godId)
    {
        var grid = GridAt(index);
        if (grid == null) return null;
        if (!heroActorDict.Remove(Key(heroId, godId), out var hero) || hero == null)
        {
            var preview = MakeHero(heroId, godId);
            if (preview == null) return null;
            hero = preview.Object.Add<LineUpHero>();
            hero.SetActorPreview(preview);
        }
        hero.SetParentGrid(grid);
        return hero;
    }

    public void RemoveHero(int heroId)
    {
        var grid = Find(heroId);
        if (grid == null) return;
        var hero = grid.CurHero!;
        if (drag.Holds(hero)) drag.End();
        grid.SetHero(null);
        Discard(hero);
    }

    /// <summary>The first free tile of the row, -1 if it is full.</summary>
    public int GetGridByFormationPosType(FormationPosType formationPosType)
    {
        var row = formationPosType switch
        {
            FormationPosType.FRONT_ROW => frontSequence,
            FormationPosType.MIDDLE_ROW => middleSequence,
            _ => backSequence,
        };
        foreach (var index in row)
            if (positionGrid[index].IsEmpty()) return index;
        return -1;
    }

    public int GetLineUpHeroCount() => positionGrid.Count(static grid => !grid.IsEmpty());

    /// <summary>Position and hero of each: "0,1203|3,1011".</summary>
    public string GetFormationHeroStr() => string.Join('|', positionGrid.Where(static grid => !grid.IsEmpty()).Select(static grid => $"{grid.PosIndex},{IdOf(grid.CurHero!)}"));

    public Transform? GetHeroTransformByHeroId(int heroId)
    {
        var grid = Find(heroId);
        return grid == null ? null : grid.CurHero!.Transform;
    }

    /// <summary>Somebody new whom a finger brings along from elsewhere, to a free tile of its choice.</summary>
    public void BringHero(int heroId, int fingerId)
    {
        if (Find(heroId) is { } grid) drag.Bring(grid.CurHero!, fingerId);
    }

    /// <summary>A finger holds a hero.</summary>
    public bool IsReplacingHero() => drag.Hero != null;

    /// <summary>0 for nobody.</summary>
    public int GetHeldHeroId() => drag.Hero.OrNull() is { } held ? IdOf(held) : 0;

    /// <param name="indexStr">Position indices joined by "|".</param>
    public void SetGridLightByIndex(string indexStr) => ReadEntries(indexStr, 1, (_, index) => GridAt(index[0]).OrNull()?.SetSelectEffect());
    /// <param name="indexStr">Position indices joined by "|".</param>
    public void SetGridUnLightByIndex(string indexStr) => ReadEntries(indexStr, 1, (_, index) => GridAt(index[0]).OrNull()?.CancleSelect());

    public float GetOffsetX(Vector3 touchPos) => deltaX * (touchPos.X - Screen.Width / 2f);
    public float GetOffsetY(Vector3 touchPos) => deltaY * (touchPos.Y - Screen.Height / 2f);

    protected override float Narrowest => base.Narrowest * (UIManager.Inst.isOpenIpadMask ? OnTablet : 1);

    internal static int IdOf(LineUpHero hero) => hero.CurActor.OrNull()?.GetHeroId() ?? 0;

    protected override void InitAwake()
    {
        InitFormationGrid();
        base.InitAwake();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        drag.ProcessInput();
    }

    protected override void OnDisable() => drag.End();

    protected override void Fit()
    {
        base.Fit();
        UpdateIPadSize();
    }

    void InitFormationGrid()
    {
        for (var i = 0; i < positionGrid.Length; i++) positionGrid[i].SetPosIndex(i);
    }

    void UpdateIPadSize()
    {
        if (!UIManager.Inst.isOpenIpadMask) return;
        foreach (var path in scenery)
        {
            var node = Transform.Find(path);
            if (node != null) node.LocalScale = new(OnTablet);
        }
    }

    void Park(LineUpHero hero)
    {
        var key = Key(IdOf(hero), hero.CurActor.OrNull()?.GetHeroGodId() ?? 0);
        if (heroActorDict.TryGetValue(key, out var known) && known != null) Discard(hero);
        else
        {
            heroActorDict[key] = hero;
            hero.Reset(heroPoolNode.OrNull()?.Transform);
        }
    }

    FormationGrid? Find(int heroId) => Array.Find(positionGrid, grid => !grid.IsEmpty() && IdOf(grid.CurHero!) == heroId);

    FormationGrid? GridAt(int index)
    {
        if (index >= 0 && index < positionGrid.Length) return positionGrid[index];
        EngineLog.Error($"{Name} has no tile {index}");
        return null;
    }

    static string Key(int heroId, int godId) => $"{heroId}_{godId}";
}
