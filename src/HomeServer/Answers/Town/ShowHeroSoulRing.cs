namespace HomeServer;

/// <summary>The rings of the figure that somebody walks as lie round its feet for a moment, and all in town see them.</summary>
sealed class ShowHeroSoulRing(Rings rings, HomeClock clock) : PlayerAnswer<MSG_CG_SHOW_HERO_SOULRING>
{
    protected override void Take(Player player, MSG_CG_SHOW_HERO_SOULRING ask)
    {
        if (!player.Town.Has(player) || !player.Signs.Add(clock.Now)) return;
        var worn = rings.WornBy(player.Uid, player.Character.HeroId);
        var shown = worn.Select(ring => new HERO_SOULRING_INFO { Position = ring.Place, Year = ring.Year });
        player.Town.ToAll(new MSG_ZGC_SHOW_HERO_SOULRING { InstanceId = player.Walker.Id, SoulRings = { shown } });
    }
}
