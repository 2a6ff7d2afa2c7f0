/*
 * Shows one text over a place in the world and moves it frame by frame. Show sets the whole state
 * anew, so the same object can serve again; Write and Mark change the text or add a seal
 * afterwards. OnLateUpdate ages it, and either Put places it or, when Age reaches Life, Signs.Rest
 * takes it back.
 */
using Controls;

namespace Today;

/// <summary>A number or name that rises a little and fades.</summary>
sealed class Word : Script
{
    const float Rise = 21;

    public Signs Signs = null!;
    public Fighter? Target;
    public float Life;
    /// <summary>0 for words.</summary>
    public long Amount;
    /// <summary>The room that it needs.</summary>
    public Vector2 Box;

    Label label = null!;
    SceneObject? seal;
    Vector3 at;
    Vector2 beside;

    public Color Color { get; private set; }
    public float Age { get; private set; }
    public Vector2 Place => new(Transform.LocalPosition.X, Transform.LocalPosition.Y);

    public void Show(string text, float size, Color color, Color outline, Vector3 place, Vector2 aside)
    {
        label = label.OrNull() ?? Object.GetInChildren<Label>(true)!;
        (label.Text, label.FontSize, label.Color, Color) = (text, size, color, color);
        (label.OutlineWidth, label.OutlineColor) = (size > 45 ? 6 : 4.5f, outline);
        (at, beside, Life, Age, Amount) = (place, aside, 0.9f, 0, 0);
        // A seal left from an earlier use must not show beside the new text; Mark brings it back.
        seal.OrNull()?.SetActive(false);
        Object.SetActive(true);
        Transform.SetAsLastSibling();
        // Placed at once, or it could be seen where its last use ended.
        Put();
    }

    public void Write(string text)
    {
        label.Text = text;
        // The seal stands at the left edge of the text, which moves when the width changes.
        if (seal.OrNull() is { ActiveSelf: true }) PutSeal();
    }

    /// <summary>One sign in vermilion before the text.</summary>
    public void Mark(string sign)
    {
        if (seal == null)
        {
            seal = Objects.Copy(Resources.Load<SceneObject>("UI/Control/Seal")!, Transform);
            seal.Part<Label>("Sign").Text = sign;
        }
        PutSeal();
        seal.SetActive(true);
    }

    protected override void OnLateUpdate()
    {
        Age += Time.Delta;
        if (Age >= Life) Signs.Rest(this);
        else Put();
    }

    void PutSeal()
    {
        // At font size 40 and a text 100 wide the seal is 32 in size and sits at x = -50 - 19.2 =
        // -69.2.
        var size = label.FontSize * 0.8f;
        ((RectTransform)seal!.Transform).Place(new(0.5f), new(-label.PreferredWidth / 2 - size * 0.6f, 1.5f), new(size));
        seal.Part<Label>("Sign").FontSize = size * 0.75f;
    }

    void Put()
    {
        // The root makes the rise quick at first: after a quarter of the life, half of it is done.
        var t = Age / Life;
        Transform.LocalPosition = Signs.Place(at) + new Vector3(beside.X, beside.Y + Rise * MathF.Sqrt(t), 0);
        // It lands heavily.
        Transform.LocalScale = new Vector3(1 + 0.4f * MathF.Max(0, 1 - Age * 9));
        // Stays opaque for two thirds of the life, then fades: at t = 0.9 the alpha is 0.3.
        label.Color = Color.WithAlpha(Math.Clamp((1 - t) * 3, 0, 1));
    }
}
