/*
 * Takes a hero out of his resonance grid through Resonance.Set, names the grid in the reply, and
 * sends the hero in Done.
 */
namespace HomeServer;

sealed class SubResonance(Keepers keepers, Resonance resonance) : Deed<MSG_CG_SUB_RESONANCE, MSG_ZGC_SUB_RESONANCE>(keepers.Database)
{
    protected override MSG_ZGC_SUB_RESONANCE Echo(MSG_CG_SUB_RESONANCE ask) => new() { HeroId = ask.HeroId };

    protected override ErrorCode Do(Player player, MSG_CG_SUB_RESONANCE ask, MSG_ZGC_SUB_RESONANCE reply)
    {
        var result = resonance.Set(player.Uid, ask.HeroId, false, out var grid);
        // Filled in on failure too; the grid is then 0, because Set starts with that.
        reply.ResonanceGridInfo = new() { GridIndex = grid };
        return result;
    }

    protected override void Done(Player player, MSG_CG_SUB_RESONANCE ask) => keepers.Purse.TellHero(player, ask.HeroId);
}
