/*
 * Checks the figures of the game, that is players, heroes, monsters and NPCs, in a running scene.
 * A test opens a Field as dungeon or town, binds figures through the registry, and lets time pass
 * with field.Step, because bodies, animations and states change as frames run. Then it looks at
 * the actor, the events it raised or the objects on screen. Registry, PLAYER, EventManager and the
 * data lists are shared static state, so the Field has to be disposed at the end of the test.
 * Several tests parse rows of their own into the data lists before they bind a figure that uses
 * them.
 */
using System.Collections.Generic;
using System.Linq;
using Battle;
using CustomEventSystem;
using NetWork;

namespace Client.Tests;

public sealed class ActorTests
{
    /// <summary>
    /// Far from the other ids used here: 1 and 2 for players, and 1000 to 1002 for heroes.
    /// </summary>
    const int Monster = 10000;

    static CharacterManager Registry => Field.Registry;

    [Fact]
    public void What_is_asked_of_a_hidden_body_shows_when_it_comes_back()
    {
        using var field = new Field(Field.Dungeon);
        var monster = Add(field, Monster);
        Assert.Equal("astd", Playing(monster));
        monster.SetModelRootVisible(false);
        // A hidden body plays nothing and so returns a length of 0, but the wish is kept and
        // carried out after the body is shown.
        Assert.Equal(0, monster.PlayAnim("run", false, true));
        monster.SetModelRootVisible(true);
        field.Step();
        Assert.Equal("run", Playing(monster));
        // Switching off the whole object, not just its model, must not lose the animation either.
        monster.Object.SetActive(false);
        field.Step();
        monster.Object.SetActive(true);
        field.Step();
        Assert.Equal("run", Playing(monster));
        monster.SetModelRootVisible(false);
        // Asks for what was already playing before the body was hidden. The request must not be
        // dropped as a repetition.
        monster.PlayAnim("run", false, true);
        monster.SetModelRootVisible(true);
        field.Step();
        Assert.Equal("run", Playing(monster));
    }

    [Fact]
    public void Buffs_are_counted_and_tell_the_interface()
    {
        using var field = new Field(Field.Dungeon);
        var monster = Add(field, Monster);
        List<object?> told = [];
        EventManager.AddListener("UPDATE_UI_PLAYER_ADD_BUFF", told.Add);
        var dizzy = DataListManager.Inst.GetDataList("Buff")!.AllData.Values.First(static row => row.GetInt("BuffType") == (int)BuffType.Dizzy).ID;
        monster.AddBuff(dizzy);
        monster.AddBuff(dizzy);
        // Both must be false for this to pass: a dizzy monster can neither move nor cast.
        Assert.False(monster.CanMoveByBuff() || monster.CanCastSkill());
        monster.RemoveBuff(dizzy);
        // Two additions need two removals, so after the first removal the state still holds.
        Assert.True(monster.InBuffState(BuffType.Dizzy));
        // Held twice, the buff is still listed once.
        Assert.Equal($"{Monster}|{dizzy}", monster.GetAllBuffAndMark());
        monster.RemoveBuff(dizzy);
        Assert.True(monster.CanMoveByBuff());
        Assert.Equal("", monster.GetAllBuffAndMark());
        Assert.Equal([$"{Monster}|{dizzy}", $"{Monster}|{dizzy}"], told);
    }

    [Fact]
    public void A_broken_shield_is_told_twice_and_takes_no_other_along()
    {
        using var field = new Field(Field.Dungeon);
        const int shield = 201;
        Registry.BindHero(Field.Hero(1000));
        // Hero and monster go through the same steps, as both must obey the same rule.
        foreach (var actor in (Actor[])[Registry.GetActorById(1000)!, Add(field, Monster)])
        {
            var battle = BattleManager.Inst;
            battle.AddBuff(actor.GetId(), shield);
            // Breaks the shield before its usual end. That end still arrives later as a RemoveBuff
            // and must then find its shield already gone.
            actor.RemoveSpecEndBuff(shield);
            Assert.Equal("", actor.GetAllBuffAndMark());
            // The next one comes before the usual end of the first.
            battle.AddBuff(actor.GetId(), shield);
            // This is the late end of the broken shield. It is used up without touching the second
            // one, which goes with the next removal.
            battle.RemoveBuff(actor.GetId(), shield);
            Assert.Equal($"{actor.GetId()}|{shield}", actor.GetAllBuffAndMark());
            battle.RemoveBuff(actor.GetId(), shield);
            Assert.Equal("", actor.GetAllBuffAndMark());
            // One that waits to begin hears of the break, too.
            battle.AddBuff(actor.GetId(), shield);
            actor.RemoveSpecEndBuff(shield);
            // A repeated break must not be saved up. After the usual end below, the shield added
            // last has to stand.
            actor.RemoveSpecEndBuff(shield);
            battle.RemoveBuff(actor.GetId(), shield);
            battle.AddBuff(actor.GetId(), shield);
            Assert.Equal($"{actor.GetId()}|{shield}", actor.GetAllBuffAndMark());
        }
    }

