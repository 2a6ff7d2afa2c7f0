/*
 * Loads the effects below one folder in turn, plays many copies of each and notes load time, copy
 * time, frame times, particles and textures. AnalyzeAll starts AnalyzeSingleFx for each file as a
 * routine of its own and then waits a fixed pause, not for its end. The runs share mFxCopys, so
 * one must have destroyed its copies before the pause is over. Reports gather in mReports, which
 * WriteExcel writes out when called.
 */
using System.Collections;
using System.Diagnostics;
using System.Globalization;
using System.IO;
using System.Linq;

/// <summary>Measures every effect of the development tree, one after another. For test scenes.</summary>
public class EffAnalyze : Script
{
    public EffectPerformanceReport? mTempReport;
    public List<EffectPerformanceReport> mReports = [];
    /// <summary>
    /// At least 1: it is a divisor, and the particles are counted on the first copy.
    /// </summary>
    public int mCopyCount = 30;
    /// <summary>Seconds.</summary>
    public float mTestDuration = 10;
    /// <summary>So many of the slowest frames are averaged.</summary>
    public int mTopNFrame = 333;
    public List<SceneObject> mFxCopys = [];

    const string Folder = "Effect/Eff_Prefab";
    /// <summary>Seconds from one effect to the next; a measurement takes a little over ten.</summary>
    const float Pause = 12;

    static readonly string[] textures = ["_MainTex", "_MaskTex"];

    protected override void OnStart() => Run(AnalyzeAll());

    IEnumerator AnalyzeAll()
    {
        var folder = Path.Combine(App.ContentFolder, Folder);
        if (!Directory.Exists(folder)) yield break;
        foreach (var file in Directory.GetFiles(folder, "*", SearchOption.AllDirectories))
        {
            if (file.EndsWith(".meta", StringComparison.Ordinal)) continue;
            // Loading takes a path below the content folder without extension:
            // Effect\Eff_Prefab\Fire.prefab becomes Effect/Eff_Prefab/Fire. Everything from the
            // first dot on is cut.
            var path = Path.GetRelativePath(App.ContentFolder, file).Replace('\\', '/').Split('.')[0];
            EngineLog.Info("file name : " + path);
            Run(AnalyzeSingleFx(path));
            yield return new Seconds(Pause);
        }
    }

    public IEnumerator AnalyzeSingleFx(string fxPath)
    {
        EffectPerformanceReport report = new() { path = fxPath };
        // Added before loading, so an effect that can't be loaded still gets a row, with zeros for
        // what wasn't measured.
        mReports.Add(mTempReport = report);
        // What the last effect left in memory goes first, or it could shorten this loadTime.
        GC.Collect();
        Platform.Files.Resources.ReleaseUnused();
        for (var i = 0; i < 2; i++) yield return EndOfFrame.Wait;

        var begun = Stopwatch.GetTimestamp();
        var go = Platform.Files.Resources.Load<SceneObject>(fxPath);
        report.loadTime = (float)Stopwatch.GetElapsedTime(begun).TotalMilliseconds;
        for (var i = 0; i < 2; i++) yield return EndOfFrame.Wait;
        if (go == null) yield break;

        CountParts(go, report);
        for (var i = 0; i < 2; i++) yield return EndOfFrame.Wait;

        begun = Stopwatch.GetTimestamp();
        for (var i = 0; i < mCopyCount; i++) mFxCopys.Add(Objects.Copy(go, Vector3.Zero, Quaternion.Identity));
        report.instTime = (float)Stopwatch.GetElapsedTime(begun).TotalMilliseconds / mCopyCount;
        // From the first copy alone, so maxParticleCnt is the count of one effect.
        var particles = mFxCopys[0].AllInChildren<ParticleSystem>();
        for (var i = 0; i < 3; i++) yield return EndOfFrame.Wait;

        List<float> frames = [];
        (report.minRenderTime, report.maxRenderTime) = (float.MaxValue, -float.MaxValue);
        // Adds up real frame times, so the loop ends with the first frame that reaches
        // mTestDuration, however slow the frames are.
        for (var passed = 0f; passed < mTestDuration;)
        {
            var frame = Time.UnscaledDelta;
            report.minRenderTime = Math.Min(report.minRenderTime, frame);
            if (frame > report.maxRenderTime) (report.maxRenderTime, report.maxRenderOccurTime) = (frame, passed);
            frames.Add(frame * 1000);
            passed += frame;
            report.maxParticleCnt = Math.Max(report.maxParticleCnt, particles.Sum(static p => p == null ? 0 : p.Count));
            yield return EndOfFrame.Wait;
        }
        Summarize(frames, report);
        yield return EndOfFrame.Wait;

        foreach (var (name, texture) in GetTextureMemAndCount(go))
        {
            report.texNameList[name] = texture;
            report.texMemBytes += texture.Bytes;
            report.texMemCnt++;
        }
        // Must be done before the next run, which takes mFxCopys[0] for its own first copy.
        foreach (var copy in mFxCopys) Objects.DestroyNow(copy);
        mFxCopys.Clear();
        for (var i = 0; i < 4; i++) yield return EndOfFrame.Wait;
    }

