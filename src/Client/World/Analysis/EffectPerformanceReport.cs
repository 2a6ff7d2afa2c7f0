/// <summary>What one effect costs. Times are in milliseconds unless stated.</summary>
public class EffectPerformanceReport
{
    public string path = "";
    public float loadTime;
    /// <summary>For each copy.</summary>
    public float instTime;
    public float minRenderTime;
    public float maxRenderTime;
    /// <summary>For each copy.</summary>
    public float topNFramesAvgRenderTime;
    /// <summary>Seconds into the measurement.</summary>
    public float maxRenderOccurTime;
    public int activeRenderCnt;
    public int totalPsCnt;
    public int materialCnt;
    public int maxParticleCnt;
    public int texMemBytes;
    public int texMemCnt;
    public Dictionary<string, TexInfo> texNameList = [];
}

public class TexInfo
{
    public string name = "";
    public int width;
    public int height;
    public int Bytes;
}
