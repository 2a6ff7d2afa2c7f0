/*
 * Checks how a map spreads buffs from a caster to its allies through domains and halos, and when
 * it takes them back. The constructor loads two domains that share buff 9901, then puts two heroes
 * of one player on the map. The tests act through the map and follow the ally's buff manager,
 * which needs an update to start or finish what the map has asked for.
 */
namespace Zone.Tests.Domains;

public sealed class DomainTests : DungeonTest
{
    readonly DungeonMap map;
    readonly Hero caster;
    readonly Hero ally;

    public DomainTests()
    {
        Load("Domain", """
            <t id='901' TargetType='2' EventType='1' EventParam='9901'/>
            <t id='902' TargetType='3' EventType='1' EventParam='9901'/>
            """);
        Load("Buff", $"""
            <t id='9901' BuffType='{(int)BuffType.Silent}' OverlayType='1' s='100' MaxPileNum='0' RefuseReplaceType='0' SpecConType='0'/>
            <t id='9902' BuffType='{(int)BuffType.Silent}' OverlayType='1' s='100' MaxPileNum='0' RefuseReplaceType='0' SpecConType='0'/>
            """);
        map = new(Sample, 1);
        var player = Join(map, 1);
        (caster, ally) = (AddHero(player, 1), AddHero(player, 2));
    }

    Hero AddHero(PlayerChar player, int id)
    {
        var hero = new Hero(player, new HeroInfo { Id = id });
        map.AddHero(hero);
        hero.InitBaseBattleInfo();
        return hero;
    }

    [Fact]
    public void A_domain_is_raised_once_and_its_buffs_go_with_its_caster()
    {
        map.DomainEffect(caster, 901, 1, 1);
        ally.BuffManager!.Update(0);
        Assert.True(ally.BuffManager.HaveBuff(9901));
        ally.BuffManager.RemoveBuffsById(9901);
        ally.BuffManager.Update(0);
        // Domain 901 still stands, so raising it again does nothing. A queued buff would already
        // show in HaveBuff, hence no update is needed before the check.
        map.DomainEffect(ally, 901, 1, 1);
        Assert.False(ally.BuffManager.HaveBuff(9901));

        // The refused call did not make the ally a caster of 901, so removing the ally's domains
        // leaves it standing.
        map.RemoveDomain(ally);
        Assert.True(map.DomainManager.HaveDomain(901));
        // Frees the id, so the ally can now raise 901 itself and lose the buff with it.
        map.RemoveDomain(caster);
        map.DomainEffect(ally, 901, 1, 1);
        ally.BuffManager.Update(0);
        map.RemoveDomain(ally);
        ally.BuffManager.Update(0);
        Assert.False(ally.BuffManager.HaveBuff(9901));
    }

    [Fact]
    public void A_domain_that_reaches_nobody_still_takes_its_id()
    {
        map.DomainEffect(caster, 902, 1, 1);
        Assert.True(map.DomainManager.HaveDomain(902));
    }

    [Fact]
    public void Allies_get_a_halo_once_and_lose_it_when_its_caster_dies()
    {
        map.AddHola(caster, 9902, 1);
        ally.BuffManager!.Update(0);
        Assert.True(ally.BuffManager.HaveBuff(9902));
        // The ally already has the halo's buff, so applying halos again must not queue a second
        // one.
        map.HolaEffect(ally);
        Assert.False(ally.BuffManager.InAddBuffList(9902));

        // The message names the ally as the dead one, so the halo stays; it ends when the message
        // names the caster.
        caster.DispatchMessage(TriggerMessageType.Dead, ally);
        Assert.True(caster.HolaManager!.HadAddedHold(ally, 9902));
        caster.DispatchMessage(TriggerMessageType.Dead, caster);
        ally.BuffManager.Update(0);
        Assert.False(ally.BuffManager.HaveBuff(9902));
    }
}
