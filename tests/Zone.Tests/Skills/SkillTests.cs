/*
 * Drives the skill manager and skill engine of a bare player through combos, energy and the queue
 * of skills to cast. Bind loads a row per skill, using the number of its type as its id, so Get
 * and the assertions can find a skill by type alone. Records written through the host hook are
 * kept as text, which lets a test count the messages and read their fields.
 */
namespace Zone.Tests.Skills;

public class SkillTests : ZoneTest
{
    sealed class Caster : PlayerChar
    {
        public Caster() : base(1) => InitBaseBattleInfo();

        /// <summary>
        /// Left empty so that this hook adds no skills, and a test works with the ones it binds
        /// itself.
        /// </summary>
        public override void BindSkills() { }
    }

    readonly Caster owner = new();
    readonly List<string> records = [];

    SkillManager Skills => owner.SkillManager!;
    SkillEngine Engine => owner.SkillEngine!;

    public SkillTests() => Host.Written = (_, record) => records.Add($"{record.GetType().Name} {record}");

    /// <summary>Adds skills with their type as id.</summary>
    void Bind(params (SkillType Type, string Columns)[] skills)
    {
        var rows = "";
        foreach (var (type, columns) in skills)
            rows += $"<t id='{(int)type}' Type='{(int)type}' PositionType='1' EffectList='1' {columns}/>";
        // Rows have to be in place before Skills.Add looks them up by id. Effect 1 is the one that
        // every skill row names in EffectList.
        Load("SkillEffect", "<t id='1'/>");
        Load("Skill", rows);
        foreach (var (type, _) in skills)
            Skills.Add((int)type, 1);
    }

    Skill Get(SkillType type) => Skills.GetSkill((int)type)!;

    [Fact]
    public void A_combo_goes_on_from_the_attack_before()
    {
        Bind((SkillType.Normal_Attack_1, "Energy='0' InitEnergy='0'"), (SkillType.Normal_Attack_2, "Energy='0' InitEnergy='0'"),
            (SkillType.Normal_Attack_3, "Energy='0' InitEnergy='0'"));
        Assert.Equal("1", Castable());
        Skills.AfterCasting(Get(SkillType.Normal_Attack_1), false);
        // After the first attack the second opens while the first stays castable. After the
        // second, the third takes its place, which gives "13".
        Assert.Equal("12", Castable());
        Skills.AfterCasting(Get(SkillType.Normal_Attack_2), false);
        Assert.Equal("13", Castable());
        // In the real body none of the three normal attacks passes the check.
        owner.InRealBody = true;
        Assert.Equal("", Castable());
    }

    string Castable()
    {
        // Ids are joined without a separator, so "12" stands for skills 1 and 2, but "101" is the
        // one skill with that id.
        var ids = "";
        foreach (var skill in Skills.SkillList.Values)
            if (Skills.Check(skill)) ids += skill.Id;
        return ids;
    }

    [Fact]
    public void A_skill_without_energy_in_its_row_is_always_ready()
    {
        Bind((SkillType.Normal_Skill_1, ""));
        Assert.Equal((0, 0, "101"), (Get(SkillType.Normal_Skill_1).Energy, Get(SkillType.Normal_Skill_1).GetEnergyLimit(), Castable()));
    }

    [Fact]
    public void Energy_ends_at_its_limit_and_the_record_says_so()
    {
        Bind((SkillType.Normal_Skill_2, "Energy='10' InitEnergy='8'"));
        var skill = Get(SkillType.Normal_Skill_2);
        // Adding int.MaxValue to the initial 8 would overflow an int. Ending at 10 shows that the
        // sum is held at the limit without wrapping below zero.
        skill.AddEnergy(int.MaxValue, true, false);
        Assert.Equal((10, true), (skill.Energy, skill.Check()));
        skill.ReduceEnergy(25, true, false);
        skill.ReduceEnergy(3, true, false); // nothing left: nothing to tell
        // A negative limit is raised to 0.
        skill.SetEnergyLimit(-4);
        Assert.Equal((0, 0), (skill.Energy, skill.GetEnergyLimit()));
        // The three records come from the gain, the first reduction and the new limit.
        Assert.Equal(3, records.Count);
        Assert.Contains("\"Energy\": 10, \"EnergyLimit\": 10", records[0]);
    }

