/*
 * Starts on an event or a preview, then draws a new random offset, tilt and field of view in each
 * late update until the time left runs out. The draws go to a ShakenEye, which adds them to the
 * pose in which the camera is led and takes them off again at rest. Every start passes through
 * Begin, which ends the previous shake first. Events are heard only while the component is
 * enabled.
 */
using CustomEventSystem;

/// <summary>Shakes the camera in use at random, fading with the square of the time left.</summary>
[RunOrder(PictureOrder.Shaken)]
public class ShakeCamera : Script
{
    /// <summary>Seconds.</summary>
    public float duration = 1;
    /// <summary>
    /// Seconds before a previewed shake. RandomShake counts down this very field, and a shake from
    /// the table sets it to zero.
    /// </summary>
    public float shakeDelay;
    /// <summary>Degrees.</summary>
    public Vector3 maxAngle = new(0, 0, 10);
    public Vector3 maxOffset = new(.05f, 0, 0);
    public float maxOffsetFOV;

    /// <summary>Seconds left.</summary>
    float trauma;
    /// <summary>In a delay the camera may be led elsewhere.</summary>
    bool isInShake, isInShakeDelay;
    /// <summary>
    /// Null between Begin and the first shaken frame, when RandomShake makes one for the camera
    /// then in use.
    /// </summary>
    ShakenEye? eye;

    internal float Roll => eye?.Roll ?? 0;

    /// <param name="param">Row of table "CameraRandomShakeConfig".</param>
    public void OnCameraShake(object? param)
    {
        var id = IMCUtil.ToInt(param?.ToString());
        // A duration of zero must be refused, since RandomShake divides by it.
        if (DataListManager.Inst.GetData("CameraRandomShakeConfig", id) is not { } row || row.GetFloat("Duration") <= 0)
        {
            EngineLog.Error($"ShakeCamera: table CameraRandomShakeConfig has no shake {id} with a duration");
            return;
        }
        (isInShake, shakeDelay) = (true, 0);
        trauma = duration = row.GetFloat("Duration");
        maxOffset = new(row.GetFloat("MaxOffsetX"), row.GetFloat("MaxOffsetY"), row.GetFloat("MaxOffsetZ"));
        maxAngle = new(row.GetFloat("MaxAngleX"), row.GetFloat("MaxAngleY"), row.GetFloat("MaxAngleZ"));
        maxOffsetFOV = row.GetFloat("MaxOffsetFOV");
        Begin();
    }

    public void OnCameraShakeStop(object? param)
    {
        if (!isInShake) return;
        isInShake = false;
        eye?.Rest();
    }

    /// <summary>Shakes once as the component itself is set.</summary>
    public void PreviewShake()
    {
        if (duration <= 0) return;
        (isInShake, isInShakeDelay, trauma) = (true, shakeDelay > 0, duration);
        Begin();
    }

    public void UpdateOriginalInfo() => CameraController.Inst.OrNull()?.CurCamera.OrNull()?.ReturnToReference();

    protected override void OnEnable()
    {
        EventManager.AddListener(EventConst.CAMERA_SHAKE, OnCameraShake);
        EventManager.AddListener(EventConst.CAMERA_SHAKE_STOP, OnCameraShakeStop);
    }

    protected override void OnDisable()
    {
        EventManager.RemoveListener(EventConst.CAMERA_SHAKE, OnCameraShake);
        EventManager.RemoveListener(EventConst.CAMERA_SHAKE_STOP, OnCameraShakeStop);
    }

    protected override void OnLateUpdate()
    {
        if (isInShake) RandomShake();
    }

    public void RandomShake()
    {
        if (shakeDelay > 0)
        {
            shakeDelay -= Time.Delta;
            return;
        }
        if (isInShakeDelay) UpdateOriginalInfo();
        isInShakeDelay = false;
        // Without a camera there is nothing to shake.
        var camera = CameraController.Inst.OrNull()?.CurCamera.OrNull()?.mainCamera.OrNull();
        if (camera == null || trauma < 0) (trauma, isInShake) = (0, false);
        else trauma -= Time.Delta;
        // If the camera in use changes during a shake, the old one is put to rest and the new one
        // goes on around the same place. A destroyed camera cannot be put to rest, so the new one
        // starts afresh.
        if (camera != null && eye?.Camera != camera) eye = eye is { Camera.IsDestroyed: false } ? eye.GoOnWith(camera) : new(camera);
        // With half of the time left the strength is .5 * .5 = .25, so a maxAngle of 10 degrees
        // gives at most 2.5 either way.
        var strength = trauma / duration * (trauma / duration);
        Vector3 angle = Random(maxAngle, strength), offset = Random(maxOffset, strength);
        eye?.Show(offset, angle, Chance.Between(-1, 1) * strength * maxOffsetFOV);
        if (!isInShake) eye?.Rest();
    }

    // Each shake has a place of its own.
    void Begin()
    {
        // Rest has to come before the eye is dropped, since only the eye knows the pose without
        // the shake.
        eye?.Rest();
        eye = null;
        UpdateOriginalInfo();
    }

    // In this order the draws follow one another.
    static Vector3 Random(Vector3 most, float strength)
    {
        // Each axis gets its own draw. The vector is a copy, so the configured maximum stays
        // intact.
        for (var i = 0; i < 3; i++) most[i] *= strength * Chance.Between(-1, 1);
        return most;
    }
}
