/*
 * Checks how a manager pairs two heroes, offers them a tree of jobs and strikes when a path
 * through it is lit. Tests advance the manager, light nodes by job with CheckEnableMixSkill and
 * read the offers from the collected messages; an offer with an empty tree ends the one before.
 * Some replace the ordinary manager with PatientMixSkillManager, which is stricter about whom it
 * pairs and waits for a foe.
 */
using System.Linq;
using DataProperty;
using Google.Protobuf;

namespace Zone.Tests.MixSkills;

public class MixSkillManagerTests : BattlefieldTest
{
    readonly List<IMessage> sent = [];
    readonly MixSkillModel model;
    MixSkillManager manager;

    public MixSkillManagerTests()
    {
        Load("MixSkillPolicy", "<t id='77' Buffs='7' S='1' K='100' F='5' L='1' EnableLeftTime='8'/>");
        Load("MixSkillHero", "<t id='99' Hero_1='2' Hero_2='1'/>");
        MixSkillLibrary.Init();
        Load("Buff", "<t id='7' BuffType='12' OverlayType='3' s='10' SpecConType='0'/>");
        model = new(DataListManager.Inst.GetData("MixSkillPolicy", 77)!);
        manager = new(dungeon, model);
        dungeon.PcList.Add(player.InstanceId, player);
        dungeon.Start();
        // Hooked up last, so that the list holds nothing from the setup and an empty list means
        // that no offer was made.
        Host.Written = (_, record) => sent.Add(record);
    }

    MSG_ZGC_MIX_SKILL LastOffer() => sent.OfType<MSG_ZGC_MIX_SKILL>().Last();

    /// <summary>
    /// Advances the manager only. The dungeon stands still, so no fighter acts or dies by itself.
    /// </summary>
    void Run(int seconds)
    {
        for (var i = 0; i < seconds; i++)
            manager.Update(1);
    }

    /// <summary>With a hero of each job, who are there before anybody offers them a tree.</summary>
    void BePatient()
    {
        Load("HeroCard", string.Concat(Enumerable.Range(1, 4).Select(i => $"<h id='{i}' Job='{i}' StepSpecial='0'/>")));
        // Drops the hero of the base class too, which leaves exactly one hero for each of the jobs
        // 1 to 4.
        dungeon.HeroList.Clear();
        for (var i = 1; i <= 4; i++) AddHero(i, i).HeroDataModel.hero = HeroLibrary.GetHeroModel(i);
        manager = new PatientMixSkillManager(dungeon, model);
    }

    /// <summary>
    /// Needs a pair, so it adds a partner if there is none. Three seconds bring an offer, and its
    /// first three nodes are one path: the root, a branch and a leaf.
    /// </summary>
    void LightAll()
    {
        if (dungeon.HeroList.Count < 2) AddHero(1, 2);
        Run(3);
        foreach (var node in LastOffer().Tree.Take(3).ToArray())
            manager.CheckEnableMixSkill(node.Job);
    }

    [Fact]
    public void Nobody_is_paired_alone_or_with_the_dead()
    {
        var partner = AddHero(1, 2);
        partner.CheckDead();
        // Far longer than the 3 seconds in which a living pair gets its offer.
        Run(20);
        Assert.Empty(sent);
    }

    /// <summary>
    /// The only monster is dead, and still the ordinary manager strikes and ends the offer as soon
    /// as the path is lit.
    /// </summary>
    [Fact]
    public void Only_patience_minds_an_empty_field()
    {
        AddMonster(50).CheckDead();
        LightAll();
        Assert.Single(sent.OfType<MSG_ZGC_MIX_SKILL_EFFECT>());
        Assert.Empty(LastOffer().Tree);
    }

    /// <summary>
    /// Two things hold the offer back in turn: a dead monster still in the list, then a set
    /// SuccessTimer. Once both are gone, the whole tree of seven comes within 2 seconds.
    /// </summary>
    [Fact]
    public void Nothing_is_offered_once_the_last_foe_has_fallen()
    {
        BePatient();
        var last = AddMonster(50);
        last.CheckDead();
        Run(20);
        dungeon.MonsterList.Remove(last.InstanceId);
        dungeon.SuccessTimer = 1;
        Run(20);
        Assert.Empty(sent);
        dungeon.SuccessTimer = 0;
        Run(2);
        Assert.Equal(7, LastOffer().Tree.Count);
    }

