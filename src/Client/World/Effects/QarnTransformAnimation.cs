/*
 * Moves, turns and scales an object between its rest pose and a target given relative to it. The
 * base class keeps the clock and calls UpdateAnimation once the wait is over, which passes the
 * share of the play through Move for each enabled kind. The rest pose lives in the origin fields:
 * UpdateOriginTransform fills them from the present pose, every step starts from them, and
 * OnDisable puts them back. They must therefore be right before the object plays or is disabled.
 */
namespace QarnEffect;

/// <summary>Moves, turns and scales its object along curves, from a rest pose that the template keeps.</summary>
public class QarnTransformAnimation : QarnEffectAnimBehaviour
{
    public Vector3 originLocalPos;
    public Vector3 originLocalAngle;
    public Vector3 originLocalScale = Vector3.One;

    public bool positionAnimEnable;
    public TransformAnimAxis positionAxis;
    /// <summary>
    /// Added to the rest position, as relativeLocalAngle is to the rest angles; the scale values
    /// are factors instead.
    /// </summary>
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
    /// <summary>
    /// A factor on the rest scale, so 1 changes nothing.
    /// </summary>
    public float relativeScale = 1;
    public Curve? scaleAnimCurve = Curve.Linear(0, 0, 1, 1);
    /// <summary>Each axis by its own curve.</summary>
    public bool separateAxis;
    public TransformAnimAxis scaleAxis;
    /// <summary>
    /// One factor for each axis. A chosen axis left at 0 shrinks to nothing by the end of its
    /// curve.
    /// </summary>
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

    protected override void UpdateAnimation(float deltaTime)
    {
        // Read once, so that all parts of the pose belong to the same moment.
        var rate = Rate;
        // Position axes that aren't chosen keep their present value, so something else may move
        // them. With a rest X of 1, a relative X of 4 and a curve value of .25, X becomes 2.
        if (positionAnimEnable)
            Transform.LocalPosition = Move(Transform.LocalPosition, positionAxis, originLocalPos, originLocalPos + relativeLocalPos,
                positionXAnimCurve, positionYAnimCurve, positionZAnimCurve, rate);
        // Axes that aren't chosen return to rest.
        if (rotationAnimEnable)
            Transform.LocalEulerAngles = Move(originLocalAngle, rotationAxis, originLocalAngle, originLocalAngle + relativeLocalAngle,
                rotationXAnimCurve, rotationYAnimCurve, rotationZAnimCurve, rate);
        if (!scaleAnimEnable) return;
        // Uniform scaling covers all axes with one curve and doesn't look at scaleAxis.
        const TransformAnimAxis all = TransformAnimAxis.X | TransformAnimAxis.Y | TransformAnimAxis.Z;
        // A rest scale of (1, 2, 1) with a relativeScale of 3 is (2, 4, 2) at a curve value of .5,
        // so the proportions stay.
        Transform.LocalScale = separateAxis
            ? Move(Transform.LocalScale, scaleAxis, originLocalScale, originLocalScale * relativeLocalScale, scaleXAnimCurve, scaleYAnimCurve, scaleZAnimCurve, rate)
            : Move(Transform.LocalScale, all, originLocalScale, originLocalScale * relativeScale, scaleAnimCurve, scaleAnimCurve, scaleAnimCurve, rate);
    }

    /// <summary>
    /// All three parts return to rest, even those whose animation is off, so changes made to them
    /// from elsewhere are lost here.
    /// </summary>
    protected override void OnDisable() =>
        (Transform.LocalPosition, Transform.LocalEulerAngles, Transform.LocalScale) = (originLocalPos, originLocalAngle, originLocalScale);

    /// <summary>
    /// An axis that isn't chosen or has no curve takes its value from now, which the caller fills
    /// with the present pose or the rest pose. CalcCurveValue clamps the curve's result to 0 to 1,
    /// so a curve can't overshoot the target.
    /// </summary>
    static Vector3 Move(Vector3 now, TransformAnimAxis axes, Vector3 from, Vector3 to, Curve? x, Curve? y, Curve? z, float rate) => new(
        (axes & TransformAnimAxis.X) != 0 && x != null ? CalcCurveValue(from.X, to.X, x.Evaluate(rate)) : now.X,
        (axes & TransformAnimAxis.Y) != 0 && y != null ? CalcCurveValue(from.Y, to.Y, y.Evaluate(rate)) : now.Y,
        (axes & TransformAnimAxis.Z) != 0 && z != null ? CalcCurveValue(from.Z, to.Z, z.Evaluate(rate)) : now.Z);
}
