/*
 * Holds the parts of one floating number, writes its values and keeps it over its fighter.
 * DamageEffect calls Init, then a setter that fits the kind, then DoAnimation, which lets
 * DamageMotion move the parts and books the return to the pool for the end of the motion. OnCreate
 * has to have found the parts before that, as the setters and the motion pass over missing ones.
 * OnLateUpdate places the whole object while the motions move its children, so neither overwrites
 * the other.
 */
using System.Globalization;
using Engine;

/// <summary>What a number's template is made of.</summary>
public enum DamageTipsMode
{
    Label = 0,
    Image = 1,
    LabelAndImage = 2,
}

/// <summary>One floating number over a fighter; it goes back to its pool by itself.</summary>
[RunOrder(PictureOrder.Titles)]
public class DamageTips : Script
{
    public static readonly Color playerHurtColor = new Color32(233, 39, 57);
    public static readonly Color actorCureColor = new Color32(0, 248, 132);

    // Interface units between the fighter's feet and the number.
    const float Height = 180;
    /// <summary>
    /// Three forms, for above, below and equal to zero: 5 gives +5, -5 gives -5 and 0 gives 0.
    /// </summary>
    const string Signed = "+#;-#;0";

    public DamageTipsMode damageTipsMode;

    /// <summary>Background and icon.</summary>
    public Image? image1, image2;

    /// <summary>Name and value.</summary>
    public RichLabel? label1, label2;

    /// <summary>None takes the one on the same object.</summary>
    public DamageTipsAnimation? tipsAnim;

    RecycleObjectComponent? poolObj;

    /// <summary>Over whom it floats.</summary>
    internal Actor? target { get; private set; }

    /// <summary>The one of these that the template has.</summary>
    internal Label? damageText { get; private set; }
    internal Image? damageImage { get; private set; }
    internal Transform? regionBuff { get; private set; }

    public void Init(Actor actor, float offsetX, float offsetY, RecycleObjectComponent obj) => (target, poolObj) = (actor, obj);

    public void SetDamage(long damage)
    {
        if (damageText != null) damageText.Text = Loss(damage);
    }

    public void SetBuffHurt(DamageEffectType type, long damage)
    {
        var (key, color) = type switch
        {
            DamageEffectType.PLAYER_BURN or DamageEffectType.ENEMY_BURN => ("battle_field_attack_fire", new Color32(250, 200, 0)),
            DamageEffectType.PLAYER_POISON or DamageEffectType.ENEMY_POISON => ("battle_field_attack_poison", new Color32(231, 104, 250)),
            _ => ("battle_field_attack_blood", new Color32(250, 36, 21)),
        };
        // The key names the sprites as well as the text, so burning gives
        // battle_field_attack_fire_bg and battle_field_attack_fire_icon. Kinds other than burn and
        // poison come out as blood.
        SetSprites("battle_field", key + "_bg", key + "_icon");
        Write(label1, TEXT.LABEL(key));
        Write(label2, Loss(damage));
        if (label2 != null) label2.Color = color;
    }

    /// <summary>False when there is nothing to show, as for the other setters.</summary>
    public bool SetNature(long nature, int natureId)
    {
        var row = DataListManager.Inst.GetData("Buff_Text", natureId);
        if (row == null) return false;
        var isPercent = row.GetInt("IsPercent") == 1;
        // The division drops the rest: 1250 gives +12% and 50 gives 0%. The direction is taken
        // from the undivided value, so 50 still counts as more.
        SetChange(row, nature > 0, isPercent ? Text(nature / 100) + "%" : Text(nature));
        return true;
    }

    public bool SetEnergy(long energy)
    {
        // Zero falls to the remove row. The amount is divided as for percentages: 250 gives +2.
        var row = DataListManager.Inst.GetData("Energy_Text", energy > 0 ? "add" : "remove");
        if (row == null) return false;
        SetChange(row, energy > 0, Text(energy / 100));
        return true;
    }

    public bool SetBuff(int buffId)
    {
        var row = DataListManager.Inst.GetData("BattleBuffEffect", buffId);
        // A missing row gives null here, which is not 1 either, so both cases end in false.
        if (row?.GetInt("isDamage") != 1) return false;
        Write(label1, row.GetString("des"));
        return true;
    }

    /// <param name="isbool">Drift to the left.</param>
    public void DoAnimation(DamageEffectType damageEffectType, bool isbool)
    {
        // The length of the motion decides when the pool gets the number back, so Play has to run
        // before Recycle.
        if (tipsAnim != null && DamageMotion.Play(this, tipsAnim, damageEffectType, isbool) is > 0 and var seconds && poolObj != null) poolObj.Recycle(seconds);
    }

    public void SetTarget(Actor actor) => target = actor;

    public void SetPosition(Vector3 pos) => Transform.Position = pos;

    public void SetLocalPosition(Vector3 pos) => Transform.LocalPosition = pos;

    /// <summary>At once: it has nothing to show.</summary>
    internal void Recycle()
    {
        if (poolObj != null) poolObj.Recycle();
    }

    protected override void OnCreate()
    {
        // The mode decides which one of the three is looked for; the other two stay null, and
        // DamageMotion goes by that.
        if (damageTipsMode == DamageTipsMode.LabelAndImage) regionBuff = Transform.Find("Region_Buff");
        else if (damageTipsMode == DamageTipsMode.Image) damageImage = Transform.Find("Image").OrNull()?.Object.Get<Image>();
        else damageText = Transform.Find("Label").OrNull()?.Object.Get<Label>();
        if (tipsAnim == null) tipsAnim = Object.Get<DamageTipsAnimation>();
    }

    protected override void OnLateUpdate()
    {
        var camera = CameraController.Inst.OrNull()?.CurCamera.OrNull()?.mainCamera;
        var root = UGUIRoot.Inst;
        // Without a fighter, a camera or the interface it keeps its last place.
        if (target == null || camera == null || root == null) return;
        var seen = camera.WorldToScreen(target.Transform.Position);
        // Behind the camera there is no place for it.
        if (seen.Z <= 0 || !root.RootContainer.ScreenToLocal(new(seen.X, seen.Y), root.UICamera, out var place)) place = new(-100_000);
        ((RectTransform)Transform).AnchoredPosition = place + new Vector2(0, Height);
    }

    static string Text(long value) => value.ToString(Signed, CultureInfo.InvariantCulture);

    /// <summary>
    /// Signed shows zero without a sign, so a hit for 0 is written out here. Damage of 120 gives
    /// -120, a heal of -50 gives +50.
    /// </summary>
    static string Loss(long damage) => damage == 0 ? "-0" : Text(-damage);

    static void Write(RichLabel? label, string text)
    {
        if (label != null) label.Text = text;
    }

    void SetChange(Data row, bool isMore, string value)
    {
        // Completes the column names, such as AddBg or RemoveBg. The colour columns are format
        // strings into which the name and the value are put.
        var way = isMore ? "Add" : "Remove";
        SetSprites(row.GetString("Atlas"), row.GetString(way + "Bg"), row.GetString(way + "Icon"));
        Write(label1, string.Format(CultureInfo.InvariantCulture, row.GetString(way + "Color"), row.GetString("BuffText")));
        Write(label2, string.Format(CultureInfo.InvariantCulture, row.GetString(way + "FontColor"), value));
    }

    void SetSprites(string atlas, string background, string icon)
    {
        if (image1 != null) UI.UpdateSpriteImage(image1, atlas, background);
        if (image2 != null) UI.UpdateSpriteImage(image2, atlas, icon);
    }
}