    /// <summary>
    /// Keyed by name, so a texture that many materials share is counted once. Parts that are
    /// switched off are included, unlike in CountParts.
    /// </summary>
    public Dictionary<string, TexInfo> GetTextureMemAndCount(SceneObject go)
    {
        Dictionary<string, TexInfo> result = [];
        // Particle systems are renderers, too.
        foreach (var renderer in go.AllInChildren<Renderer>(true)) FillDic(renderer.SharedMaterials, result);
        return result;
    }

    /// <summary>One line for each report, as a table that any office program opens.</summary>
    public void WriteExcel(string outputDir)
    {
        Directory.CreateDirectory(outputDir);
        var lines = mReports.Select(r => string.Join(',',
            new object[] { r.path, r.loadTime, r.instTime, r.minRenderTime, r.maxRenderTime, r.topNFramesAvgRenderTime, r.maxRenderOccurTime,
                r.activeRenderCnt, r.totalPsCnt, r.materialCnt, r.maxParticleCnt, r.texMemBytes, r.texMemCnt, string.Join('|', r.texNameList.Keys) }.Select(Cell)));
        File.WriteAllLines(Path.Combine(outputDir, "EffectPerformance.csv"), lines.Prepend(
            "path,loadTime,instTime,minRenderTime,maxRenderTime,topNFramesAvgRenderTime,maxRenderOccurTime,activeRenderCnt,"
            + "totalPsCnt,materialCnt,maxParticleCnt,texMemBytes,texMemCnt,texNameList"));
    }

    public double Round(float value) => Math.Round((double)value, 2);

    static void CountParts(SceneObject go, EffectPerformanceReport report)
    {
        // A template itself is never active.
        var renderers = go.AllInChildren<Renderer>(true).FindAll(r => IsOn(r.Transform, go.Transform));
        report.totalPsCnt = go.AllInChildren<ParticleSystem>(true).Count;
        report.activeRenderCnt = renderers.Count(static r => r.Enabled);
        report.materialCnt = renderers.SelectMany(static r => r.SharedMaterials).Where(static m => m != null).Distinct().Count();
    }

    /// <summary>
    /// Climbs from the part to the root and stops at the first object that is switched off. The
    /// root's own state doesn't count. The part must be the root or lie below it, or the climb runs
    /// out of parents.
    /// </summary>
    static bool IsOn(Transform part, Transform root) => part == root || part.Object.ActiveSelf && IsOn(part.Parent!, root);

    /// <summary>
    /// With 30 copies the factor is 1000 / 30 = 33, so a slowest frame of 0.05 s becomes a
    /// maxRenderTime of 1.65 ms. The average works on frames already in milliseconds: 50 / 30 gives
    /// 1.67.
    /// </summary>
    void Summarize(List<float> frames, EffectPerformanceReport report)
    {
        // In whole numbers, as all reports so far.
        var scale = 1000 / mCopyCount;
        (report.minRenderTime, report.maxRenderTime) = (report.minRenderTime * scale, report.maxRenderTime * scale);
        // With fewer frames than mTopNFrame the average is over all of them; with none it is 0
        // instead of an exception.
        report.topNFramesAvgRenderTime = frames.OrderDescending().Take(mTopNFrame).DefaultIfEmpty().Average() / mCopyCount;
    }

    /// <summary>
    /// Reckons four bytes a pixel whatever the texture's format: 1024 x 512 counts as 2097152. Of
    /// two textures with the same name the later one replaces the earlier.
    /// </summary>
    public static void FillDic(Material?[] matAry, Dictionary<string, TexInfo> result)
    {
        foreach (var material in matAry)
            foreach (var name in textures)
                if (material != null && material.GetTexture(name) is { } texture)
                    result[texture.Name] = new() { name = texture.Name, width = texture.Width, height = texture.Height, Bytes = texture.Width * texture.Height * 4 };
    }

    /// <summary>
    /// A float gets a decimal point whatever the culture, as a comma would split the cell. The rest
    /// is quoted, with its own quotes doubled.
    /// </summary>
    string Cell(object value) => value is float number ? Round(number).ToString(CultureInfo.InvariantCulture) : $"\"{$"{value}".Replace("\"", "\"\"")}\"";
}
