/// <summary>How long the player has touched nothing, as long as this is there.</summary>
public class Stillness : Script
{
    Vector2 mouse;

    [NotStored] public float Seconds { get; private set; }

    protected override void OnEnable() => Seconds = 0;

    protected override void OnUpdate()
    {
        var input = Screen.Input;
        Seconds = input.IsAnythingHeld || input.Mouse != mouse || input.Wheel != default || Touches.Count > 0 ? 0 : Seconds + Time.UnscaledDelta;
        mouse = input.Mouse;
    }
}
