using System.Linq;
using Controls;
using Looks;
using ServerShared;

namespace Today;

/// <summary>Name and life over a fighter's head, and small signs of what he suffers.</summary>
sealed class Tag : Script
{
    const int MostSigns = 3;
    const float SignSize = 22.5f, NameTime = 3;

    public Fighter Owner = null!;
    public Signs Signs = null!;

    readonly Image[] states = new Image[MostSigns];
    Image life = null!;
    SceneObject name = null!, steered = null!;
    int listed = -1;
    float lift, came;

    /// <summary>Where it would stand if it were alone.</summary>
    public Vector2 Wish { get; private set; }
    public bool IsShown => Owner.Exists() && !Owner.IsDead;
    public Vector2 Size => new(105, name.ActiveSelf ? 45 : 18);

    protected override void OnCreate()
    {
        life = Object.Part<Image>("Life/Fill");
        (name, steered) = (Transform.Find("Name")!.Object, Transform.Find("Steered")!.Object);
        for (var i = 0; i < states.Length; i++)
        {
            var place = (RectTransform)SceneObject.Create<RectTransform>("State", Transform).Transform;
            place.Place(new(0.5f), new(63 + i * (SignSize + 1.5f), -13.5f), new(SignSize));
            states[i] = place.Object.Add<Image>();
            states[i].TakesHits = false;
            place.Object.SetActive(false);
        }
    }

    protected override void OnStart()
    {
        came = Time.Now;
        var label = name.Get<Label>()!;
        label.Text = Owner.Object.Name;
        if (Owner.IsFoe) (label.Color, life.Color) = (Palette.Foe, Palette.FoeLife);
    }

    /// <param name="above">How far others push it up.</param>
    public void Put(float above)
    {
        lift += (above - lift) * (1 - MathF.Exp(-12 * Time.UnscaledDelta));
        Transform.LocalPosition = new(Wish.X, Wish.Y + lift, 0);
    }

    /// <returns>False when its owner is gone.</returns>
    public bool Refresh()
    {
        if (!Owner.Exists()) return false;
        // He may rise again.
        Transform.LocalScale = Owner.IsDead ? Vector3.Zero : Vector3.One;
        var head = Signs.Place(Owner.Head);
        Wish = new(head.X, head.Y);
        life.FillAmount = Owner.Life;
        steered.SetActive(Owner.IsSteered);
        // A pack bears one name; it need not be read all the time.
        if (Owner.IsFoe) name.SetActive(Time.Now < came + NameTime);
        if (listed != Owner.BuffChanges) ShowStates();
        return true;
    }

    void ShowStates()
    {
        listed = Owner.BuffChanges;
        var sheet = Resources.Load<SpriteSheet>("UI/Buffs")!;
        string[] signs = [.. Owner.Buffs.Select(static id => SignOf(BuffLibrary.GetBuffModel(id)?.BuffType)).OfType<string>().Distinct().Take(MostSigns)];
        for (var i = 0; i < MostSigns; i++)
        {
            states[i].Object.SetActive(i < signs.Length);
            if (i < signs.Length) states[i].Sprite = sheet.Find(signs[i]);
        }
    }

    // What changes how he fights; the rest shows on his body or not at all.
    static string? SignOf(BuffType? type) => type switch
    {
        BuffType.Dizzy or BuffType.Sneer => "Stun",
        BuffType.Silent => "Silence",
        BuffType.Fixed => "Slow",
        BuffType.Freeze => "Freeze",
        BuffType.Disarm => "Weak",
        BuffType.Shield or BuffType.ReduceDamageRatio => "Shield",
        _ => null,
    };
}