    [Fact]
    public void A_buff_s_pose_lasts_from_its_first_moment_to_its_last()
    {
        using var field = new Field(Field.Dungeon);
        // Takes a buff without an effect row, so that the row parsed next is the one that gives it
        // a pose.
        var buff = DataListManager.Inst.GetDataList("Buff")!.AllData.Keys.Except(DataListManager.Inst.GetDataList("BattleBuffEffect")!.AllData.Keys).First();
        DataListManager.Inst.Parse("", $"<idspace id='BattleBuffEffect'><row id='{buff}' Addition='1:attack1'/></idspace>");
        Registry.BindHero(Field.Hero(1000));
        field.Step(1);
        var hero = Registry.GetActorById(1000)!;
        List<string> played = [Playing(hero)];
        // The same delegate list adds and then removes the buff, with half a second after each for
        // the animation to change.
        foreach (var change in (Action<int>[])[hero.AddBuff, hero.RemoveBuff])
        {
            change(buff);
            field.Step(0.5f);
            played.Add(Playing(hero));
        }
        Assert.Equal(["astd", "attack1", "astd"], played);
        // Whoever does something else goes on with it.
        hero.PlayAnim("arun", false, true);
        hero.AddBuff(buff);
        field.Step(0.5f);
        Assert.Equal("arun", Playing(hero));
    }

    [Fact]
    public void A_mark_tells_of_each_change_of_its_layers()
    {
        using var field = new Field(Field.Dungeon);
        var monster = Add(field, Monster);
        var mark = DataListManager.Inst.GetDataList("Mark")!.AllData.Values.First().ID;
        List<string> told = [];
        EventManager.AddListener("UPDATE_UI_PLAYER_ADD_BUFF", text => told.Add("add " + text));
        EventManager.AddListener("UPDATE_UI_PLAYER_REMOVE_BUFF", text => told.Add("remove " + text));
        // From 1 to 3 layers the mark is removed and added again, both with the new number.
        // Falling to 0 sends the removal twice and no addition.
        foreach (var layers in (int[])[1, 3, 0]) monster.UpdateBattleMark(mark, 0, layers);
        Assert.Equal([$"add {Monster}|{mark}|1", $"remove {Monster}|{mark}|3", $"add {Monster}|{mark}|3", $"remove {Monster}|{mark}|0", $"remove {Monster}|{mark}|0"], told);
    }

    [Fact]
    public void A_held_death_comes_when_it_is_let_go()
    {
        using var field = new Field(Field.Dungeon);
        var monster = (MonsterActor)Add(field, Monster);
        monster.SetDelayDead(true);
        monster.Info.SetHp(0, 100);
        // Without hit points this would lead to the DEAD state, but the delay holds it back.
        monster.Dead();
        field.Step(0.2f);
        Assert.NotEqual(BattleClientLib.FsmStateType.DEAD, monster.FsmManager.CurFsmState.FsmStateType);
        // Letting go is enough: the death asked for earlier follows without a second call of Dead.
        monster.SetDelayDead(false);
        field.Step(0.2f);
        Assert.Equal(BattleClientLib.FsmStateType.DEAD, monster.FsmManager.CurFsmState.FsmStateType);
    }

