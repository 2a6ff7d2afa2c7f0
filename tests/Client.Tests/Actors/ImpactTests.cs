/*
 * Checks what a blow does to the struck actor and to the speed of time. Both tests bind two
 * monsters on a map and let two seconds pass, so that their models are there before the strike.
 */
namespace Client.Tests;

public sealed class ImpactTests
{
    [Theory]
    [InlineData(3, false, .02f)]
    [InlineData(40, true, .02f)]
    // A slow machine.
    [InlineData(40, true, .15f)]
    public void The_struck_one_bends_from_the_blow_and_a_great_one_holds_time_for_a_blink(long damage, bool isGreat, float frame)
    {
        using var field = new Field(Field.Dungeon);
        Field.Registry.BindMonster(Field.Monster(5, 8));
        Field.Registry.BindMonster(Field.Monster(6, 4));
        field.Step(2);
        var wolf = Field.Registry.GetActorById(5)!;
        var striker = Field.Registry.GetActorById(6)!;
        Assert.True(wolf.IsCreatedModel() && wolf.Object.ActiveInHierarchy);
        // With the animator halted, a change in the chest's rotation can come from the blow alone.
        wolf.mAnimator!.Speed = 0;
        field.Step();
        var chest = wolf.GetDummyByName("Dummy_Hit").Parent!;
        var before = chest.Rotation;
        Impact.Strike(wolf, striker, damage);
        Assert.Equal(isGreat, Time.Scale < 1);
        FrameLoop.Step(.1f);
        FrameLoop.Step(.02f);
        Assert.Equal(1, Time.Scale);
        FrameLoop.Step(.03f);
        Assert.NotEqual(before, chest.Rotation);
        // A hundred frames are 2 seconds at 0.02 and 15 at 0.15. A dot product near 1 means that
        // the chest is back in its old rotation, also with coarse frames.
        for (var i = 0; i < 100; i++) FrameLoop.Step(frame);
        Assert.True(Quaternion.Dot(before, chest.Rotation) > .9999f);
    }

    [Fact]
    public void The_strike_of_a_combined_skill_is_felt_by_foes_of_whom_no_record_tells()
    {
        using var field = new Field(Field.Dungeon);
        Field.Registry.BindMonster(Field.Monster(5, 8));
        Field.Registry.BindMonster(Field.Monster(6, 4));
        field.Step(2);
        // The call names actor 6 only, yet 5 must flinch.
        Battle.BattleManager.Inst.MixSkillEffect(6, 0);
        Assert.True(Time.Scale < 1 && Field.Registry.GetActorById(5)!.Object.Get<Flinch>() != null);
    }
}
