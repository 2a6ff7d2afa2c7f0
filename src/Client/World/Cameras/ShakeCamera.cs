using CustomEventSystem;

/// <summary>Shakes the camera in use at random, fading with the square of the time left.</summary>
public class ShakeCamera : Script
{
    /// <summary>Seconds.</summary>
    public float duration = 1;
    public float shakeDelay;
    /// <summary>Degrees.</summary>
    public Vector3 maxAngle = new(0, 0, 10);
    public Vector3 maxOffset = new(.05f, 0, 0);
    public float maxOffsetFOV;

    /// <summary>Seconds left.</summary>
    float trauma;
    Vector3 originalAngles, originalPos, shakeAngle, shakePos;
    float originalFOV = 10;
    bool isInShake, isInShakeDelay;

    static BaseCamera? CurCamera => CameraController.Inst.OrNull()?.CurCamera.OrNull();

    /// <param name="param">Row of table "CameraRandomShakeConfig".</param>
    public void OnCameraShake(object? param)
    {
        var id = IMCUtil.ToInt(param?.ToString());
        if (DataListManager.Inst.GetData("CameraRandomShakeConfig", id) is not { } row || row.GetFloat("Duration") <= 0)
        {
            EngineLog.Error($"ShakeCamera: table CameraRandomShakeConfig has no shake {id} with a duration");
            return;
        }
        (isInShake, isInShakeDelay, shakeDelay) = (true, false, 0);
        trauma = duration = row.GetFloat("Duration");
        maxOffset = new(row.GetFloat("MaxOffsetX"), row.GetFloat("MaxOffsetY"), row.GetFloat("MaxOffsetZ"));
        maxAngle = new(row.GetFloat("MaxAngleX"), row.GetFloat("MaxAngleY"), row.GetFloat("MaxAngleZ"));
        maxOffsetFOV = row.GetFloat("MaxOffsetFOV");
        UpdateOriginalInfo();
    }

    public void OnCameraShakeStop(object? param)
    {
        if (!isInShake) return;
        isInShake = false;
        UpdateOriginalInfo();
        (shakeAngle, shakePos) = (default, default);
        Apply(0);
    }

    /// <summary>Shakes once as the component itself is set.</summary>
    public void PreviewShake()
    {
        if (duration <= 0) return;
        (isInShake, isInShakeDelay, trauma) = (true, shakeDelay > 0, duration);
        UpdateOriginalInfo();
    }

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

    protected override void OnUpdate()
    {
        if (isInShake) RandomShake();
    }

    void RandomShake()
    {
        if (shakeDelay > 0)
        {
            shakeDelay -= Time.Delta;
            return;
        }
        if (isInShakeDelay)
        {
            isInShakeDelay = false;
            UpdateOriginalInfo();
        }
        if (trauma < 0)
        {
            (trauma, isInShake) = (0, false);
            // The camera may have come nearer meanwhile.
            UpdateOriginalInfo();
        }
        else trauma -= Time.Delta;
        var strength = trauma / duration * (trauma / duration);
        shakeAngle = Random(maxAngle, strength);
        shakePos = Random(maxOffset, strength);
        Apply(Chance.Between(-1, 1) * strength * maxOffsetFOV);
    }

    // Without a camera there is nothing left to shake.
    void UpdateOriginalInfo()
    {
        var camera = CurCamera;
        if (camera == null) isInShake = false;
        else camera.GetMainCameraLocalDefaults(out originalAngles, out originalPos, out originalFOV);
    }

    void Apply(float offsetFOV)
    {
        var camera = CurCamera;
        if (camera == null)
        {
            isInShake = false;
            return;
        }
        var eye = camera.mainCamera;
        (eye.Transform.LocalEulerAngles, eye.Transform.LocalPosition) = (originalAngles + shakeAngle, originalPos + shakePos);
        eye.FieldOfView = originalFOV + offsetFOV;
    }

    // In this order the draws follow one another.
    static Vector3 Random(Vector3 most, float strength)
    {
        for (var i = 0; i < 3; i++) most[i] *= strength * Chance.Between(-1, 1);
        return most;
    }
}
