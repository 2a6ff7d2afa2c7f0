namespace Battle;

/// <summary>Runs before anybody who leads the camera.</summary>
[RunOrder(-Framing.Order)]
sealed class FramingRest : Script
{
    protected override void OnUpdate() => Object.Get<Framing>()!.Rest();
}
