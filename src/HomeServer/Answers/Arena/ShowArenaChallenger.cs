/*
 * Sends the description and team of one opponent from the list that GetArenaChallengers left on
 * the player.
 */
namespace HomeServer;

/// <summary>The heroes of one who was offered.</summary>
sealed class ShowArenaChallenger(Arena arena) : PlayerAnswer<MSG_CG_SHOW_ARENA_CHALLENGER>
{
    protected override void Take(Player player, MSG_CG_SHOW_ARENA_CHALLENGER ask)
    {
        var reply = new MSG_ZGC_ARENA_CHALLENGER_HERO_INFO { Result = (int)ErrorCode.NotExist };
        // Of three offered, index 3 reads element 2; 0 or 4 gives the default 0, which means
        // nobody and leaves NotExist standing.
        var foe = player.Challengers.ElementAtOrDefault(ask.Index - 1);
        if (foe != 0)
        {
            (reply.Result, reply.Info) = ((int)ErrorCode.Success, arena.Describe(foe));
            reply.Info.Index = ask.Index;
            reply.HeroList.Add(arena.TeamOf(foe).Select(hero => new CHALLENGER_HERO_INFO { Id = hero.Id, Level = hero.Level, EquipIndex = hero.Defence }));
        }
        player.Send(reply);
    }
}