    [Fact]
    public void Who_follows_the_player_follows_the_next_figure_as_well()
    {
        const int follower = 111;
        using var field = new Field(Field.Town);
        // Set before the player is bound, so that the figure starts out with this speed.
        PLAYER.CurrentActorInfo.speed = 4;
        Registry.BindPlayer(PLAYER.CurrentActorInfo);
        Registry.BindNPC(DataListManager.Inst.GetData("ZoneNPC", follower)!);
        field.Step(5);
        Assert.InRange(Distance(), 0, 2.1f);
        PLAYER.CurrentActorInfo.UpdateInitialPos(13, 17);
        // Changes the player's figure and drops the current actor. The follower must look for the
        // new one instead of holding on to the old.
        PLAYER.UpdatePlayer(1002, 0);
        PLAYER.ClearCurActor();
        field.Step(5);
        Assert.InRange(Distance(), 0, 2.1f);

        // DisPower gives the squared distance, hence the root. CurrentActor is read at each call,
        // so the second measurement is taken to the new figure.
        static float Distance() => MathF.Sqrt(Vec2.DisPower(Registry.GetNPCActor(follower)!.Position, PLAYER.CurrentActor!.Position));
    }

    [Fact]
    public void The_far_view_before_the_gate_begins_the_first_guidance_once()
    {
        using var field = new Field(Field.Town);
        List<object?> begun = [];
        EventManager.AddListener(EventConst.START_GUIDE, begun.Add);
        CameraController.Inst.UsePVECamera();
        Registry.BindPlayer(PLAYER.CurrentActorInfo);
        // A copy of the real town scene brings the area before the gate, whose corners are read
        // below.
        var town = Objects.Copy(Platform.Files.Resources.Load<SceneObject>("Scene/Town/Town")!);
        var gate = town.Transform.Find("BeforeGate")!.Object.Get<CheckPlayerInArea>()!.polygon;
        // While the map is still changing, standing in the area must start nothing.
        PLAYER.mapTransforming = true;
        Stand(new(gate.Average(static corner => corner.X), gate.Average(static corner => corner.Y)));
        // The end of the loading would end it.
        Assert.Empty(begun);
        PLAYER.mapTransforming = false;
        // Inside, 5 units away, and inside again: the guidance begins on the first visit and not
        // on the return.
        foreach (var x in (float[])[0, 5, 0]) Stand(new(gate.Average(static corner => corner.X) + x, gate.Average(static corner => corner.Y)));
        Assert.Equal([450], begun);

        void Stand(Vector2 place)
        {
            PLAYER.CurrentActorInfo.UpdateInitialPos(place.X, place.Y);
            // Takes the figure to the place just written into its info. The seconds after that
            // give the area time to notice it.
            PLAYER.CurrentActor!.BindPosition(true, true);
            field.Step(3);
        }
    }

    [Fact]
    public void The_echo_of_its_own_steps_moves_the_player_not()
    {
        using var field = new Field(Field.Town);
        Registry.BindPlayer(PLAYER.CurrentActorInfo);
        var player = PLAYER.CurrentActor!;
        player.SetSpeed(4);
        // Saves the eleven steps from (1, 0) to (11, 0) as the player's own path.
        for (var x = 1; x <= 11; x++) player.SaveSyncPath(x, 0);
        // The last two numbers are the place reported for the player. (11, 0) is one of the saved
        // steps, so the destination 13 stands.
        player.SetupMovement(13, 10, 11, 0);
        Assert.Equal(13, player.Info.dPos.x);
        player.SetupMovement(13, 10, 1, 0);
        // (1, 0) was saved too, but no longer counts as an own step, so the reported place itself
        // becomes the target.
        Assert.Equal(1, player.Info.dPos.x);
        player.ClearSyncPath();
        // The same report as the first, but with the path cleared it is no longer known as an
        // echo, and 11 is taken over.
        player.SetupMovement(13, 10, 11, 0);
        Assert.Equal(11, player.Info.dPos.x);
    }

