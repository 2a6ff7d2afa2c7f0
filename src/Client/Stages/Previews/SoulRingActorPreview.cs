/// <summary>Shows soul rings around the previewed hero, and a new one being absorbed.</summary>
public class SoulRingActorPreview : Script
{
    protected bool isSoulRingTab, isAbsSoulRing;

    /// <summary>Seconds in which an absorbed ring grows and rises.</summary>
    public float startTime = 0.5f;
    public float startScale = 0.9f;
    public float startPosY = 1.3f;
    /// <summary>Degrees.</summary>
    public Vector3 startRot = new(13, 3, 5);

    public bool IsSoulRingTab { set => isSoulRingTab = value; }
    /// <summary>The rings are shown after an absorption, whose end is told by event.</summary>
    public bool IsAbsSoulRing { set => isAbsSoulRing = value; }

    /// <param name="isPlay">Ask for the rings now, else once the soul is out.</param>
    [Unbuilt] public void InitSoulRing(int heroId, BaseActor? baseActor, bool isPlay) { }
    /// <param name="soulRingData">Slot and colour of each ring: "1,3|2,4|".</param>
    [Unbuilt] public void InitLookIntoSoulRing(int heroId, BaseActor? baseActor, string soulRingData) { }
    /// <param name="soulRingData">Its second part, after "|", is the ring's colour.</param>
    [Unbuilt] public void InitAbsorbSoulRing(int heroId, BaseActor? baseActor, string soulRingData) { }
    [Unbuilt] public void ClearData() { }

    /// <summary>Shrinks the first active node of that name to nothing.</summary>
    [Unbuilt] public void SetEffectNodeScale(SceneObject? obj, string effName) { }
    [Unbuilt] public Transform? GetNode(SceneObject? obj, string effName) => null;
}
