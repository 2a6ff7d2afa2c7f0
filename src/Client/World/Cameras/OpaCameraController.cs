/// <summary>Lays a tint over the whole picture of the world.</summary>
public class OpaCameraController : Singleton<OpaCameraController>
{
    /// <summary>Height of the screen to its width for which the tint was made.</summary>
    const float Aspect = .5625f;

    public float scaleOffset = 1.4f;

    Camera opaCamera = null!;
    Transform? opaEffect;
    Vector3 originScale;
    (int Width, int Height) measured;

    protected override void InitAwake()
    {
        (opaCamera, opaEffect) = (Object.Get<Camera>()!, Transform.Find("opa"));
        Objects.KeepOverScenes(Object);
    }

    /// <summary>Takes the tint of the current zone.</summary>
    public void SetCameraOpaEffect()
    {
        if (DataListManager.Inst.GetData("Zone", MapManager.Inst.ZoneID) is { } row) SetOpaMaterial(row.Get("Opa"));
    }

    /// <summary>No name: no tint.</summary>
    public void SetOpaMaterial(string? opa)
    {
        if (opaEffect == null) return;
        var isShown = !string.IsNullOrEmpty(opa);
        opaEffect.Object.SetActive(isShown);
        opaCamera.Enabled = isShown;
        if (isShown) opaEffect.Object.Get<Renderer>()!.SharedMaterial = ResManager.Inst.ResLoad("Effect/opa/Materials/" + opa, typeof(Material)) as Material;
    }

    public void UpdateOpaSize()
    {
        if (opaEffect == null) return;
        if (originScale.X == 0) originScale = opaEffect.LocalScale;
        measured = (Screen.Width, Screen.Height);
        var wider = Screen.Width * Aspect / Screen.Height;
        opaEffect.LocalScale = new(wider * originScale.X * scaleOffset, originScale.Y * scaleOffset, 0);
    }

    public void SetActive(bool active) => Object.SetActive(active);

    protected override void OnUpdate()
    {
        if (measured != (Screen.Width, Screen.Height)) UpdateOpaSize();
    }
}
