/*
 * Runs the login scene. Beginning it starts the server manager, the music, the login panel, the
 * script and the connection, and then looks whether new resource and server lists are due. Their
 * answers come later through callbacks, possibly when another scene has taken over. From the last
 * step of BeginScene until EndScene an event can ask for the server list at once, without regard
 * to the interval.
 */
using System.Text.RegularExpressions;
using CustomEventSystem;
using HotFix;
using ServerShared;

/// <summary>Connects to the login server and opens its panel.</summary>
public class FrameWork_Login : IFrameWork
{
    static readonly TimeSpan checkInterval = TimeSpan.FromMinutes(2);
    /// <summary>
    /// Static, so the interval runs on across visits to the login, each of which has its own mode
    /// object. Null means that no visit has set a time yet.
    /// </summary>
    static DateTime? nextCheckRemoteTime;

    static FrameWork_Login() => Statics.Reset(typeof(FrameWork_Login));

    public override string ID => SceneType.SCENE_LOGIN;

    public override void BeginScene() => Begin(
        static () => ServerManager.Instance.Init(),
        static () =>
        {
            // At the first start the splash has begun the music.
            if (!ResManager.Inst.IsFirstLaunch()) SoundManager.Inst.PlayBGM("BGM_OP2");
            // Cleared only after the look above. Later scene changes then wait out the unload and
            // preload delays in FrameworkManager.PrepareScene, which a first launch skips.
            ResManager.Inst.SetFirstLaunch(false);
        },
        static () => EventManager.Dispatch(EventConst.OPEN_UI, UIPanelName.PANEL_LOGIN),
        static () => LuaManager.Inst.Call("FrameworkManager.BeginLogin"),
        static () => NET.StartConnectBarrack(),
        CheckRemote,
        static () => EventManager.AddListener(EventConst.UPDATE_SERVER_LIST_XML, UpdateServerList));

    public override void EndScene() => Guard.Each(
        static () => UI.OnEndScene(false),
        static () => SoundManager.Inst.Stop(),
        static () => EventManager.RemoveListener(EventConst.UPDATE_SERVER_LIST_XML, UpdateServerList),
        static () => LuaManager.Inst.Call("FrameworkManager.EndLogin"));

    static void CheckRemote()
    {
        if (!CFG.assetBundleMode) return;
        // The first visit only starts the clock: at 12:00 it sets 12:02 and fetches nothing. A
        // visit at 12:01 returns too, while one at 12:03 fetches both lists and sets 12:05.
        nextCheckRemoteTime ??= LocalClock.Now + checkInterval;
        if (nextCheckRemoteTime > LocalClock.Now) return;
        CheckResVersion();
        CheckServerList();
        nextCheckRemoteTime = LocalClock.Now + checkInterval;
    }

    static void CheckResVersion() => Fetch(AssetsUtil.ResXMLUrl, DownloadResCfgSuccess);
    static void CheckServerList() => Fetch(AssetsUtil.ServerListUrl, DownloadServerListSuccess);

    static void Fetch(string? url, Action<string> success)
    {
        if (!string.IsNullOrEmpty(url)) HttpPostGetManager.Inst.SendRequestAsync(url, success);
    }

    static void UpdateServerList(object? param)
    {
        if (CFG.assetBundleMode) CheckServerList();
    }

    static void DownloadResCfgSuccess(string content)
    {
        // The answer may arrive after the login was left, and is then dropped.
        if (!FrameworkManager.Inst.IsLoginFramework()) return;
        if (ResVersion(content) != ResVersion(AssetsUtil.ReadPersistResRes(AssetsUtil.ResXml))) EventManager.Dispatch(EventConst.CHECK_UPDATE_RES);
    }

    /// <summary>
    /// A missing list, or one in which the pattern finds nothing, gives an empty text, so two such
    /// lists count as equal.
    /// </summary>
    static string ResVersion(string? list) => Regex.Match(list ?? "", AssetsUtil.ResVersionPattern, RegexOptions.Singleline).Groups[1].Value;

    static void DownloadServerListSuccess(string content) => FetchedServers.Take(content);
}