    [Fact]
    public void A_friend_whose_last_steps_came_late_walks_them_all()
    {
        using var field = new Field(Field.Town);
        Registry.BindPlayer(PLAYER.CurrentActorInfo);
        Registry.BindCharacter(Field.Player(2));
        field.Step(0.5f);
        var friend = Registry.GetActorById(2)!;
        CharacterMoveResponder.OnCharacterMove(new() { InstanceId = 2, PoxX = 10, PoxY = 10, DestPosX = 12, DestPosY = 10, Speed = 4 });
        // The stop arrives before a single frame has shown the walk. Two units at speed 4 take
        // half a second.
        CharacterStopResponder.OnCharacterStop(new() { InstanceId = 2, PoxX = 12, PoxY = 10 });
        field.Step(0.2f);
        // After 0.2 seconds he should be near 10 + 4 × 0.2 = 10.8. A jump to the stopping place
        // would give 12.
        Assert.InRange(friend.Position.x, 10.1f, 11.9f);
        field.Step(1);
        Assert.Equal((12, FsmStateType.IDLE), (friend.Position.x, friend.FsmManager.CurFsmState.FsmStateType));
    }

    [Fact]
    public void The_player_carries_the_light_that_the_scene_asks_for()
    {
        using var field = new Field(Field.Town);
        // The row is matched by the name of the current scene and must be there before the
        // player's figure is made.
        DataListManager.Inst.Parse("", $"<idspace id='SceneConfig'><row id='1' name='{MapManager.Inst.GetCurSceneName()}' RoleLight_Y='2.5' RoleLight_Intensity='3' RoleLight_Range='9' RoleLight_Color='1,0.5,0.2'/></idspace>");
        Registry.BindPlayer(PLAYER.CurrentActorInfo);
        field.Step(0.5f);
        var light = PLAYER.CurrentActor!.Object.GetInChildren<RoleLight>()!.Object.Get<Light>()!;
        Assert.Equal((2.5f, 3, 9, new(1, 0.5f, 0.2f)), (light.Transform.LocalPosition.Y, light.Intensity, light.Range, light.Color));
    }

    [Theory]
    [InlineData(PvpType.None, false)]
    [InlineData(PvpType.Person, true)]
    public void Others_are_enemies_only_where_persons_fight(PvpType type, bool areEnemies)
    {
        using var field = new Field(Field.Dungeon);
        Registry.BindPlayer(PLAYER.CurrentActorInfo);
        Registry.BindCharacter(Field.Player(2));
        Registry.BindHero(Field.Hero(1000));
        // The second argument names the owner. 102 belongs to figure 2, which is why 1001 and 2
        // are allies in the last loop.
        Registry.BindHero(Field.Hero(1001, 102));
        // Its owner isn't in sight.
        Registry.BindHero(Field.Hero(1002, 99));
        // Set after all are bound: the relation is worked out when it is asked for, not when a
        // figure appears.
        MapManager.Inst.PvpType = type;
        Actor Of(int id) => Registry.GetActorById(id)!;
        // Pairs from different owners, heroes included. They are enemies or allies by the type of
        // fight, and exactly one of the two holds.
        foreach (var (one, other) in ((int, int)[])[(1, 2), (1, 1001), (1000, 1001), (1001, 1000), (1002, 1), (1002, 1000)])
            Assert.Equal((areEnemies, !areEnemies), (Of(one).IsEnemy(Of(other)), Of(one).IsAlly(Of(other))));
        // A figure with itself, and owner with hero in both directions, stay allies whatever the
        // type.
        foreach (var (one, other) in ((int, int)[])[(1, 1), (1, 1000), (1000, 1), (1001, 2)])
            Assert.Equal((false, true), (Of(one).IsEnemy(Of(other)), Of(one).IsAlly(Of(other))));
    }

    [Fact]
    public void The_sides_of_a_box_catch_the_line_that_crosses_them()
    {
        using var world = new EmptyWorld();
        var bounds = new SceneObject().Add<HitBounds>();
        bounds.boundObjs = [.. Enumerable.Range(0, 4).Select(_ => new SceneObject("side", bounds.Transform).Add<BoxCollider>())];
        var box = new SceneObject().Add<BoxCollider>();
        (box.Center, box.Size) = (new(0, 1, 0), new(2, 2, 4));
        // Reads the box, so its centre and size must be set first. Width 2 around x 0 puts the
        // first side at -1, and depth 4 puts the faces at z -2 and 2.
        bounds.InitBounds(box);
        Assert.Equal(new(-1, 0, 0), bounds.boundObjs[0].Transform.LocalPosition);
        Assert.Equal(new(2, 2, 0.1f), bounds.boundObjs[2].Size);
        // Gives each side a second point that lies along it: z for the first two sides, x for the
        // other two.
        bounds.points = [.. bounds.boundObjs.Select((side, i) => new SceneObject("point", side.Transform) { Transform = { LocalPosition = i < 2 ? Vector3.UnitZ : Vector3.UnitX } }.Transform)];
        // From z -5 straight ahead, the line meets this side at z 2, with x and y unchanged.
        Assert.Equal(new(0, 1, 2), bounds.GetBoundPoint(bounds.boundObjs[2].Transform, new(0, 1, -5), new(0, 0, 2)));
        // The box itself is not one of the four sides, so the starting point comes back as it was.
        Assert.Equal(new(0, 1, -5), bounds.GetBoundPoint(box.Transform, new(0, 1, -5), new(0, 0, 2)));
    }

