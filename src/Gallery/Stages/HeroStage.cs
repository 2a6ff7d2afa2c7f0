/*
 * Puts the "Hero" stage on the screen with a column of buttons that drive its ActorPreviewTool,
 * then queues steps that click these buttons and check what the tool has done. The field rings is
 * advanced by the ring button and read by the listener that answers requests for the hero's rings.
 * The steps build on each other: the ring loop has to end at Most before the steps for absorbing
 * compare with it. ShowStatues puts up and takes away a second copy of the same template.
 */
using System;
using System.Linq;
using System.Numerics;
using CustomEventSystem;
using Platform.Core;
using Platform.Interface;
using Scripting;

namespace Gallery.Stages;

/// <summary>Every hero seen close: turned by a finger, armed, with his soul and his rings.</summary>
public sealed class HeroStage : StageScene
{
    const int Colors = 5, Most = 10;

    /// <summary>
    /// Name is both the label and the object name by which Press finds the button, so no two
    /// buttons may share one. Hero and God go to CreateHeroActor and are later compared with what
    /// the preview reports.
    /// </summary>
    static readonly (string Name, int Hero, int God)[] heroes =
    [
        ("沈磐", 1001, 0), ("裴惊鸿", 1002, 0), ("顾长川", 1003, 0), ("云笺", 1004, 0), ("燕疏", 1005, 0),
        ("神·沈磐", 1001, 1), ("神·裴惊鸿", 1002, 2), ("神·顾长川", 1003, 3), ("神·云笺", 1004, 4), ("神·燕疏", 1005, 5),
    ];

    readonly LuaState lua = new(new ScriptLoader());
    ActorPreviewTool tool = null!;
    SceneObject? camp;
    int rings, told;

    public override string Title => "英雄台 · heroes seen close, with souls and rings";

    /// <summary>
    /// Looked up anew at each use, so no hero that has been replaced is held on to. Of several
    /// previews the last counts; with none, the index throws.
    /// </summary>
    ActorPreview Hero => Stage.GetInChildren<SoulRingActorPreview>()!.Object.AllInChildren<ActorPreview>()[^1];

    protected override void Build()
    {
        Build("Hero");
        tool = Stage.Get<ActorPreviewTool>()!;
        tool.UseActorRotate();
        // What the screen does that knows the hero's rings.
        EventManager.AddListener(EventConst.UI_PREVIEW_GET_HERO_SOULRING, _ => EventManager.Dispatch(EventConst.UI_PREVIEW_SHOW_HERO_SOULRING, Rings(rings)));
        EventManager.AddListener(EventConst.UI_PREVIEW_SOULRING_ANIM_COMPLETE, _ => told++);
        foreach (var (name, hero, god) in heroes) Button(name, () => tool.CreateHeroActor(hero, god));
        Button("唤魂", () => tool.PlayCultivationAnimASTD(false));
        Button("收魂", () => tool.PlayCultivationAnimSTD(false));
        Button("魂环", () =>
        {
            // Goes from 1 to Most and starts over: 0 becomes 1, 10 becomes 1. It is set before the
            // animation is asked for, since the listener answers with what it holds at that
            // moment.
            rings = rings % Most + 1;
            tool.SetSoulRingAnim(true, false);
        });
        Button("吸收", () =>
        {
            // Else the rings that he shows would stay.
            EventManager.Dispatch(EventConst.UI_PREVIEW_SOULRING_CLEAR_EVENT);
            tool.PlayAbsorbAnim(true, "1|3");
        });
        Button("吸收完成", tool.PlayAbsorAniFinish);
        Button("雕像", ShowStatues);
        AddSteps();
    }

    void AddSteps()
    {
        foreach (var (name, hero, god) in heroes)
        {
            Press(name);
            Check("it is he", () => (Hero.GetHeroId(), Hero.GetHeroGodId(), Hero.GetCurAnimId()) == (hero, god, "std"));
            Press("唤魂");
            WaitUntil("his soul is out", () => Hero.IsSoulActor());
            Press("收魂");
            // The clip alone would not do: the model root must be the actor's own object again
            // too.
            WaitUntil("he stands alone", () => Hero.GetCurAnimId() == "std" && Hero.GetModelRoot() == Hero.mObject);
        }
        var before = 0f;
        Do("turn him", () =>
        {
            before = Turn;
            Hand.Drag(Stage.Transform.Find("PreviewMask/TouchNode")!, new(40, 0));
        });
        // A drag by 40 must turn him by -40 * angleYDelta. The remainder keeps a pass through 0
        // from counting as a whole turn: with a delta of 0.25, from 5 to 355 degrees gives 350 +
        // 10 = 360, and so 0.
        Check("he has turned with the finger", () => MathF.Abs(MathF.IEEERemainder(Turn - before + 40 * tool.angleYDelta, 360)) < 0.1f);
        for (var i = 1; i <= Most; i++)
        {
            // The check runs after the loop has ended, when i itself would be 11 for all of them.
            var count = i;
            Press("魂环");
            Check($"{count} rings", () => ShownRings == count);
        }
        Press("吸收");
        WaitUntil("one rises", () => ShownRings == 1 && Hero.Object.GetInChildren<EffectFade>()!.Transform.LocalPosition.Y > 1);
        Press("吸收完成");
        Check("all are there, and the screen knows", () => ShownRings == Most && told == 1);
        Press("雕像");
        Check("three stand there", () => camp!.AllInChildren<ActorPreview>().Count(static statue => statue.GetHeroId() > 0) == 3);
        Press("雕像");
    }

    float Turn => Hero.GetModelRoot()!.Transform.EulerAngles.Y;
    int ShownRings => Hero.Object.AllInChildren<EffectFade>().Count;

    /// <summary>
    /// Numbers from 1, each with a second number that goes round from 1 to Colors: 2 gives
    /// "1,1|2,2|", and the sixth entry is "6,1|". Zero gives an empty text.
    /// </summary>
    static string Rings(int count) => string.Concat(Enumerable.Range(0, count).Select(static i => $"{i + 1},{i % Colors + 1}|"));

    // A panel of its own, which the next click closes.
    void ShowStatues()
    {
        // DestroyNow, because the last line reads IsDestroyed at once. The field keeps the
        // destroyed object, so the test relies on such an object counting as false.
        if (camp) Objects.DestroyNow(camp);
        else
        {
            camp = Add("Hero");
            camp!.Transform.SetAsFirstSibling();
            var ids = lua.NewTable();
            // Lua counts from 1, so index 0 goes to key 1. The ids come in pairs, a hero and then
            // a 0, which makes three heroes out of six entries.
            foreach (var (i, id) in ((int[])[1003, 0, 1002, 0, 1004, 0]).Index()) ids.Set(i + 1, id);
            camp.Get<ActorPreviewTool>()!.CreateCampActor(ids);
        }
        Stage.Transform.Find("PreviewMask")!.Object.SetActive(camp!.IsDestroyed);
    }
}
