/*
 * Sends a player's requests straight to the local gate server and checks the movement or the
 * answer that follows. The constructor makes the player the host's current one and collects the
 * records the host writes, so a test reads the latest answer from the end of that list. Movement
 * gives no answer to read here and is followed through the player's state machine instead.
 */
using Google.Protobuf;
using Message.Client.Protocol.CGate;

namespace Zone.Tests.Gate;

public class LocalGateServerTests : DungeonTest
{
    readonly PlayerChar player;
    readonly List<IMessage> answers = [];

    public LocalGateServerTests()
    {
        player = Join(new FieldMap(Sample, 1), 1);
        player.SetNatureBaseValue(NatureType.PRO_SPD, 20000);
        Host.Player = player;
        Host.Written = (_, record) => answers.Add(record);
    }

    [Theory]
    [InlineData(2.5f, 3.5f, true)]
    [InlineData(-9, 3, false)]
    public void A_player_moves_to_the_very_point_if_its_cell_is_free(float x, float y, bool moves)
    {
        player.SetPosition(new(2, 2));
        LocalGateServer.Inst.OnCharacterMove(new() { X = x, Y = y });
        player.FsmUpdate(0);
        Assert.Equal(moves, player.InRunningState);
        // Ten seconds are ample for the way at this speed. The player must stop at exactly 2.5,
        // 3.5, or still be at 2, 2 when the target was refused.
        player.FsmUpdate(10);
        Assert.Equal(moves ? new(x, y) : new Vec2(2, 2), player.Position);
    }

    [Fact]
    public void A_hero_skill_is_always_answered()
    {
        player.InitHero([new() { Id = 1001 }]);
        // Each order gets one step further: the hero is missing, then its skills, then the energy,
        // until the order succeeds.
        Assert.Equal(ErrorCode.NoSuchHero, Order(1002, 5101));
        var hero = player.HeroMng.AddHero(1001, null)!;
        Assert.Equal(ErrorCode.SkillNotExist, Order(1001, 5101));
        hero.InitSkillManager();
        var skill = hero.SkillManager!.GetSkill(5101)!;
        Assert.Equal(ErrorCode.CheckSkillFailed, Order(1001, 5101));
        skill.SetEnergyEnough();
        Assert.Equal(ErrorCode.CheckSkillFailed, Order(1001, 5001));
        hero.InitBaseBattleInfo();
        // The skill is looked up again after InitBaseBattleInfo, so the energy goes to the one the
        // manager holds now.
        hero.SkillManager!.GetSkill(5101)!.SetEnergyEnough();
        Assert.Equal(ErrorCode.Success, Order(1001, 5101));
        Assert.Equal(FsmStateType.HERO_ATTACK, hero.FsmManager!.NextStateType);
        Assert.Equal(ErrorCode.CheckSkillFailed, Order(1001, 5101));

        ErrorCode Order(int heroId, int skillId)
        {
            LocalGateServer.Inst.OnCastHeroSkill(new() { HeroId = heroId, SkillId = skillId });
            return (ErrorCode)((MSG_ZGC_CAST_HERO_SKILL)answers[^1]).Result;
        }
    }

    [Fact]
    public void A_player_without_skills_is_refused()
    {
        LocalGateServer.Inst.OnCastSkill(new MSG_CG_CAST_SKILL { SkillId = 5 });
        // Protobuf messages compare by their fields, so this checks the id and the result
        // together.
        Assert.Equal(new MSG_ZGC_CAST_SKILL { SkillId = 5, Result = 2 }, answers[^1]);
    }
}
