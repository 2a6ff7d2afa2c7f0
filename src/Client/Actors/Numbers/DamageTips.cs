using Engine;

/// <summary>What a number's template is made of.</summary>
public enum DamageTipsMode
{
    Label = 0,
    Image = 1,
    LabelAndImage = 2,
}

/// <summary>One floating number over a fighter; it goes back to its pool by itself.</summary>
public class DamageTips : Script
{
    public static readonly Color playerHurtColor = new Color32(233, 39, 57);
    public static readonly Color actorCureColor = new Color32(0, 248, 132);

    public DamageTipsMode damageTipsMode;

    /// <summary>Background and icon.</summary>
    public Image? image1, image2;

    /// <summary>Name and value.</summary>
    public RichLabel? label1, label2;

    /// <summary>None takes the one on the same object.</summary>
    public DamageTipsAnimation? tipsAnim;

    [Unbuilt] public void Init(Actor actor, float offsetX, float offsetY, RecycleObjectComponent obj) { }

    [Unbuilt] public void SetDamage(long damage) { }

    [Unbuilt] public void SetBuffHurt(DamageEffectType type, long damage) { }

    /// <summary>False when there is nothing to show, as for the other setters.</summary>
    [Unbuilt] public bool SetNature(long nature, int natureId) => false;

    [Unbuilt] public bool SetEnergy(long energy) => false;

    [Unbuilt] public bool SetBuff(int buffId) => false;

    /// <param name="isbool">Drift to the left.</param>
    [Unbuilt] public void DoAnimation(DamageEffectType damageEffectType, bool isbool) { }

    [Unbuilt] public void SetTarget(Actor actor) { }

    public void SetPosition(Vector3 pos) => Transform.Position = pos;

    public void SetLocalPosition(Vector3 pos) => Transform.LocalPosition = pos;
}
