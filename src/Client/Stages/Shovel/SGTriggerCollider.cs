/// <summary>A barrier, a reward or the end on the strip; it counts once.</summary>
public class SGTriggerCollider : Script, ITriggerListener
{
    public TriggerType triggerType;
    /// <summary>Steps above the item's own canvas.</summary>
    public int order = 10;

    SpriteRenderer? spriteRenderer;
    UIDepth? uiDepth;
    Canvas? casvas;
    int startOrder;

    [NotStored] public SGDungeonController? DungeonCol { get; set; }

    Collider2D collider2D => Object.Get<BoxCollider2D>()!;

    /// <param name="id">Row of "ShovelRewards"; below 1 the item keeps its looks.</param>
    public void Init(int id)
    {
        // Barriers, ends and rewards without a row are left untouched, their touch area included.
        if (triggerType != TriggerType.Reward || id < 1) return;
        if (DataListManager.Inst.GetData("ShovelRewards", id) is not { } row)
        {
            EngineLog.Error($"SGTriggerCollider: table ShovelRewards has no row {id}");
            return;
        }
        // Takes back what OnTriggerEnter switched off, so a reward can be collected again after
        // another Init. It precedes the search for the picture, so an item without one counts too.
        collider2D.Enabled = true;
        // A template may have touch areas below its picture.
        var image = Object.Get<Image>();
        if (image == null) return;
        image.Enabled = true;
        UI.UpdateSpriteImage(image, row.GetString("Atlas"), row.GetString("Icon"));
    }

    public void OnTriggerEnter(Collider2D other)
    {
        // Without a controller the touch is not used up: the touch area stays on.
        if (DungeonCol == null) return;
        DungeonCol.OnTouchItem(triggerType);
        if (triggerType == TriggerType.End) Answer("Eff_Map_fireworks", "Eff_UI_Baozang_yanhua");
        else if (triggerType == TriggerType.Reward)
        {
            var image = Object.Get<Image>();
            if (image != null) image.Enabled = false;
            Answer("PK_get", "Eff_UI_Baozang_Jiangli");
        }
        // This makes the item count once, whatever its type.
        collider2D.Enabled = false;
    }

    protected override void OnCreate()
    {
        spriteRenderer = Object.Get<SpriteRenderer>();
        uiDepth = Object.Get<UIDepth>();
    }

    protected override void OnEnable()
    {
        // Without a UIDepth no canvas is looked up, and OnUpdate then leaves the sprite alone.
        if (uiDepth == null) return;
        uiDepth.RefreshStartOrder();
        uiDepth.RefreshDepth();
        casvas = Object.Get<Canvas>();
        if (casvas != null) casvas.OverrideSorting = true;
    }

    protected override void OnUpdate()
    {
        // Below 1000 the sprite follows its canvas each frame: a canvas at 50 and an order of 10
        // give 60. The sum starts from the canvas, not from the sprite, so it does not grow.
        if (spriteRenderer == null || casvas == null || spriteRenderer.SortingOrder >= 1000) return;
        startOrder = casvas.SortingOrder;
        spriteRenderer.SortingOrder = startOrder + order;
    }

    void Answer(string cue, string effect)
    {
        SoundManager.Inst.PlayCue(cue);
        UI.AddEffect(Transform, effect);
    }
}
