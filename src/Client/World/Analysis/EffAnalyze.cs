using System.Collections;

/// <summary>Measures every effect of the development tree, one after another. For test scenes.</summary>
public class EffAnalyze : Script
{
    public EffectPerformanceReport? mTempReport;
    public List<EffectPerformanceReport> mReports = [];
    public int mCopyCount = 30;
    /// <summary>Seconds.</summary>
    public float mTestDuration = 10;
    /// <summary>So many of the slowest frames are averaged.</summary>
    public int mTopNFrame = 333;
    public List<SceneObject> mFxCopys = [];

    [Unbuilt]
    public IEnumerator AnalyzeSingleFx(string fxPath)
    {
        yield break;
    }

    [Unbuilt] public Dictionary<string, TexInfo> GetTextureMemAndCount(SceneObject go) => [];

    [Unbuilt] public void WriteExcel(string outputDir) { }

    public double Round(float value) => Math.Round((double)value, 2);
}
