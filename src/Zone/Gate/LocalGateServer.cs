using Message.Client.Protocol.CGate;

namespace ZoneServerLib;

/// <summary>The client's requests enter the simulation here, between two frames.</summary>
/// <remarks>A request goes back to its pool afterwards: copy what is kept.</remarks>
public class LocalGateServer
{
    static LocalGateServer? inst;

    public static LocalGateServer Inst => inst ??= new();

    public void SetPlayer(PlayerChar? player) => throw new NotImplementedException();

    public void OnMapLoadingDone(MSG_CG_MAP_LOADING_DONE msg) => throw new NotImplementedException();

    public void OnResponse_DungeonBattleData(MSG_CG_DUNGEON_BATTLE_DATA msg) => throw new NotImplementedException();

    public void OnCastSkill(MSG_CG_CAST_SKILL msg) => throw new NotImplementedException();

    public void OnCharacterMove(MSG_CG_CHARACTER_MOVE msg) => throw new NotImplementedException();

    public void OnCastHeroSkill(MSG_CG_CAST_HERO_SKILL msg) => throw new NotImplementedException();

    public void DungeonSkipBattle() => throw new NotImplementedException();
}