    [Fact]
    public void The_own_figure_runs_where_a_dungeon_moves_it()
    {
        using var field = new Field(Field.Dungeon);
        Registry.BindPlayer(PLAYER.CurrentActorInfo);
        field.Step(0.5f);
        var player = PLAYER.CurrentActor!;
        player.SetSpeed(4);
        // The last pair is the place the walk starts from: 9 + 4 × 0.5 = 11, the middle of the
        // range checked below.
        player.SetupMovement(13, 10, 9, 10);
        field.Step(0.5f);
        Assert.Equal("arun", Playing(player));
        Assert.InRange(player.Position.x, 10.5f, 11.5f);
    }

    [Fact]
    public void Early_presses_of_the_attack_button_give_the_whole_row()
    {
        using var field = new Field(Field.Dungeon);
        // Makes three rows with the ids 91 to 93 and the types 1 to 3, alike in their other
        // columns. Both tables need them under the same ids.
        string Rows(string columns) => string.Concat(Enumerable.Range(1, 3).Select(type => $"<row id='{90 + type}' Type='{type}' {columns}/>"));
        DataListManager.Inst.Parse("", $"<idspace id='Skill'>{Rows("DuringTime='0.2' PositionType='2' EffectList='5001'")}</idspace>");
        DataListManager.Inst.Parse("", $"<idspace id='SkillClientEffect'>{Rows("Anim='attack1'")}</idspace>");
        Registry.BindPlayer(PLAYER.CurrentActorInfo);
        field.Step(0.5f);
        var player = PLAYER.CurrentActor!;
        player.StartFighting();
        foreach (var id in (int[])[91, 92, 93]) PlayerSkillManager.Inst.InitPlayerSkillData(id);
        List<int> cast = [];
        // Stands in for the answer to a cast request: it notes the skill, marks it as cast and
        // puts the player into the skill state.
        EventManager.AddListener(EventConst.PLAYER_CASK_SKILL, param =>
        {
            var skill = player.SkillManager!.GetSkill(((SendCastSkillData)param!).skillId)!;
            cast.Add(skill.Id);
            player.SkillManager.AfterCasting(skill);
            player.FsmManager.SetNextFsmStateType(BattleClientLib.FsmStateType.SKILL, true, skill);
        });
        for (var press = 0; press < 3; press++)
        {
            PlayerSkillManager.Inst.DoAttack();
            // A skill lasts 0.2 seconds and the presses are 0.1 apart, so a press can come while
            // the skill before it is still running. It must be remembered, not lost.
            field.Step(0.1f);
        }
        // Leaves time for the remembered presses to be carried out.
        field.Step(1);
        Assert.Equal([91, 92, 93], cast);
    }

    [Fact]
    public void Signs_over_a_target_go_with_its_life_and_with_the_choice()
    {
        using var field = new Field(Field.Dungeon);
        Registry.BindHero(Field.Hero(1000));
        var (hero, monster) = (Registry.GetActorById(1000)!, Add(field, Monster));
        BattleManager.Inst.playerFocusActor = (HeroActor)hero;
        // The monster is after the hero and the hero has chosen the monster. With both in place,
        // the arrow shows.
        monster.SetHateTarget(0, 1000);
        hero.SetTarget(monster, false);
        field.Step();
        var arrow = monster.hateEffDown!.Prefab!.Transform.Child(0).Object;
        Assert.True(arrow.ActiveInHierarchy);
        // The monster's hate stays as it was. Giving up the choice is enough to hide the arrow.
        hero.curTarget = null;
        field.Step();
        Assert.False(arrow.ActiveInHierarchy);

        hero.SetTarget(monster, false);
        monster.ShowTargetImage();
        monster.Info.hp = 0;
        monster.Dead();
        // Called directly, without a step, so it is this check that must take the sign off a dead
        // target.
        hero.Targets.CheckTargetDistance(1);
        Assert.False(monster.targetMark!.IsShowTargetImage());
    }

