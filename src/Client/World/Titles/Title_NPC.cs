/// <summary>Name, office and task marker of somebody to talk to.</summary>
public class Title_NPC : Script
{
    Actor? mActor;
    /// <summary>
    /// The language of the text as last written, by which OnEnable tells whether it has to be
    /// written again.
    /// </summary>
    string language = "";
    RichLabel mTMPText = null!;
    Image mSprites = null!;

    public void Init(Actor actor)
    {
        mActor = actor;
        // Noted before the rows are looked up, so a missing row is logged once per language and
        // not at each return of the title.
        language = LocalizationUtil.CurLocalizationTypeString;
        var row = DataListManager.Inst.GetData("ZoneNPC", actor.GetId());
        if (row == null || DataListManager.Inst.GetData("NPC_Text", row.GetInt("NpcId")) is not { } text)
        {
            EngineLog.Error($"Title_NPC: ZoneNPC or NPC_Text has no row for {actor.GetId()}");
            return;
        }
        string name = text.GetString("name_text"), title = text.GetString("title_text");
        // The office gets a second line; without one there is no line break, which would leave an
        // empty line.
        mTMPText.Text = title == "" ? name : $"{name}\n{title}";
    }

    /// <summary>
    /// An actor that is no NPCActor, one without info, or a state not listed here gives no icon,
    /// and the marker is hidden.
    /// </summary>
    public void UpdateTaskTipState()
    {
        var icon = (mActor as NPCActor).OrNull()?.mNPCInfo?.GetCurTaskTip() switch
        {
            TaskTipState.COMPLETE_TASK => "task_dialog_icon2",
            TaskTipState.DOING_TASK => "task_dialog_icon3",
            TaskTipState.ACCEPT_TASK => "task_dialog_icon1",
            _ => null,
        };
        mSprites.Object.SetActive(icon != null);
        if (icon != null) UI.UpdateSpriteImage(mSprites, "task", icon);
    }

    protected override void OnEnable()
    {
        if (mActor != null && language != LocalizationUtil.CurLocalizationTypeString) Init(mActor);
    }

    protected override void OnCreate()
    {
        mTMPText = Transform.Find("TitleText")!.Object.Get<RichLabel>()!;
        mSprites = Transform.Find("TaskIcon")!.Object.Get<Image>()!;
    }
}
