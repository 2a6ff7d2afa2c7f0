/*
 * Checks buffs whose attack bonus follows the number of enemies or allies on the battlefield.
 * Start loads a single row with the given kind and makes the hero cast it on itself, and Attack
 * reads the added part of the attribute alone, so it must return to 0 when the buff ends. Deaths
 * and damage are then reported to the hero to see when the count changes.
 */
namespace Zone.Tests.Buffs;

/// <summary>Buffs that count who is there.</summary>
public class HeadCountBuffTests : BattlefieldTest
{
    long Attack => hero.GetNatureAddedValue(NatureType.PRO_ATK);

    void Start(BuffType type, string columns)
    {
        Load("Buff", $"<t id='1' BuffType='{(int)type}' OverlayType='1' s='10' SpecConType='0' RefuseReplaceType='0' {columns}/>");
        hero.InitTrigger();
        hero.AddBuff(hero, 1, 1);
        hero.BuffManager!.Update(0);
    }

    [Fact]
    public void An_enemy_that_was_never_counted_takes_nothing_with_it()
    {
        void Die(Monster monster)
        {
            dungeon.MonsterList.Remove(monster.InstanceId);
            hero.DispatchFieldObjectDeadMessage(monster);
        }

        var first = AddMonster(1);
        Start(BuffType.EnhanceAtkByEnemyCount, "c='100'");
        Assert.Equal(100, Attack);
        Die(first);
        // Both arrive after the buff started and are not counted yet, so the second one's death
        // must leave 0 and not -100.
        var (second, third) = (AddMonster(1), AddMonster(2));
        Die(second);
        Assert.Equal(0, Attack);
        // Dealing damage makes the buff count again, and the third monster now brings 100.
        hero.DispatchAnySkilDoDamageMsg(1, 1, third);
        Assert.Equal(100, Attack);
        hero.BuffManager!.Update(10);
        Assert.Equal(0, Attack);
    }

    [Fact]
    public void The_last_one_standing_keeps_the_attack_of_the_party()
    {
        var others = new[] { AddHero(1), AddHero(2) };
        Start(BuffType.EnhanceAtkByAllyCount, "m='1000' c='1000'");
        foreach (var (fallen, attack) in new[] { (others[0], 1100), (others[1], 1100) })
        {
            fallen.CheckDead();
            Repeatable.Tick(1);
            hero.BuffManager!.Update(1);
            Assert.Equal(attack, Attack);
        }
        hero.BuffManager!.Update(10);
        Assert.Equal(0, Attack);
    }
}
