/*
 * Gives the player's character a place in a battle of heroes and watches him fight by himself.
 * Build waits until map, character and enemy are there, calls Enter to set up his skills, body,
 * joystick and buttons, finds him a target and starts the automatic attack. IsStriking reads the
 * state machine of Me, so both need a current actor, which the first wait makes sure of.
 */
using System;
using Battle;
using CommonUtility;
using DataProperty;
using Platform.Core;
using Platform.Files;
using Platform.Interface;
using State = BattleClientLib.FsmStateType;

namespace Gallery.Battles;

/// <summary>The character's own attacks, skills, combos and chase, as in dungeons that a server fights. In the game itself he only watches his heroes.</summary>
public sealed class OwnHand : GalleryScene
{
    const int Dungeon = 9002;

    public override string Title => "亲手 · one's own attacks, beside the heroes";

    static Actor? Me => PLAYER.CurrentActor;
    static bool IsStriking() => Me!.FsmManager.CurFsmState.FsmStateType == State.SKILL;

    protected override void Build()
    {
        Do("into the dungeon", static () => ZoneStart.Begin(Dungeon));
        // Me is tested before it is handed on, since the enemy search needs an actor.
        WaitUntil("the fight begins", () => BattleClientManager.CurDungeonMap != null && Me != null && CharacterManager.Inst.IsHaveEnemy(Me), 60);
        Do("step forward", Enter);
        WaitUntil("there is a target", () =>
        {
            // Tried again at each poll until a target is found, as there may be none in the first
            // moment.
            if (Me!.GetTarget() == null) Me.ChangeTarget();
            return Me.GetTarget() != null;
        });
        Do("let him attack", static () => PlayerSkillManager.Inst.DoAutoAttack());
        WaitUntil("he runs there and strikes", IsStriking, 30);
        // The gap between two strikes has to be seen; otherwise one long strike would pass for
        // two.
        WaitUntil("he looks round", () => !IsStriking());
        WaitUntil("he strikes again", IsStriking, 30);
    }

    void Enter()
    {
        BattleClientManager.Inst.Player!.InitBattleState(false);
        var skills = PlayerSkillManager.Inst;
        // Each by its id first, or the casts aren't shown.
        foreach (var id in DataListManager.Inst.GetData("HeroCard", PLAYER.CurrentActorInfo.baseId)!.GetString("Skills").Split('|')) skills.InitPlayerSkillData(Parse.Int(id));
        skills.InitPlayerSkillData();
        PLAYER.CurrentActorInfo.isVisable = true;
        Me!.SetActorActive(true);
        // The player's own door keeps it closed in dungeons.
        PLAYER.PlayersJoystick.SetJoyStickActive(true);
        Disc("斩", -66, 72, 150, skills.DoAttack);
        (string Sign, int Type, float X, float Y)[] others =
        [
            ("一", (int)SkillType.Normal_Skill_1, -235.5f, 40.5f), ("二", (int)SkillType.Normal_Skill_2, -238.5f, 159),
            ("三", (int)SkillType.Normal_Skill_3, -153, 243), ("魂", (int)SkillType.Body, -31.5f, 247.5f),
        ];
        // Each round has its own type, so each button casts its own skill.
        foreach (var (sign, type, x, y) in others) Disc(sign, x, y, 93, () => skills.DoSkill(type));
    }

    /// <summary>
    /// Copies the game's skill button onto the battle panel, with its own sign and action.
    /// </summary>
    static void Disc(string sign, float x, float y, float size, Action act)
    {
        var disc = Objects.Copy(Resources.Load<SceneObject>("UI/Battle/Skill")!, UIManager.Inst.GetPanel("Panel_Battle")!.Transform);
        // Anchors and pivot all lie in the lower right corner, so x runs left as a negative number
        // and y upwards. The attack button at -66 and 72 ends 66 before the right edge and begins
        // 72 above the bottom.
        var place = (RectTransform)disc.Transform;
        (place.AnchorMin, place.AnchorMax, place.Pivot) = (new(1, 0), new(1, 0), new(1, 0));
        (place.SizeDelta, place.AnchoredPosition) = (new(size, size), new(x, y));
        var label = disc.Transform.Find("Sign")!.Object.Get<Label>()!;
        (label.Text, label.FontSize) = (sign, size * 0.53f);
        disc.Get<Button>()!.OnClick.Add(act);
    }
}
