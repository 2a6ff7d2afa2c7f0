/// <summary>Puts its object back where it was made, each time it goes off.</summary>
public class EffResetTransform : Script
{
    Vector3 originPos;
    Quaternion originQua;
    Vector3 originScale;

    protected override void OnCreate()
    {
        originPos = Transform.Position;
        originQua = Transform.Rotation;
        originScale = Transform.LocalScale;
    }

    protected override void OnDisable()
    {
        Transform.Position = originPos;
        Transform.Rotation = originQua;
        Transform.LocalScale = originScale;
    }
}
