namespace Formation;

/// <summary>The stage on which the player arranges a line-up: drag a hero to another tile, tap it to take it out.</summary>
public class FormationController : Singleton<FormationController>
{
    public Camera? curCamera;
    /// <summary>A tile's position index is its place here.</summary>
    public FormationGrid[] positionGrid = [];
    /// <summary>Touches count only while it is set.</summary>
    public bool isInputSwitch = true;
    /// <summary>The tiles of a row, in the order in which a free one is looked for.</summary>
    public int[] frontSequence = [], middleSequence = [], backSequence = [];
    /// <summary>Parent of the parked heroes.</summary>
    public SceneObject? heroPoolNode;
    public float deltaX = 0.05f, deltaY = 0.05f;

    [Unbuilt] protected override void InitAwake() { }

    public void OpenFormationScene() => Object.SetActive(true);
    public void CloseFormationScene() => Object.SetActive(false);

    /// <param name="heroLineUp">Position, hero and form of each: "0,1203,0|3,1011,2".</param>
    [Unbuilt] public void InitLineupHero(string? heroLineUp) { }
    [Unbuilt] public LineUpHero? CreateHero(int index, int heroId, int godId) => null;
    [Unbuilt] public void RemoveHero(int heroId) { }

    /// <summary>The first free tile of the row, -1 if it is full.</summary>
    [Unbuilt] public int GetGridByFormationPosType(FormationPosType formationPosType) => -1;
    [Unbuilt] public int GetLineUpHeroCount() => 0;
    /// <summary>Position and hero of each: "0,1203|3,1011".</summary>
    [Unbuilt] public string GetFormationHeroStr() => "";
    [Unbuilt] public Transform? GetHeroTransformByHeroId(int heroId) => null;
    /// <summary>A finger holds a hero.</summary>
    [Unbuilt] public bool IsReplacingHero() => false;

    /// <summary>Fits the backdrop to the screen.</summary>
    [Unbuilt] public void UpdateOpaSize() { }
    /// <param name="indexStr">Position indices joined by "|".</param>
    [Unbuilt] public void SetGridLightByIndex(string indexStr) { }
    /// <param name="indexStr">Position indices joined by "|".</param>
    [Unbuilt] public void SetGridUnLightByIndex(string indexStr) { }
}