    [Theory]
    [InlineData(StartType.This, 6)]
    [InlineData(StartType.Target, 12)]
    public void A_warning_lies_where_the_skill_will_spread(StartType start, float x)
    {
        using var field = new Field(Field.Dungeon);
        // Gives the effect the start type under test. This spreads around the caster, Target
        // around the one aimed at.
        DataListManager.Inst.Parse("", $"<idspace id='SkillEffect'><row id='7143' StartType='{(int)start}' SplashType='2' Range='4.5' Alarm='1'/></idspace>");
        Registry.BindHero(Field.Hero(1000));
        var monster = Add(field, Monster);
        // Where he is drawn says nothing.
        monster.Transform.Position += Vector3.UnitX * 2;
        monster.SkillAlarm(Monster, 7143, 1000, 0, 0, 0, 0);
        // Single also makes sure that one warning lies there and not several.
        var mark = Registry.ActorsNode.Object.AllInChildren<RecycleObjectComponent>(false).Single(shown => shown.Object.Name.StartsWith("range_circle", StringComparison.Ordinal));
        Assert.Equal((x, 10), (mark.Transform.Position.X, mark.Transform.Position.Z));
        monster.RemoveSkillAlarm();
        Assert.False(mark.Object.ActiveInHierarchy);
    }

    [Fact]
    public void Numbers_stand_at_one_height_over_their_fighter_and_are_drawn_one_above_the_other()
    {
        using var field = new Field(Field.Dungeon);
        var monster = Add(field, Monster);
        CameraController.Inst.UsePVPCamera();
        field.Step();
        var eye = CameraController.Inst.CurCamera!.mainCamera;
        // Ten units straight ahead of the camera, so that the monster is surely in view and has a
        // place on the screen.
        monster.Transform.Position = eye.Transform.Position + eye.Transform.Forward * 10;
        // Healing is given as negative damage.
        for (var i = 0; i < 2; i++) monster.DamageEffect.StartAddHp(new() { target = monster, damage = -300, damageEffectType = Engine.DamageEffectType.ENEMY_ADD_HP });
        // A very short step, enough for the numbers to appear but hardly to move from where they
        // start.
        FrameLoop.Step(0.01f);
        var seen = eye.WorldToScreen(monster.Transform.Position);
        // Turns the monster's place into the coordinates of the interface, in which the numbers
        // are placed.
        Assert.True(UGUIRoot.Inst!.RootContainer.ScreenToLocal(new(seen.X, seen.Y), UGUIRoot.Inst.UICamera, out var feet));
        var numbers = Objects.FindComponents<DamageTips>();
        Assert.Equal(2, numbers.Count);
        // Both numbers stand 180 units above that point and are not scaled, within a tolerance of
        // 0.1 for rounding.
        Assert.All(numbers, tips => Assert.True(Vector2.Distance(feet + new Vector2(0, 180), ((RectTransform)tips.Transform).AnchoredPosition) < 0.1f && tips.Transform.LocalScale == Vector3.One));
        // They share one anchored position, so the drawing offset alone keeps them from covering
        // each other.
        Assert.Equal(2, numbers.DistinctBy(static tips => tips.Object.Get<CanvasShift>()!.Offset.Y).Count());
    }

    static Actor Add(Field field, int id)
    {
        Registry.BindMonster(Field.Monster(id));
        // The body must have been built before it can play anything.
        field.Step(0.5f);
        var monster = Registry.GetActorById(id)!;
        // Brings the monster into its idle pose, so that tests begin from a known animation.
        monster.PlayIdleAnim(true);
        return monster;
    }

    /// <summary>
    /// Needs a body with an animation playing, and throws otherwise.
    /// </summary>
    static string Playing(Actor actor) => actor.mAnimator!.Current!.Name;
}
