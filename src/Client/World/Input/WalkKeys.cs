/// <summary>W, A, S, D and the arrows hold the joystick beside it.</summary>
public class WalkKeys : Script
{
    static readonly (Key Letter, Key Arrow, Vector2 Way)[] keys =
        [(Key.W, Key.Up, Vector2.UnitY), (Key.S, Key.Down, -Vector2.UnitY), (Key.A, Key.Left, -Vector2.UnitX), (Key.D, Key.Right, Vector2.UnitX)];

    Joystick joystick = null!;
    bool holds, mustPressAnew;

    protected override void OnStart() => joystick = Object.Get<Joystick>()!;

    protected override void OnUpdate()
    {
        // Somebody else has put the stick to rest: a panel opened, a person was clicked.
        if (holds && !joystick.IsHeldByKeys) mustPressAnew = true;
        var way = Held(out var wentDown);
        if (way == default || wentDown) mustPressAnew = false;
        holds = way != default && !mustPressAnew && !IsCovered();
        if (holds) joystick.HoldByKeys(Vector2.Normalize(way));
        else joystick.LetGoOfKeys();
        holds = joystick.IsHeldByKeys;
    }

    static Vector2 Held(out bool wentDown)
    {
        wentDown = false;
        var selected = InterfaceEvents.Selected;
        if (selected != null && selected.Get<InputField>() != null) return default;
        var hasArrows = selected == null || selected.Get<Slider>() == null;
        Vector2 way = default;
        foreach (var (letter, arrow, part) in keys)
        {
            if (!Screen.Input.IsHeld(letter) && !(hasArrows && Screen.Input.IsHeld(arrow))) continue;
            way += part;
            wentDown |= Screen.Input.WentDown(letter) || Screen.Input.WentDown(arrow);
        }
        return way;
    }

    // Whatever stops a click in the middle of the picture stops keys, too.
    static bool IsCovered() => HitTest.First(new Vector2(Screen.Width, Screen.Height) / 2, out _) != null;
}
