/// <summary>The name plate over a statue. It lies among the titles and stays there, hidden, when the statue goes.</summary>
public class CampLeaderTitle : BaseTitle
{
    /// <summary>Units from the camera.</summary>
    const float Reach = 35;
    /// <summary>Seconds.</summary>
    const float visibleCheckTime = .5f;
    /// <summary>Units from the plate, which hangs high, down to the place right over the head.</summary>
    const float Hang = 2.9f;
    /// <summary>The third leader stands behind the first: by so much less his plate hangs down, or one would lie on the other.</summary>
    const float Behind = .6f;

    CampLeaderStatue? statue;
    WorshipShowData? entry;
    SceneObject infoNode = null!;
    Label nameLabel = null!;
    Image leaderIcon = null!, campIcon = null!;
    float lastCheckTime = float.NegativeInfinity;

    public void Init(CampLeaderStatue statue, float offsetX, float offsetY, WorshipShowData? entry)
    {
        this.statue = statue;
        Offset(offsetX, offsetY);
        this.entry = entry;
        if (entry == null) return;
        nameLabel.Text = entry.Name;
        UI.UpdateSpriteImage(leaderIcon, "camp", $"camp_worship_leder_{entry.Rank}");
        UI.UpdateSpriteImage(campIcon, "common", entry.IsCorvaneCamp() ? "common_icon_camp_h50_corvane" : "common_icon_camp_h50_ildrith");
    }

    // After a change of language the titles are shown anew.
    protected override void OnEnable()
    {
        if (entry != null) nameLabel.Text = entry.Name;
    }

    protected override void OnAwake()
    {
        infoNode = Transform.Find("InfoNode")!.Object;
        nameLabel = infoNode.Transform.Find("Text_Name")!.Object.Get<Label>()!;
        leaderIcon = nameLabel.Transform.Find("Image_Icon")!.Object.Get<Image>()!;
        campIcon = nameLabel.Transform.Find("Image_CampIcon")!.Object.Get<Image>()!;
    }

    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        if (cam == null) return;
        if (Time.Now - lastCheckTime >= visibleCheckTime)
        {
            lastCheckTime = Time.Now;
            infoNode.SetActive(IsStatueShown(cam));
        }
        if (statue == null || !infoNode.ActiveSelf) return;
        ScaleByDistance(cam, statue.Transform.Position);
        var seen = cam.WorldToScreen(tempPos with { Y = tempPos.Y - Hang + (entry?.Rank == 3 ? Behind : 0) });
        if (UGUIRoot.Inst.OrNull() is { UICamera: { } eye } root && root.RootContainer.ScreenToLocal(new(seen.X, seen.Y), eye, out var head))
            infoNode.Transform.LocalPosition = new((head - newPos) / Transform.LocalScale.X, 0);
    }

    bool IsStatueShown(Camera camera)
    {
        if (statue == null || !statue.Object.ActiveInHierarchy) return false;
        var place = statue.Transform.Position;
        var model = statue.GetModelRoot();
        return Vector3.Distance(place, camera.Transform.Position) < Reach && model != null && model.ActiveSelf && IsInPicture(camera, place);
    }
}
