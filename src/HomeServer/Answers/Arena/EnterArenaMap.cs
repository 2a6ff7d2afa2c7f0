namespace HomeServer;

/// <summary>Fights for the place of one who was offered. Only a refusal is answered; else the battle itself comes.</summary>
sealed class EnterArenaMap(Arena arena, Travel travel) : PlayerAnswer<MSG_CG_ENTER_ARENA_MAP>
{
    protected override void Take(Player player, MSG_CG_ENTER_ARENA_MAP ask)
    {
        var foe = player.Challengers.ElementAtOrDefault(ask.Index - 1);
        var result = foe == 0 ? ErrorCode.NotExist : travel.ToDungeon(player, arena.FightOf(foe).ID, foe);
        if (result != ErrorCode.Success) player.Send(new MSG_ZGC_CREATE_DUGEON { Result = (int)result });
    }
}
