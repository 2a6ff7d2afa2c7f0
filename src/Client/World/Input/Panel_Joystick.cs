/// <summary>Shows at half opacity that the stick can be used.</summary>
public class Panel_Joystick : IPanel
{
    /// <summary>Seconds.</summary>
    const float mFadeTime = 2;
    const float Most = .5f;

    Image texture = null!;
    Color imageColor;
    bool enable;

    protected override void OnAwake()
    {
        texture = Transform.Find("Sprite")!.Object.Get<Image>()!;
        imageColor = texture.Color;
    }

    protected override void OnOpen(object? param) => enable = true;

    protected override void OnClose()
    {
        enable = false;
        // The fade-out starts from half opacity, even if the panel is closed before it has fully
        // come in.
        texture.Color = imageColor = imageColor with { A = Most };
    }

    protected override void OnUpdate()
    {
        // The two seconds are for a whole unit of alpha, so the way from 0 to .5 takes one second.
        var step = Time.Delta / mFadeTime;
        if (enable && imageColor.A < Most) imageColor = imageColor with { A = imageColor.A + step };
        else if (!enable && imageColor.A > 0) imageColor = imageColor with { A = imageColor.A - step };
        texture.Color = imageColor;
    }
}
