/*
 * Shows an emoji to the whole town if Signs, which ShowHeroSoulRing also uses, admits another now.
 */
namespace HomeServer;

sealed class NearbyEmoji(HomeClock clock) : PlayerAnswer<MSG_CG_NEARBY_EMOJI>
{
    protected override void Take(Player player, MSG_CG_NEARBY_EMOJI ask)
    {
        if (player.Town.Has(player) && player.Signs.Add(clock.Now)) player.Town.ToAll(new MSG_ZGC_NEARBY_EMOJI { EmojiId = ask.EmojiId, InstanceId = player.Walker.Id });
    }
}
