/*
 * Checks the character registry against a simulated field: which actors are built and when, who is
 * shown, and who is gone. A test makes a Field for one zone, binds records of players, heroes or
 * monsters, steps frames, and then reads ActorList or GetActorById. A record can be read as soon
 * as it is bound, but its model follows in later frames, so tests that look at models step first.
 * Registry, SettingConfig, MapManager and PLAYER are static, so a test sets the limits it depends
 * on after its Field exists.
 */
using System.Collections.Generic;
using System.Linq;
using CustomEventSystem;
using Helpers;
using Message.Gate.Protocol.GateC;
using NetWork;

namespace Client.Tests;

public sealed class RegistryTests
{
    /// <summary>
    /// A property, not a field, so a use reads whatever registry Field offers at that moment.
    /// </summary>
    static CharacterManager Registry => Field.Registry;

    [Fact]
    public void One_model_of_each_kind_begins_in_a_frame_and_heroes_wait_for_players()
    {
        using var field = new Field(Field.Dungeon);
        Registry.BindCharacter(Field.Player(2));
        Registry.BindHero(Field.Hero(1000));
        for (var id = 10000; id < 10003; id++) Registry.BindMonster(Field.Monster(id));
        List<int> built = [];
        // Five actors are awaited: player 2, hero 1000 and three monsters. With at most one
        // monster a frame, this takes three frames or more.
        Patience.Until(() => built.Count == 5, () =>
        {
            field.Step();
            // Except leaves the models that appeared in this frame; without it the counts below
            // would add up over the frames and fail at the second monster.
            var now = Registry.ActorList.Where(static entry => entry.Value.IsCreatedModel()).Select(static entry => entry.Key).Except(built).ToList();
            // Ids from 10000 up are monsters here. Player 2 and hero 1000 share the other count,
            // so the two can't begin in one frame.
            Assert.True(now.Count(static id => id < 10000) < 2 && now.Count(static id => id >= 10000) < 2);
            built.AddRange(now);
        }, 100);
        Assert.True(built.IndexOf(2) < built.IndexOf(1000));
        Assert.All(Registry.ActorList.Values, static actor => Assert.True(actor.IsCreatedModel() && actor.GetModelRoot() != null));
    }

    [Fact]
    public void Who_leaves_and_comes_again_in_one_frame_is_built_anew()
    {
        using var field = new Field(Field.Dungeon);
        Registry.BindMonster(Field.Monster(10000));
        Registry.BindHero(Field.Hero(1000));
        field.Step(1);
        // ToList keeps the first actors themselves; a lazy query would find the new ones after the
        // rebinding.
        var before = Registry.ActorList.Values.ToList();
        // No frame runs between this and the new records, so leaving and entering meet under the
        // same ids.
        Registry.RemoveActorWithIds([10000, 1000]);
        Registry.BindMonster(Field.Monster(10000, hp: 30));
        Registry.BindHero(Field.Hero(1000));
        field.Step(1);
        Assert.Equal(2, Registry.ActorList.Count);
        // The references are still held, so the comparison has to count a destroyed actor as null.
        Assert.All(before, static actor => Assert.True(actor == null));
        Assert.All(Registry.ActorList.Values, static actor => Assert.True(actor.IsCreatedModel()));
        Assert.Equal(30, Registry.GetActorById(10000)!.GetHp());
    }

    [Fact]
    public void A_known_record_is_refreshed_and_senseless_ones_are_passed_over()
    {
        using var field = new Field(Field.Dungeon);
        Registry.BindMonster(Field.Monster(10000));
        var record = Registry.GetActorInfo(10000);
        Registry.BindMonster(Field.Monster(10000, hp: 20));
        // The record is updated in place, so whoever holds it sees the 20 without asking again.
        Assert.Same(record, Registry.GetActorInfo(10000));
        Assert.Equal(20, record!.hp);
        using var log = new Logged();
        // A position that is no number is refused before a record is kept, and leaves one log
        // line. The log opens after the valid binds, so they can't add to the count.
        Registry.BindMonster(Field.Monster(10001, float.NaN));
        Assert.Null(Registry.GetActorInfo(10001));
        Assert.Single(log.Lines);
    }

