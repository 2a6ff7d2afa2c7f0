/*
 * Plays a draw of one or ten heroes, led by events. Draw clears the stage, hands the ids to the
 * tool, lays out the cards face down and shows the seal. When the draw is reported as successful,
 * Begin lets the tool bring the heroes; each refresh event then turns one card in TurnOver, and
 * the finishing event shows the last name through End. Compose goes without cards and shows its
 * hero's name at once. Both start with Clear, which resets the state they share.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using CustomEventSystem;
using DataProperty;
using Platform.Core;
using Platform.Files;
using Platform.Graphics;
using Platform.Interface;
using Platform.Tweens;

namespace Gallery.Stages;

/// <summary>What a screen does with drawn cards: a stroke cuts the seal, the heroes come one by one, and each turns his card over.</summary>
public sealed class CardStage : StageScene
{
    const float Width = 130;

    static readonly int[] ten = [1003, 1001, 1004, 1002, 1005, 1003, 1002, 1001, 1005, 1004];

    readonly List<SceneObject> cards = [];
    int[] drawn = [];
    CardActorPreviewTool tool = null!;
    SceneObject seal = null!, name = null!;
    /// <summary>
    /// Number of the card turned last, counted from 1, and 0 before the first; it equals
    /// drawn.Length once the last one is turned.
    /// </summary>
    int turned;
    /// <summary>
    /// wasEmpty holds whether the stage had no hero at the moment Begin was called.
    /// </summary>
    bool isOver, wasEmpty;

    public override string Title => "开卷 · drawn heroes and their souls";

    bool ShowsLast => isOver && turned == drawn.Length && name.ActiveSelf;

    protected override void Build()
    {
        Build("Card");
        tool = Stage.Get<CardActorPreviewTool>()!;
        tool.UseActorRotate();
        seal = Put("UI/Stage/SoulDraw");
        name = Put("UI/Battle/PlaceScroll");
        name.Transform.LocalPosition = new(620, 180, 0);
        seal.SetActive(false);
        name.SetActive(false);
        EventManager.AddListener(EventConst.BATTLESOUL_DRAW_SUCCESS, _ => Begin());
        EventManager.AddListener(EventConst.REFRESH_CARD_DATA, card => TurnOver((int)card!));
        EventManager.AddListener(EventConst.REFRESH_CARD_FINISHED, _ => End());
        Button("单抽", () => Draw(ten[..1]));
        Button("十抽", () => Draw(ten));
        Button("合成", Compose);
        AddSteps();
    }

    void AddSteps()
    {
        Press("单抽");
        WaitUntil("he comes when the stroke has cut the seal", () => Heroes == 1 && wasEmpty, 12);
        WaitUntil("his card is turned, and he stays", () => ShowsLast && Heroes == 1, 12);
        Press("十抽");
        WaitUntil("the third card is turned", () => turned == 3, 20);
        // Hero objects are found by their id. With three cards turned, the hero at index 3 is due,
        // which is 1002.
        Check("the fourth hero is there, alone", () => Heroes == 1 && Stage.Transform.Find($"{ten[3]}") != null);
        WaitUntil("all are turned, and the last hero stays", () => ShowsLast && Heroes == 1, 50);
        Press("合成");
        WaitUntil("the composed hero stands there", () => Heroes == 1 && Stage.Transform.Find("1002") != null);
    }

    int Heroes => Stage.AllInChildren<ActorPreview>().Count(hero => hero.GetHeroId() != 0);

    void Draw(int[] heroes)
    {
        Clear();
        drawn = heroes;
        tool.FetchCardActors(string.Join('|', heroes));
        for (var i = 0; i < heroes.Length; i++)
        {
            var card = Put("UI/Stage/DrawnCard");
            // Centres the row: ten cards run from -4.5 * 130 = -585 to 585, and a single one
            // stands at 0. The 2f keeps the half that whole numbers would drop.
            card.Transform.LocalPosition = new((i - (heroes.Length - 1) / 2f) * Width, -450, 0);
            cards.Add(card);
        }
        seal.SetActive(true);
    }

    void Begin()
    {
        // Has to be counted before the tool is asked to show the heroes.
        wasEmpty = Heroes == 0;
        tool.ShowCardActors(string.Join('|', drawn));
    }

    void Compose()
    {
        Clear();
        tool.ShowComposeCard(1002);
        Tell(1002);
    }

    void Clear()
    {
        // The tool's sequence is closed before the cards go, as a card event that came after would
        // look for its card in an empty list.
        tool.CloseSeq();
        tool.ResetActor();
        foreach (var card in cards) Objects.Destroy(card);
        cards.Clear();
        (turned, isOver, drawn) = (0, false, []);
        seal.SetActive(false);
        name.SetActive(false);
    }

    void TurnOver(int card)
    {
        turned = card;
        if (card == 1) seal.SetActive(false);
        // The event counts cards from 1, the lists from 0.
        var t = cards[card - 1].Transform;
        var row = DataListManager.Inst.GetData("HeroCard", drawn[card - 1])!;
        // The portrait is found in two steps: the HeroCard row gives a ModelId, and the name of
        // that Model row is the name of the sprite.
        t.Find("Face/Picture")!.Object.Get<Image>()!.Sprite = Resources.Load<SpriteSheet>("UI/Portraits")!.Find(DataListManager.Inst.GetData("Model", row.GetInt("ModelId"))!.Name);
        t.Find("Face/Name")!.Object.Get<Label>()!.Text = row.Name;
        // The card shrinks to no width, changes back for face while nothing of it can be seen, and
        // widens again.
        new Sequence(t).Append(t.ScaleTo(new Vector3(0, 1.12f, 1), 0.12f)).Append(() =>
        {
            t.Find("Back")!.Object.SetActive(false);
            t.Find("Face")!.Object.SetActive(true);
        }).Append(t.ScaleTo(1, 0.2f).Eased(Ease.OutBack));
    }

    void End()
    {
        isOver = true;
        // drawn must hold at least one hero here, as it does after Draw.
        Tell(drawn[^1]);
    }

    void Tell(int hero)
    {
        name.Transform.Find("Name")!.Object.Get<Label>()!.Text = DataListManager.Inst.GetData("HeroCard", hero)!.Name;
        name.SetActive(true);
        name.Transform.LocalScale = Vector3.One * 1.6f;
    }

    SceneObject Put(string template)
    {
        var made = Copy(template);
        // The copy and all below it take the stage's layer, and its local position then counts
        // from the stage.
        made.SetLayer(Stage.Layer, true);
        made.Transform.SetParent(Stage.Transform, false);
        return made;
    }
}
