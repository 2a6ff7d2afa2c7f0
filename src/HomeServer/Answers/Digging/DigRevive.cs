/*
 * Grants a revival by marking the open run; without a run, or with one already marked, it answers
 * NotAllowed.
 */
namespace HomeServer;

/// <summary>Once in a run.</summary>
sealed class DigRevive : LastingAnswer<MSG_CG_SHOVEL_GAME_REVIVE>
{
    protected override void Take(Player player, MSG_CG_SHOVEL_GAME_REVIVE ask)
    {
        var isGranted = player.Dig is { IsRevived: false };
        // Replaces the record, so the same run in KnownDig stays unmarked.
        if (isGranted) player.Dig = player.Dig! with { IsRevived = true };
        player.Send(new MSG_ZGC_SHOVEL_GAME_REVIVE { Result = (int)(isGranted ? ErrorCode.Success : ErrorCode.NotAllowed) });
    }
}
