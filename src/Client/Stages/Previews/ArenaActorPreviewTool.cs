using System.Collections;
using System.Globalization;

/// <summary>A line-up of heroes on two small stages side by side.</summary>
public class ArenaActorPreviewTool : Script
{
    const string Rank = "Rank";

    public RawImage? targetImage1, targetImage2;

    readonly List<ActorPreview> curActorPreview = [];
    readonly StagePicture rt1 = new(), rt2 = new();
    Transform? rankStateNode, teamStateNode, curStateNode, actorPreviewNode1, actorPreviewNode2;
    Camera? actorCamera1, actorCamera2;
    SceneObject? actorOriginalObj;
    Routine? lineUp;
    // The heroes asked for last, and how many of them have come. Closing interrupts them, opening lets them go on.
    string[] entries = [];
    int next;
    string curShowState = Rank;
    int node1ActorCount = 2;
    bool isUseDetailPos, isFresh, isSecondsTurn;

    /// <summary>Call it before the first line-up.</summary>
    /// <param name="state">"Rank" puts two heroes on the first stage, anything else three.</param>
    public void SetShowState(string state)
    {
        curShowState = state;
        // Or the other layout would go on painting, later into somebody else's picture.
        SwitchCameras(false, false);
        (curStateNode, node1ActorCount) = state == Rank ? (rankStateNode, 2) : (teamStateNode, 3);
        if (curStateNode != null) curStateNode.Object.SetActive(true);
        (actorPreviewNode1, actorPreviewNode2) = (Below(curStateNode, "ActorPreview1"), Below(curStateNode, "ActorPreview2"));
        (actorCamera1, actorCamera2) = (Below(actorPreviewNode1, "Camera").OrNull()?.Object.Get<Camera>(), Below(actorPreviewNode2, "Camera").OrNull()?.Object.Get<Camera>());
        if (IsRunning) ShowPictures();
    }

    /// <param name="param">Uid, hero and god id of each hero: "7,12,0|7,15,3".</param>
    public void ShowArenaActors(string? param)
    {
        if (string.IsNullOrEmpty(param)) return;
        if (curStateNode == null) SetShowState(curShowState);
        foreach (var actor in curActorPreview)
            if (actor != null) Objects.Destroy(actor.Object);
        curActorPreview.Clear();
        Stop(lineUp);
        (entries, next) = (param.Split('|'), 0);
        if (IsRunning) lineUp = Run(CreateActors());
    }

    /// <summary>For the heroes shown from now on.</summary>
    public void UseArenaDetailPos(bool use) => isUseDetailPos = use;

    protected override void OnCreate()
    {
        actorOriginalObj = Transform.Find("ActorNode/Actor").OrNull()?.Object;
        (rankStateNode, teamStateNode) = (Transform.Find("ActorNode/RankState"), Transform.Find("ActorNode/TeamState"));
    }

    protected override void OnEnable()
    {
        ShowPictures();
        Stop(lineUp);
        if (next < entries.Length) lineUp = Run(CreateActors());
    }

    // They only idle, so it is enough to paint one picture in each frame. What a new one held before must not be seen.
    protected override void OnUpdate()
    {
        isSecondsTurn = !isSecondsTurn;
        SwitchCameras(isFresh || !isSecondsTurn, isFresh || isSecondsTurn);
        isFresh = false;
    }

    protected override void OnDisable()
    {
        rt1.Drop();
        rt2.Drop();
    }

    static Transform? Below(Transform? node, string name) => node.OrNull()?.Find(name);

    void ShowPictures()
    {
        rt1.Show(actorCamera1, targetImage1);
        rt2.Show(actorCamera2, targetImage2);
        SwitchCameras(true, true);
        isFresh = true;
    }

    void SwitchCameras(bool first, bool second)
    {
        if (actorCamera1 != null) actorCamera1.Enabled = first;
        if (actorCamera2 != null) actorCamera2.Enabled = second;
    }

    IEnumerator CreateActors()
    {
        yield return EndOfFrame.Wait;
        while (next < entries.Length)
        {
            var i = next++;
            if (entries[i].Split(',') is not [var uid, var hero, var god] || !long.TryParse(uid, CultureInfo.InvariantCulture, out _)
                || !int.TryParse(hero, CultureInfo.InvariantCulture, out var heroId) || !int.TryParse(god, CultureInfo.InvariantCulture, out var godId))
            {
                EngineLog.Error($"The line-up ends at entry {i + 1}, \"{entries[i]}\": it is no uid, hero and god id");
                next = entries.Length;
                yield break;
            }
            CreateHeroActor(i, heroId, godId);
            if (SettingConfig.DisplayQuality < 1) continue;
            yield return EndOfFrame.Wait;
            yield return EndOfFrame.Wait;
        }
    }

    void CreateHeroActor(int i, int heroId, int godId)
    {
        var (stage, camera) = i < node1ActorCount ? (actorPreviewNode1, actorCamera1) : (actorPreviewNode2, actorCamera2);
        var name = (isUseDetailPos ? "DetailPos" : "Pos") + (i + 1);
        var place = Below(stage, name);
        if (place == null || actorOriginalObj == null)
        {
            EngineLog.Error($"{Object.Name} has no {name} for hero {heroId}");
            return;
        }
        var copy = Objects.Copy(actorOriginalObj, place);
        copy.Name = $"{heroId}";
        var actor = copy.Get<ActorPreview>()!;
        actor.InitHeroActor(heroId, godId, camera, false);
        curActorPreview.Add(actor);
    }
}
