using Message.Client.Protocol.CGate;
using ServerShared.Map;

namespace ZoneServerLib;

/// <summary>The client's requests enter the simulation here, between two frames.</summary>
/// <remarks>A request goes back to its pool afterwards: copy what is kept.</remarks>
public partial class LocalGateServer
{
    static LocalGateServer? inst;

    PlayerChar? curPlayer;

    public static LocalGateServer Inst => inst ??= new();

    public void SetPlayer(PlayerChar? player) => curPlayer = player;

    public void OnMapLoadingDone(MSG_CG_MAP_LOADING_DONE msg)
    {
        if (curPlayer == null) return;
        if (ZoneHost.Inst.IsSoloDungeon()) ZoneHost.Inst.CreateDungeon(msg.MapId);
        ZoneHost.Inst.OnStartBattle();
    }

    public void OnResponse_DungeonBattleData(MSG_CG_DUNGEON_BATTLE_DATA msg) => ZoneHost.Inst.Player?.Request_BattleDungeonData();

    /// <summary>Sends the player straight to a walkable cell. A refused request gets no answer.</summary>
    public void OnCharacterMove(MSG_CG_CHARACTER_MOVE msg)
    {
        if (ZoneHost.Inst.Player is not { IsMapLoadingDone: true, IsLeavingMap: false, CurrentMap: { } map } player
            || player is { InDungeon: true, IsDead: true } || !player.CanMove())
            return;
        var destination = new Vec2(msg.X, msg.Y);
        var cell = BaseMap.VectorToGridPos(destination);
        if (!map.IsWalkableAt(cell.x, cell.y)) return;
        player.MoveHandler.NeedFindPath = false;
        player.SetDestination(destination, MoveType.COMMON);
        player.FsmManager?.SetNextFsmStateType(FsmStateType.RUN, true);
    }

    public void DungeonSkipBattle()
    {
        if (ZoneHost.Inst.Player is { CurDungeon: { } dungeon } player && dungeon.CanSkipBattle())
            dungeon.SkipBattle(player);
    }
}