    [Fact]
    public void A_monster_that_runs_while_its_record_says_that_it_stands_stands_where_the_record_says()
    {
        using var field = new Field(Field.Dungeon);
        Tell(6, 16, 5);
        field.Step(1);
        var monster = Registry.GetActorById(10000)!;
        // From 6 at speed 5, one second leads to about 11; the range leaves 3 to either side.
        Assert.InRange(monster.Position.x, 8, 14);
        // Speed 0 means standing at 9; the destination (0, 0) that comes with it must not be
        // walked to.
        Tell(9, 0, 0);
        field.Step(0.1f);
        Assert.Equal(new(9, 10), monster.Position);
        // Five more seconds would reveal a leftover leg toward 16 or toward (0, 0).
        field.Step(5);
        Assert.Equal((new(9, 10), BattleClientLib.FsmStateType.IDLE), (monster.Position, monster.FsmManager.CurFsmState.FsmStateType));

        static void Tell(float x, float goal, float speed)
        {
            var monster = Field.Monster(10000, x);
            (monster.DestX, monster.DestY, monster.Speed) = (goal, goal > 0 ? 10 : 0, speed);
            // An entry without a monster costs no other.
            MonsterEnterResponder.OnRecMonsterEnterList(new() { MonList = { new MSG_ZGC_MONSTER_SIMPLE_INFO(), monster } });
        }
    }

    [Fact]
    public void A_free_place_goes_to_the_next_hidden_player_who_stays()
    {
        using var field = new Field(Field.Town);
        SettingConfig.PlayerShownMedium = 2;
        for (var id = 2; id < 7; id++)
        {
            Registry.BindCharacter(Field.Player(id));
            Registry.CheckLimitToShowPC(id, false);
        }
        Assert.Equal([2, 3], Shown());
        // Player 4 is next in line but leaves in the same frame as 2, who is shown. The free place
        // must pass over 4 and go to 5.
        Registry.RemoveActorAsync(4);
        Registry.RemoveActorAsync(2);
        field.Step();
        Assert.Equal([3, 5], Shown());
        SettingConfig.PlayerShownMedium = 1;
        // The event applies the lowered limit to those already shown: of 3 and 5 the earlier one
        // stays.
        EventManager.Dispatch("CHECK_SHOW_PC_LIMIT");
        Assert.Equal([3], Shown());
        Registry.RemoveActorAsync(3);
        // The check comes after the removal but before the next frame. The place of 3 must still
        // go to 5, ahead of 6.
        EventManager.Dispatch("CHECK_SHOW_PC_LIMIT");
        field.Step();
        Assert.Equal([5], Shown());
    }

    [Theory]
    [InlineData(Field.Dungeon, PvpType.None, false)]
    [InlineData(Field.Dungeon, PvpType.Person, true)]
    // An arena, and a kept battle.
    [InlineData(1301, PvpType.None, true)]
    [InlineData(2801, PvpType.None, true)]
    public void Whoever_hides_players_and_their_partners_sees_them_where_they_fight_him(int zone, PvpType type, bool isSeen)
    {
        using var field = new Field(zone);
        MapManager.Inst.PvpType = type;
        (SettingConfig.PlayerShownMedium, SettingConfig.ShowOtherPartner) = (0, false);
        Registry.BindPlayer(PLAYER.CurrentActorInfo);
        Registry.BindHero(Field.Hero(1000));
        // Hero 1001 has another owner, 102, so ShowOtherPartner decides about it; hero 1000 is
        // seen in either case.
        Registry.BindHero(Field.Hero(1001, 102));
        Registry.BindCharacter(Field.Player(2));
        Registry.CheckLimitToShowPC(2, false);
        field.Step(1);
        int[] expected = isSeen ? [1, 2, 1000, 1001] : [1, 1000];
        Assert.Equal(expected, Shown().Order());
        // Both events make the registry judge again from settings that still say 0 and false, so
        // the exception for fights must hold here as well as on entry.
        EventManager.Dispatch("CHECK_SHOWN_OTHER_PARTNER");
        EventManager.Dispatch("CHECK_SHOW_PC_LIMIT");
        Assert.Equal(expected, Shown().Order());
    }

