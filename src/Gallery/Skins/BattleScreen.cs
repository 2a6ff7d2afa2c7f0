/*
 * Builds the screen of a fight from a stored object and fills it with fixed sample values. Show
 * does this for any canvas it is given; Build calls it for Root, then strikes, checks that the
 * disc cools and waits for the second skill.
 */
using Controls;
using Looks;
using Platform.Core;
using Platform.Files;
using Platform.Interface;

namespace Gallery.Skins;

/// <summary>What stands at the edges during a fight, over plain paper. Its discs cool.</summary>
public sealed class BattleScreen : SheetScene
{
    public override string Title => "战斗界面 · the edges of a fight";

    protected override void Build()
    {
        base.Build();
        var screen = Show(Root);
        var skill = screen.Part<Cooling>("Skill2");
        Do("strike", () => Hand.Click(screen.Part<Button>("Attack")));
        Check("the disc cools", () => screen.Part<Cooling>("Attack").Left > 0);
        // Show has begun this disc with 8 seconds, so 10 are enough without a click.
        WaitUntil("the skill is ready", () => skill.Left <= 0, 10);
    }

    /// <summary>The whole of it, in the middle of a fight.</summary>
    internal static SceneObject Show(SceneObject canvas)
    {
        var screen = Objects.Copy(Resources.Load<SceneObject>("UI/Battle/Screen")!, canvas.Transform);
        foreach (var name in (string[])["Attack", "Skill1", "Skill2", "Skill3", "Soul"])
            screen.Transform.Find(name)!.Object.Add<Cooling>().Seconds = name == "Attack" ? 0.6f : 8;
        screen.Part<Cooling>("Skill2").Begin(8);
        screen.Part<Image>("Boss/Life/Fill").FillAmount = 0.68f;
        Write(screen, "Boss/Percent", "68%");
        float[] life = [0.62f, 0.88f, 0.74f, 0.93f, 0.55f], energy = [0.45f, 0.80f, 1, 0.22f, 0.66f];
        for (var i = 0; i < life.Length; i++)
        {
            // The names count from 1 and the arrays from 0, so the steered one, at index 2, is
            // Hero3.
            var card = screen.Transform.Find($"Team/Hero{i + 1}")!.Object.Add<FighterCard>();
            (card.Life, card.Energy, card.IsSteered) = (life[i], energy[i], i == 2);
        }
        foreach (var name in (string[])["Auto", "Speed", "Pause"])
        {
            // Declared inside the loop, so that each toggle colours its own sign.
            var sign = screen.Part<Label>(name + "/Sign");
            screen.Part<Toggle>(name).OnChanged.Add(on => sign.Color = on ? Palette.Vermilion : Palette.Ink);
        }
        return screen;
    }
}
