using System.Collections;

/// <summary>Plays every effect of a folder and removes from the copies what never shows.</summary>
public class CheckAllEffStart : Script
{
    /// <summary>Seconds until a copy is judged.</summary>
    const float Patience = 6;

    public string path = "Effect/Eff_Prefab/";
    /// <summary>Seconds from one effect to the next.</summary>
    public float waitTime = 3;

    List<EngineObject> mObjs = [];

    protected override void OnStart()
    {
        mObjs = Platform.Files.Resources.LoadAll(path, typeof(SceneObject));
        Run(CheckAll());
    }

    IEnumerator CheckAll()
    {
        foreach (var template in mObjs)
        {
            Run(Check((SceneObject)template));
            yield return new Seconds(waitTime);
        }
    }

    static IEnumerator Check(SceneObject template)
    {
        yield return EndOfFrame.Wait;
        var copy = Objects.Copy(template);
        copy.SetActive(false);
        var check = copy.Add<CheckEffIsStart>();
        check.obj = template;
        yield return EndOfFrame.Wait;
        yield return EndOfFrame.Wait;
        copy.SetActive(true);
        yield return new Seconds(Patience);
        if (check == null || check.IsAllStart) yield break;
        Objects.DestroyNow(check);
        yield return EndOfFrame.Wait;
        EngineLog.Info("==已修正==  " + copy.Name);
    }
}
