/// <summary>On the camera of a shot: whoever carries it may turn round at once, the picture follows him slowly.</summary>
[RunOrder(PictureOrder.Shaken)]
sealed class ShotHeading : Script
{
    /// <summary>Degrees a second.</summary>
    const float Fastest = 30;

    Quaternion heading;

    Transform Carrier => Transform.Parent!;
    Transform Actor => Carrier.Parent!;

    protected override void OnCreate() => heading = Actor.Rotation;

    protected override void OnLateUpdate()
    {
        var now = Actor.Rotation;
        var left = Angles.Between(Vector3.Transform(Vector3.UnitZ, heading), Vector3.Transform(Vector3.UnitZ, now));
        heading = left <= Fastest * Time.Delta ? now : Quaternion.Slerp(heading, now, Fastest * Time.Delta / left);
        var back = heading * Quaternion.Inverse(now);
        Transform.Rotation = back * Carrier.Rotation;
        Transform.Position = Actor.Position + Vector3.Transform(Carrier.Position - Actor.Position, back);
    }
}
