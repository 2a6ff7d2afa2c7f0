using CustomEventSystem;

/// <summary>A page of a comic strip. Tells by event when its time is over; each page serves once.</summary>
public class CaricaturePlotAniController : Script
{
    /// <summary>Above the orders that the page's pictures have while they move.</summary>
    internal const int Raise = 100;

    /// <summary>Seconds.</summary>
    public float totalTime;
    /// <summary>A mask slides away first.</summary>
    public bool isPlayerStartAni;
    public float startAniTime;
    public Vector3 startAniPos;
    public Vector3 startAniEndPos;
    public List<CaricaturePlotClipAniController> clips = [];
    [NotStored] public bool isEnd;

    Transform? startMask;
    Canvas? frameNodeCanvas;

    protected override void OnCreate()
    {
        startMask = Transform.Find("StartMask");
        frameNodeCanvas = Transform.Find("FrameNode").OrNull()?.Object.Get<Canvas>();
        foreach (var clip in clips) clip.Init();
    }

    protected override void OnEnable()
    {
        if (startMask == null || !isPlayerStartAni)
        {
            Play();
            return;
        }
        startMask.LocalPosition = startAniPos;
        startMask.MoveTo(startAniEndPos, startAniTime).OnComplete(Play);
    }

    protected override void OnUpdate()
    {
        if (isEnd) return;
        totalTime -= Time.Delta;
        if (totalTime > 0) return;
        isEnd = true;
        if (frameNodeCanvas != null) frameNodeCanvas.SortingOrder += Raise;
        foreach (var clip in clips) clip.OnEndPlayer();
        EventManager.Dispatch(EventConst.NEXT_CARICATURE_PLOT, Name.Split('_') is [_, var number, ..] ? IMCUtil.ToInt(number) : 0);
    }

    void Play()
    {
        if (startMask != null) startMask.Object.SetActive(false);
        foreach (var clip in clips) clip.OnPlayerAni();
    }
}
