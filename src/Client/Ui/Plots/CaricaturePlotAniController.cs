/// <summary>A page of a comic strip. Tells by event when its time is over.</summary>
public class CaricaturePlotAniController : Script
{
    /// <summary>Seconds.</summary>
    public float totalTime;
    /// <summary>A mask slides away first.</summary>
    public bool isPlayerStartAni;
    public float startAniTime;
    public Vector3 startAniPos;
    public Vector3 startAniEndPos;
    public List<CaricaturePlotClipAniController> clips = [];
    [NotStored] public bool isEnd;
}