    [Fact]
    public void Those_who_live_in_town_are_seen_and_take_no_players_place()
    {
        using var field = new Field(Field.Town);
        SettingConfig.PlayerShownMedium = 1;
        foreach (var id in (int[])[2, 3, 4, 5])
        {
            var player = Field.Player(id);
            // Ids 2 and 3 get the uids -2 and -3, which mark those who live in town. They don't
            // count toward the limit of 1, so 4 takes the place and 5 stays hidden.
            if (id < 4) player.Uid = -id;
            Registry.BindCharacter(player);
            Registry.CheckLimitToShowPC(id, false);
        }
        field.Step();
        int[] seen = [2, 3, 4];
        Assert.Equal(seen, Allowed());
        EventManager.Dispatch("CHECK_SHOW_PC_LIMIT");
        Assert.Equal(seen, Allowed());

        // Reads the flag of the limit itself instead of ActiveSelf, so other reasons for being
        // inactive don't matter.
        static IEnumerable<int> Allowed() => Registry.ActorList.Values.Where(static one => !one.IsActorHideByLimit).Select(static one => one.GetId()).Order();
    }

    [Fact]
    public void The_players_own_character_takes_one_place_under_any_id()
    {
        using var field = new Field(Field.Town);
        SettingConfig.PlayerShownMedium = 1;
        Registry.BindPlayer(PLAYER.CurrentActorInfo);
        Enter(Field.Player(2));
        var own = Field.Player(50);
        // The own character was bound as id 1; a record with the same uid under id 50 takes over,
        // so 1 is missing below. It is seen beside 2 although the limit is 1, so it uses up no
        // place of the others.
        own.Uid = PLAYER.uid;
        Enter(own);
        Enter(Field.Player(3));
        Assert.Equal([2, 50], Shown().Order());
        Registry.RemoveActorAsync(2);
        field.Step();
        Assert.Equal([3, 50], Shown().Order());

        static void Enter(MSG_GC_CHAR_SIMPLE_INFO player)
        {
            Registry.BindCharacter(player);
            Registry.CheckLimitToShowPC(player.InstanceId, false);
        }
    }

    [Fact]
    public void The_next_target_is_in_range_then_the_weaker_until_all_had_their_turn()
    {
        using var field = new Field(Field.Dungeon);
        Registry.BindPlayer(PLAYER.CurrentActorInfo);
        Registry.BindMonster(Field.Monster(10000, 12, 90));
        Registry.BindMonster(Field.Monster(10001, 12, 40));
        Registry.BindMonster(Field.Monster(10002, 1, 5));
        var player = Registry.GetActorById(1)!;
        List<int> chosen = [];
        for (var i = 0; i < 4; i++)
        {
            // Range comes before weakness: 10001 with 40 points and 10000 with 90 stand at x 12,
            // while 10002 has 5 points but stands at x 1 and comes last. The fourth call begins
            // the round again.
            player.ChangeTarget();
            chosen.Add(player.GetTargetId());
        }
        Assert.Equal([10001, 10000, 10002, 10001], chosen);
    }

    [Fact]
    public void Leaving_a_zone_leaves_nobody()
    {
        using var field = new Field(Field.Town);
        Registry.BindCharacter(Field.Player(2));
        field.Step(1);
        Registry.OnLeaveZone();
        Registry.ClearQueue();
        field.Step();
        // Two counts, since an actor dropped from the list could still hang in the scene under
        // ActorsNode.
        Assert.Equal((0, 0), (Registry.ActorList.Count, Registry.ActorsNode.ChildCount));
    }

    /// <summary>
    /// Lazy, so it reads the list as it is when enumerated. The order is that of ActorList; callers
    /// for whom it doesn't matter sort the result.
    /// </summary>
    static IEnumerable<int> Shown() => Registry.ActorList.Values.Where(static actor => actor.Object.ActiveSelf).Select(static actor => actor.GetId());
}
