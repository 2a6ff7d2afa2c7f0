/// <summary>Where people stand close together, names would lie on each other and below the town's signs: the nearest one is read.</summary>
/// <remarks>The others step back until there is room.</remarks>
[RunOrder(PictureOrder.Names)]
public class TitleCrowd : Script
{
    /// <summary>Seconds between two looks at the names, and at the signs, which hardly ever move.</summary>
    const float NameLook = .1f, SignLook = .5f;
    /// <summary>Units of the interface: who has stepped back needs so much more room to return, or names would flicker.</summary>
    const float Spare = 8;

    readonly List<Selectable> buttons = [];
    readonly List<Rect> signs = [], taken = [];
    float nextNames, nextSigns;

    public List<CrowdedName> Names { get; } = [];

    protected override void OnLateUpdate()
    {
        if (Time.RealNow >= nextNames)
        {
            nextNames = Time.RealNow + NameLook;
            if (Time.RealNow >= nextSigns) FindSigns();
            GiveRoom();
        }
        foreach (var name in Names) name.Step();
    }

    // While the town's edge steps aside for a screen or somebody who speaks, the names stay as they were.
    void FindSigns()
    {
        if (UIManager.Inst.GetPanel("Panel_Town")?.Object is not { ActiveInHierarchy: true } edge || edge.Get<CanvasGroup>() is { Alpha: < 1 }) return;
        nextSigns = Time.RealNow + SignLook;
        signs.Clear();
        buttons.Clear();
        edge.AllInChildren(buttons);
        foreach (var button in buttons)
        {
            Add((RectTransform)button.Transform);
            // What is written below a sign can be touched as well.
            foreach (var part in button.Transform) Add((RectTransform)part);
        }
    }

    void Add(RectTransform sign)
    {
        if (sign.Object.ActiveSelf) signs.Add(((RectTransform)Transform).BoundsOf(sign));
    }

    void GiveRoom()
    {
        var isFight = MapManager.Inst.IsDungeonMap();
        foreach (var name in Names) name.Look((RectTransform)Transform);
        Names.Sort(static (a, b) => a.Rank.CompareTo(b.Rank));
        taken.Clear();
        taken.AddRange(signs);
        foreach (var name in Names)
        {
            name.HasRoom = isFight || name.Rank < 0 || IsFree(name.Place, name.HasRoom ? 0 : Spare);
            if (name.HasRoom) taken.Add(name.Place);
        }
    }

    bool IsFree(Rect place, float spare)
    {
        foreach (var other in taken)
            if (place.X - spare < other.Max.X && other.X < place.Max.X + spare && place.Y - spare < other.Max.Y && other.Y < place.Max.Y + spare) return false;
        return true;
    }
}
