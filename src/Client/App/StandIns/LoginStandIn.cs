using CustomEventSystem;
using Message.Gate.Protocol.GateC;

/// <summary>A button for each mode, and one that leads back from there.</summary>
[Unbuilt]
public class LoginStandIn : PanelStandIn
{
    public SceneObject Back = null!;

    public void EnterCharacter()
    {
        Hide();
        EventManager.Dispatch(EventConst.CHANGE_SELECT_CHARACTER);
    }

    public void EnterTown() => Enter(1001);
    public void EnterBattle() => Enter(9002);
    public void EnterReplay() => Enter(2801);
    public void Return() => EventManager.Dispatch(EventConst.RESTART_LOGIN);

    protected override void Show(object? param)
    {
        base.Show(param);
        Back.SetActive(false);
    }

    protected override void Hide()
    {
        base.Hide();
        Back.SetActive(true);
    }

    static void Enter(int zone) => LoadingManager.Inst.StartLoading(new MSG_GC_ENTER_ZONE { MapId = zone });
}
