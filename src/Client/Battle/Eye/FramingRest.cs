namespace Battle;

/// <summary>Runs before anybody who leads the camera.</summary>
[RunOrder(PictureOrder.Unframed)]
sealed class FramingRest : Script
{
    protected override void OnUpdate() => Object.Get<Framing>()!.Rest();
}
