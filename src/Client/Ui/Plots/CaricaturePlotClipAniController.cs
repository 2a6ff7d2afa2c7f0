/// <summary>One picture of a comic strip's page: slides or grows into its place.</summary>
public class CaricaturePlotClipAniController : Script
{
    public bool isMoveAni;
    public float moveAniTime;
    public float moveDelay;
    public Vector3 startPos;
    public Vector3 endPos;
    public bool isScaleAni;
    public float scaleAniTime;
    public float scaleDelay;
    public Vector3 startScale;
    public Vector3 endScale;
    /// <summary>The effect stays when the page is over.</summary>
    public bool isEnableEffect;
    public string effectName = "";
    [NotStored] public SceneObject? contentEffObj;

    [Unbuilt] public void Init() { }
    [Unbuilt] public void OnPlayerAni() { }
    [Unbuilt] public void OnEndPlayer() { }
}
