/// <summary>The clip to loop, and the seconds to wait before it.</summary>
public class LoopAniData(string loopClipName, float second)
{
    public string loopClipName = loopClipName;
    public float second = second;
}