    [Fact]
    public void Patience_offers_only_what_each_hero_can_light_once()
    {
        BePatient();
        Run(3);
        var jobs = LastOffer().Tree.Select(node => node.Job).ToArray();
        // The tree is stored branch by branch: 0 is the root, 1 and 4 its children, 2 and 3 the
        // leaves of 1, 5 and 6 those of 4. No path may ask for the same job twice, as each hero
        // lights only one node.
        foreach (var (branch, leaf) in new[] { (1, 2), (1, 3), (4, 5), (4, 6) }) Assert.Distinct([jobs[0], jobs[branch], jobs[leaf]]);
        sent.Clear();
        manager = new PatientMixSkillManager(dungeon, model);
        // Two living heroes cannot light three nodes with one each, so no offer may come.
        foreach (var one in dungeon.HeroList.Values.Skip(2)) one.CheckDead();
        Run(20);
        Assert.Empty(sent);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Only_patience_never_pairs_the_players_own_figure(bool isPatient)
    {
        BePatient();
        // Whoever could go with hero 1 is the figure alone.
        player.HeroId = 2;
        dungeon.HeroList.Values.Single(one => one.HeroId == 2).CheckDead();
        // BePatient left the patient manager in place; the ordinary one takes over for the other
        // case and does make an offer.
        if (!isPatient) manager = new(dungeon, model);
        Run(20);
        Assert.Equal(isPatient, sent.Count == 0);
    }

    [Fact]
    public void Jobs_light_a_path_and_its_end_strikes_every_enemy()
    {
        var partner = AddHero(1, 2);
        var monster = AddMonster(50);
        foreach (var fighter in new FieldObject[] { hero, partner, monster })
        {
            fighter.SetNatureBaseValue(NatureType.PRO_HP, 1000);
            fighter.InBattle = true;
        }
        hero.HeroInfo.Level = partner.HeroInfo.Level = 1;
        Run(3);
        var offer = LastOffer();
        // Times are in milliseconds: the 8 seconds of EnableLeftTime are sent as 8000.
        Assert.Equal((8000, 8000, 7), (offer.LeftTime, offer.TotalTime, offer.Tree.Count));
        // Sorted on both sides, because either hero may be named first.
        Assert.Equal(new[] { hero.InstanceId, partner.InstanceId }.Order(), new[] { offer.InstanceId1, offer.InstanceId2 }.Order());

        manager.Update(0.5f);
        manager.CheckEnableMixSkill(offer.Tree[0].Job);
        manager.Update(0.25f);
        manager.BroadcastTreeInfo();
        // What was left before the node was lit; then the time has begun anew.
        Assert.Equal([7500, 7750], sent.OfType<MSG_ZGC_MIX_SKILL>().TakeLast(2).Select(o => o.LeftTime));
        foreach (var node in new[] { 1, 2 })
            manager.CheckEnableMixSkill(offer.Tree[node].Job);
        // The third node completes the path: the monster falls from 1000 to 900 and carries buff
        // 7, and an empty offer closes the tree.
        Assert.Equal((900, true), (monster.GetHp(), monster.BuffManager!.HaveBuff(7)));
        Assert.Equal(new MSG_ZGC_MIX_SKILL(), LastOffer());
        Run(100);
        Assert.Equal(new MSG_ZGC_MIX_SKILL(), LastOffer());
    }

    [Fact]
    public void Between_two_waves_a_whole_tree_waits_for_the_next_foe()
    {
        BePatient();
        LightAll();
        // Well beyond the 8 seconds of an offer, but a tree that is wholly lit does not run out
        // while it waits.
        Run(20);
        var unborn = AddMonster(50);
        // A monster still being born does not count as a foe, so the tree stays whole and no
        // strike comes yet.
        unborn.Borning = true;
        Run(1);
        Assert.Equal(3, LastOffer().Tree.Count(node => node.Enabled));
        Assert.Empty(sent.OfType<MSG_ZGC_MIX_SKILL_EFFECT>());
        unborn.Borning = false;
        Run(2);
        Assert.Single(sent.OfType<MSG_ZGC_MIX_SKILL_EFFECT>());
        Assert.Empty(LastOffer().Tree);
    }

    [Fact]
    public void A_whole_tree_whose_hero_falls_ends_without_looking_whole()
    {
        BePatient();
        LightAll();
        ((Hero)dungeon.GetFieldObject(LastOffer().InstanceId1)!).CheckDead();
        Run(1);
        // One node is put out before the empty offer ends the tree. A client that saw 3 lit nodes
        // followed by the end could take it for a strike.
        Assert.Equal([3, 2, 0], sent.OfType<MSG_ZGC_MIX_SKILL>().TakeLast(3).Select(offer => offer.Tree.Count(node => node.Enabled)));
        Assert.Empty(sent.OfType<MSG_ZGC_MIX_SKILL_EFFECT>());
    }
}
