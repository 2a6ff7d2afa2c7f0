/// <summary>Tells a panel's script which keys go down.</summary>
public class KeyListener : Script
{
    static readonly Key[] keys = Enum.GetValues<Key>();
    static readonly string[] names = Array.ConvertAll(keys, static key => key.ToString());

    /// <summary>Gets the key's name, as in "Digit1", and whether Shift is held.</summary>
    public Action<string, bool>? onKeyDown;

    protected override void OnUpdate()
    {
        var input = Screen.Input;
        if (onKeyDown == null || !input.IsAnythingHeld) return;
        for (var i = 0; i < keys.Length; i++)
            if (input.WentDown(keys[i])) onKeyDown(names[i], input.HasShift);
    }
}
