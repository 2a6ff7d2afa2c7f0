/*
 * Tries short interface motions and text rules side by side on one sheet. Build reads the tables,
 * sets up the text defaults and makes the sheet; then a method for each subject puts its own
 * control there and adds steps that start the motion and wait for its end. The subjects share only
 * the sheet, so one can be changed without the others. Locals caught by the lambdas carry what
 * callbacks report to the checks.
 */
using System.Numerics;
using Controls;
using Gallery.Basics;
using Looks;
using Platform.Animation;
using Platform.Core;
using Platform.Interface;
using Platform.Text;
using Skin = Gallery.Interface.Skin;

namespace Gallery.Panels;

/// <summary>Short moves and small rules: stamps, shakes, rolling numbers, flights, links, names without emoji.</summary>
public sealed class Motions : Skins.SheetScene
{
    public override string Title => "动静 · stamps, shakes, numbers, links";

    protected override void Build()
    {
        base.Build();
        ReadTables();
        UI.InitTMPDefaultAssets();
        var sheet = Put("Control/Window", Root, 210, 90, 1500, 900);
        Write(sheet, "Title", "动静");
        Stamp(sheet);
        Shake(sheet);
        Numbers(sheet);
        Links(sheet);
        Names(sheet);
    }

    void Stamp(SceneObject sheet)
    {
        var seal = Put("Control/Seal", sheet, 120, 180, 144, 144);
        ((RectTransform)seal.Transform).SetPivot(new Vector2(0.5f));
        seal.Add<CanvasGroup>();
        seal.Part<Label>("Sign").FontSize = 100;
        var player = seal.Add<UIAnimator>();
        // The player needs its animator assigned before the first PlayerAni.
        player.mAnimator = seal.Add<AnimController>();
        // Gathers both callbacks in one text, so the comparison with "begins ends" proves their
        // order and that each came once.
        var told = "";
        Do("stamp once", () => player.PlayerAni("Stamp", () => told += "begins ", () => told += "ends"));
        WaitUntil("it has told so", () => told == "begins ends" && seal.Transform.LocalScale.X == 1);
        Do("stamp, then breathe", () => player.PlayerAni("StampWait", null, null));
        // StampWait has to pass over into StampBreath by itself, as no other call starts it.
        WaitUntil("it breathes", () => player.mAnimator.Current?.Name == "StampBreath");
    }

    void Shake(SceneObject sheet)
    {
        var coin = Put("Control/Slot", sheet, 420, 204);
        coin.Part<Image>("Icon").Sprite = Sprite("Items", "Coin");
        var rect = (RectTransform)coin.Transform;
        var rest = rect.AnchoredPosition;
        var shake = coin.Add<UIShake>();
        var moved = false;
        // Remembers whether the coin was ever away from its rest. Without it the wait below would
        // succeed before any shake, since the coin starts where it should end.
        coin.Add<EachFrame>().Show = () => moved |= rect.AnchoredPosition != rest;
        Do("shake it", () => shake.PlayShake(0.6f, new Vector3(18, 9, 0)));
        WaitUntil("it has shaken and rests where it was", () => moved && Vector2.Distance(rect.AnchoredPosition, rest) < 0.01f);
        // Reckoned from the resting place, 300 to the right, so the flight may start only once the
        // shake has brought the coin back.
        var target = rect.LocalPosition + new Vector3(300, 0, 0);
        Do("let it fly", () => UIAnimationController.ParabolaMove(rect, target, 0.6f, 0.5f, 0.3f));
        WaitUntil("it lands", () => Vector3.Distance(rect.LocalPosition, target) < 0.01f);
    }

    void Numbers(SceneObject sheet)
    {
        var power = Text(sheet, "0", 960, 210, 420, 96, 72, TextAlign.MiddleRight);
        Do("let the number roll", () => UIAnimationController.RollText(power, 0, 128000));
        // The label starts at "0", so the full number appears only when the roll has reached its
        // end.
        WaitUntil("it stands", () => power.Text == "128000");
    }

    void Links(SceneObject sheet)
    {
        var text = Place(sheet, "Links", 120, 420, 1260, 90).Object.Add<RichLabel>();
        (text.FontSize, text.Color) = (36, Palette.Ink);
        text.Text = "<link=\"lancer\"><color=#C4361F>[顾长川]</color></link> 以 <sprite name=\"Coin\"> 300 买下 <link=\"jade\"><color=#1D8F78>[青玉佩]</color></link>。";
        var links = text.Object.Add<TMPUTextLinkSelector>();
        var chosen = "";
        // Appending instead of assigning shows a double call, which would give "jadejade".
        links.linkCallback = id => chosen += id;
        // Links count from zero, so 1 is the one with the id "jade".
        Do("click the second link", () => ClickLink(text, 1));
        Check("its id arrived", () => chosen == "jade");
    }

    void Names(SceneObject sheet)
    {
        var name = Put("Control/Field", sheet, 120, 570, 600).Get<InputField>()!;
        var length = Text(sheet, "", 750, 570, 300, 63, 30);
        // Runs on changes alone, so the length stays empty until something is typed.
        name.OnChanged.Add(text => length.Text = $"{InputLimit.GetRealLen(text)} / 14");
        Do("click the field", () => Hand.Click(name));
        Do("type a name with a flower", () => Hand.Type("墨✿客"));
        // The flower becomes a space. The two Chinese characters count two each and the space one:
        // 2 + 1 + 2 = 5.
        Check("there is a space in its place, and the name counts five", () => name.Text == "墨 客" && length.Text == "5 / 14");
    }
}
