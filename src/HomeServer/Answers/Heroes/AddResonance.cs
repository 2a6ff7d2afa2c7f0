/*
 * Puts a hero into a free resonance grid. Resonance.Set chooses the grid and gives the result; its
 * number is dropped here, and Done sends the hero himself.
 */
namespace HomeServer;

sealed class AddResonance(Keepers keepers, Resonance resonance) : Deed<MSG_CG_ADD_RESONANCE, MSG_ZGC_ADD_RESONANCE>(keepers.Database)
{
    protected override MSG_ZGC_ADD_RESONANCE Echo(MSG_CG_ADD_RESONANCE ask) => new() { HeroId = ask.HeroId };

    protected override ErrorCode Do(Player player, MSG_CG_ADD_RESONANCE ask, MSG_ZGC_ADD_RESONANCE reply) =>
        resonance.Set(player.Uid, ask.HeroId, true, out _);

    protected override void Done(Player player, MSG_CG_ADD_RESONANCE ask) => keepers.Purse.TellHero(player, ask.HeroId);
}
