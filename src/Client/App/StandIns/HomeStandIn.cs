/*
 * Logs in by name alone. Enter stores the name and sets a LoginRoad going, which OnUpdate drives
 * in every frame. A refusal and a lost connection both end in BeginAnew, which shows the reason,
 * halts the road and connects again; the player then has to press Enter once more.
 */
using CustomEventSystem;

/// <summary>A field for the name, and a button that leads from there to the town.</summary>
[Unbuilt]
public class HomeStandIn : Script
{
    public InputField Player = null!;
    public Label Notice = null!;

    LoginRoad? road;

    public void Enter()
    {
        var name = Player.Text.Trim();
        if (name == "") return;
        CFG.lastLoginedID = PLAYER.accountName = name;
        Notice.Text = "";
        // Made at the first name and kept; later tries only set IsWanted again. NET.Protocol must
        // exist by then.
        road ??= new(NET.Protocol!) { Refused = Refuse };
        road.IsWanted = true;
    }

    protected override void OnCreate()
    {
        Player.Text = CFG.lastLoginedID;
        EventManager.AddListener(EventConst.DISCONNECT_TIPS, OnDisconnected);
    }

    protected override void OnUpdate() => road?.Process();

    protected override void OnDestroy()
    {
        road?.Dispose();
        EventManager.RemoveListener(EventConst.DISCONNECT_TIPS, OnDisconnected);
    }

    void Refuse(ErrorCode code) => BeginAnew(code switch
    {
        ErrorCode.BadToken => "这个名字属于别人",
        ErrorCode.NameExisted => "已经有人叫这个名字",
        ErrorCode.NameLength => "名字太长或太短",
        ErrorCode.BadWord => "这个名字不能用",
        _ => $"服务器不答应（{code}）",
    });

    void OnDisconnected(object? param) => BeginAnew("与服务器的连接断了");

    void BeginAnew(string reason)
    {
        Notice.Text = reason;
        // There is no road if the connection breaks before the first name was entered.
        if (road != null) road.IsWanted = false;
        PLAYER.Clear();
        NET.StartConnectBarrack();
    }
}
