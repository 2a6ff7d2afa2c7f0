/*
 * Checks on each Detect call whether the player stands close enough to the door's position and, if
 * he stays, tries to send him on. The first look inside only marks him as inside; the next one
 * makes the try. Try compares his level and main task with the limits of the destination zone and
 * either shows a tip or lets Enter switch his state machine to the transfer state.
 */
using CustomEventSystem;

/// <summary>Takes the player to another zone who stays in the door for two looks in a row.</summary>
sealed class TransferDoor(NPCInfo info)
{
    // After a try the player has to leave the door first.
    bool isCheckTransfor = true;
    bool isInTransforArea;

    public void Detect(PCActor player)
    {
        var place = player.Transform.Position;
        if (GameUtil.DisPower(place.X, place.Z, info.cPos) > NPCActor.TRANSFERDOOR_TRIGGER_DIS_POWER) (isCheckTransfor, isInTransforArea) = (true, false);
        else if (!isInTransforArea) isInTransforArea = true;
        else if (isCheckTransfor)
        {
            // Cleared before the try, so a refused player isn't told again on each look while he
            // stays.
            isCheckTransfor = false;
            Try(player);
        }
    }

    void Try(PCActor player)
    {
        PLAYER.tempLookAngle = info.paramAngle;
        // Of "name:12||other" the part before the bars gives zone 12; an empty param gives zone 0.
        var param = Rows.Need("ZoneNPC", info.zoneNpcId)?.GetString("param") ?? "";
        if (Rows.Need("Zone", ZoneOf(param.Split("||")[0])) is not { } zone) return;
        int level = zone.GetInt("CrossLevelLimit"), task = zone.GetInt("CrossMainTaskIdLimit");
        if (player.playerInfo.level < level) Tell("map_crosslevellimit", level);
        else if (PLAYER.mainTaskId < task) Tell("map_crosstasklimit", DataListManager.Inst.GetData("Task_Text", task)?.GetString("TitleText"));
        else Enter(player);
    }

    void Enter(PCActor player)
    {
        if (PLAYER.IsUsingJoystick) PLAYER.DisableJoystick();
        if (player.FsmManager.CurFsmState.FsmStateType != FsmStateType.PC_TRANFOR)
            player.FsmManager.SetNextFsmStateType(FsmStateType.PC_TRANFOR, false, info.zoneNpcId);
        isInTransforArea = false;
    }

    // "name:12" or "name:12:…".
    static int ZoneOf(string destination) => destination.Split(':') is [not "", var zone, ..] ? IMCUtil.ToInt(zone) : 0;

    static void Tell(string text, object? limit) => EventManager.Dispatch(EventConst.FLOATING_TIPS, string.Format(TEXT.FLOAT(text), limit));
}
