/*
 * Counts taps from the first one on and decides, when the time window closes, whether to open the
 * address panel. Confirming there points the protocol at the typed server, renews the login if the
 * target has changed, drops the connection and stores the address. SetInputText reads that address
 * back when the next panel is made.
 */
using System.Globalization;

/// <summary>Lets a tester type the address of a login server, after five quick taps.</summary>
public class ChangeServerCtr : Script
{
    const string SettingKey = "LoginIpAddress";
    const int Taps = 5;

    /// <summary>The last panel made.</summary>
    public static ChangeServerCtr? instance;

    static ChangeServerCtr() => Statics.Reset(typeof(ChangeServerCtr));

    /// <summary>Seconds within which the taps must come.</summary>
    public float timeCD = 1;

    InputField ipInput = null!, portInput = null!;
    Transform addressPanel = null!, tapArea = null!;
    int taps;
    float time;

    protected override void OnCreate()
    {
        instance = this;
        (addressPanel, tapArea) = (Transform.Child(0), Transform.Child(1));
        ipInput = addressPanel.Child(1).Object.Get<InputField>()!;
        portInput = addressPanel.Child(2).Object.Get<InputField>()!;
        addressPanel.Child(3).Object.Get<Button>()!.OnClick.Add(ChangeIpClick);
        tapArea.Object.Get<Button>()!.OnClick.Add(() => taps++);
        SetInputText();
    }

    protected override void OnUpdate()
    {
        if (!CFG.debugMode || taps == 0) return;
        time += Time.Delta;
        if (time < timeCD) return;
        // Judged only once the window has closed, so five taps within 0.3 seconds still wait out
        // timeCD; fewer are forgotten and the count starts anew.
        var isAsked = taps >= Taps && SDKUtil.Inst.CurChannelID is ("" or "0");
        (time, taps) = (0, 0);
        if (!isAsked) return;
        addressPanel.Object.SetActive(true);
        tapArea.Object.SetActive(false);
        CFG.loginInput = true;
    }

    /// <summary>Does nothing for a port that isn't one.</summary>
    public void ChangeIpClick()
    {
        if (!ushort.TryParse(portInput.Text, CultureInfo.InvariantCulture, out var port)) return;
        // Needs a protocol, so NET.Init must have run. The new address has to stand before
        // Disconnect, after which the protocol connects again by itself.
        NET.Protocol!.serverInfo = new(NET.Protocol.serverInfo?.serverId ?? 0, ipInput.Text, port);
        var isListed = ServerManager.Instance.GetAllServerList().Exists(item => (item.ip, item.port) == (ipInput.Text, port));
        // Null stands for a server from the list; only an unlisted address is kept as typed.
        GoTo(isListed ? null : $"{ipInput.Text}:{port}");
        NET.Protocol.Disconnect();
        StoredSettings.Set(SettingKey, ipInput.Text + "|" + portInput.Text);
    }

    public void ShowIp(string ip, string port) => (ipInput.Text, portInput.Text) = (ip, port);

    public void SetInputText()
    {
        // The first row of ServerList serves only while nothing is stored. A stored text that
        // isn't two parts joined by | leaves the fields as they are.
        if (!StoredSettings.Has(SettingKey))
        {
            if (DataListManager.Inst.GetDataList("ServerList")?.GetByIndex(0) is { } row) ShowIp(row.GetString("IP"), row.GetString("Port"));
        }
        else if (StoredSettings.GetText(SettingKey).Split('|') is [var ip, var port]) ShowIp(ip, port);
    }

    static void GoTo(string? typed)
    {
        // The same target keeps its login.
        if (PlayedServer.Typed == typed) return;
        PlayedServer.Typed = typed;
        // The proof in hand is still that for the one before.
        if (SDKUtil.Inst.IsLogin) SDKUtil.Inst.SdkLogin();
    }
}
