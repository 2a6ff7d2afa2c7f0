/*
 * Leads to each mode by a button: to the characters by an event, to the others by handing
 * LoadingManager an enter-zone message with just the map number set.
 */
using CustomEventSystem;
using Message.Gate.Protocol.GateC;

/// <summary>A button for each mode.</summary>
[Unbuilt]
public class LoginStandIn : Panel_Lua
{
    public void EnterCharacter()
    {
        SetVisible(false);
        EventManager.Dispatch(EventConst.CHANGE_SELECT_CHARACTER);
    }

    public void EnterTown() => Enter(1001);
    public void EnterBattle() => Enter(9002);
    public void EnterReplay() => Enter(2801);

    static void Enter(int zone) => LoadingManager.Inst.StartLoading(new MSG_GC_ENTER_ZONE { MapId = zone });
}