    [Fact]
    public void However_many_rings_make_a_skill_cheaper_it_never_becomes_free()
    {
        Bind((SkillType.Normal_Skill_1, "Energy='5' InitEnergy='2'"), (SkillType.Normal_Skill_2, "Energy='0' InitEnergy='0'"));
        List<int> limits = [];
        foreach (var type in new[] { SkillType.Normal_Skill_1, SkillType.Normal_Skill_2 })
            for (var ring = 0; ring < 3; ring++)
            {
                // From 5 the first ring leaves 2, and the second would give -1 but stops at 1. A
                // limit that was 0 from the start stays 0 and is not lifted to 1.
                Skills.ReduceEnergyLimit(type, 3);
                limits.Add(Get(type).GetEnergyLimit());
            }
        Assert.Equal([2, 1, 1, 0, 0, 0], limits);
    }

    [Fact]
    public void An_active_skill_feeds_the_first_one_and_a_normal_attack_all()
    {
        Bind((SkillType.Normal_Skill_1, "Energy='50' InitEnergy='0'"), (SkillType.Normal_Skill_2, "Energy='10' InitEnergy='10' AddEnergy='20'"),
            (SkillType.Body, "Energy='5' InitEnergy='0'"), (SkillType.Normal_Attack_1, "Energy='0' InitEnergy='0'"));
        // Starting the cast spends the 10 energy of the second skill, and its AddEnergy of 20 goes
        // to the first.
        Skills.StartCasting(Get(SkillType.Normal_Skill_2));
        Assert.Equal((20, 0), (Skills.GetEnergy(SkillType.Normal_Skill_1), Skills.GetEnergy(SkillType.Normal_Skill_2)));
        records.Clear();
        // A normal attack gives 1 to both normal skills but nothing to the body skill. Captain was
        // never bound, and a missing skill reports int.MaxValue.
        Skills.AfterCasting(Get(SkillType.Normal_Attack_1), false);
        Assert.Equal((21, 1, 0, int.MaxValue), (Skills.GetEnergy(SkillType.Normal_Skill_1),
            Skills.GetEnergy(SkillType.Normal_Skill_2), Skills.GetEnergy(SkillType.Body), Skills.GetEnergy(SkillType.Captain)));
        // Both gains travel in a single record.
        Assert.Single(records);
    }

    /// <summary>
    /// The middle row fits 10000 / 100 * 0.5 / 2 = 25. With attack 0 the gain is held at the limit
    /// of 5000, and with no targets there is none.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 5000)] // nobody's attack: more than can be counted
    [InlineData(100, 2, 25)]
    [InlineData(100, 0, 0)]
    public void Damage_feeds_the_body_skill(int attack, int targets, int expected)
    {
        Bind((SkillType.Body, "Energy='5000' InitEnergy='0'"));
        // The ratio is static and outlives this test, hence the return to 0 at the end.
        TeamLibrary.EnergyHitRatio = 0.5f;
        owner.SetNatureBaseValue(NatureType.PRO_ATK, attack);
        Skills.AddHitBodyEnergy(10000, targets);
        Assert.Equal(expected, Skills.GetEnergy(SkillType.Body));
        TeamLibrary.EnergyHitRatio = 0;
    }

    [Fact]
    public void The_queue_gives_the_most_important_skill_and_of_equals_the_first()
    {
        const string full = "Energy='0' InitEnergy='0'";
        Bind((SkillType.Normal_Skill_2, $"Priority='5' {full}"), (SkillType.Normal_Skill_3, $"Priority='5' {full}"),
            (SkillType.Normal_Skill_1, $"Priority='1' {full}"), (SkillType.Captain, "Priority='9' Energy='7' InitEnergy='0'"));
        var trigger = new TriggerInHero(owner, 1);
        Engine.AddSkill((int)SkillType.Normal_Skill_2, trigger);
        Engine.AddSkill((int)SkillType.Normal_Skill_1, null);
        Engine.AddSkill((int)SkillType.Captain, null); // lacks energy
        // Time moves on between the two requests of priority 5, so Normal_Skill_2 counts as the
        // earlier and is fetched before Normal_Skill_3.
        BaseApi.Tick(1);
        Engine.AddSkill((int)SkillType.Normal_Skill_3, null);
        // The trigger handed in with a skill is stopped while that skill waits, and runs again
        // once the skill has started.
        Assert.Equal(TriggerState.Stop, trigger.State);

        foreach (var expected in new[] { SkillType.Normal_Skill_2, SkillType.Normal_Skill_3, SkillType.Normal_Skill_1 })
        {
            Assert.True(Engine.TryFetchOneSkill(out var skill, out var target, out _));
            Assert.Equal((expected, owner), (skill!.SkillModel.Type, target));
            // Reporting the start takes the skill out of the queue; otherwise the next fetch would
            // return it again.
            Engine.SkillStarted(skill.Id);
        }
        Assert.False(Engine.TryFetchOneSkill(out _, out _, out _));
        Assert.Equal(TriggerState.Start, trigger.State);
    }
}
