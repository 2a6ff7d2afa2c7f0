namespace QarnEffect;

/// <summary>Moves, turns and scales its object along curves, from a rest pose that the template keeps.</summary>
[Unbuilt]
public class QarnTransformAnimation : QarnEffectAnimBehaviour
{
    public Vector3 originLocalPos;
    public Vector3 originLocalAngle;
    public Vector3 originLocalScale = Vector3.One;

    public bool positionAnimEnable;
    public TransformAnimAxis positionAxis;
    public Vector3 relativeLocalPos;
    public Curve? positionXAnimCurve = Curve.Linear(0, 0, 1, 1);
    public Curve? positionYAnimCurve = Curve.Linear(0, 0, 1, 1);
    public Curve? positionZAnimCurve = Curve.Linear(0, 0, 1, 1);

    public bool rotationAnimEnable;
    public TransformAnimAxis rotationAxis;
    public Vector3 relativeLocalAngle;
    public Curve? rotationXAnimCurve = Curve.Linear(0, 0, 1, 1);
    public Curve? rotationYAnimCurve = Curve.Linear(0, 0, 1, 1);
    public Curve? rotationZAnimCurve = Curve.Linear(0, 0, 1, 1);

    public bool scaleAnimEnable;
    public float relativeScale = 1;
    public Curve? scaleAnimCurve = Curve.Linear(0, 0, 1, 1);
    /// <summary>Each axis by its own curve.</summary>
    public bool separateAxis;
    public TransformAnimAxis scaleAxis;
    public Vector3 relativeLocalScale;
    public Curve? scaleXAnimCurve = Curve.Linear(0, 0, 1, 1);
    public Curve? scaleYAnimCurve = Curve.Linear(0, 0, 1, 1);
    public Curve? scaleZAnimCurve = Curve.Linear(0, 0, 1, 1);

    /// <summary>Makes the present pose the rest pose.</summary>
    public void UpdateOriginTransform()
    {
        originLocalPos = Transform.LocalPosition;
        originLocalAngle = Transform.LocalEulerAngles;
        originLocalScale = Transform.LocalScale;
    }
}
