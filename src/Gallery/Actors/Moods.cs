/*
 * Shows mood signs above three actors, an animated face in a dialogue and a window fed by a second
 * camera. RecordScene prepares the tables and queues the entry into town, so base.Build has to run
 * before the buttons are made from the WorldEmoticon table and before people are sent in. The
 * steps are queued during Build but run later, and they read the fields and the scene as they are
 * then.
 */
using System;
using System.Linq;
using DataProperty;
using Gallery.Basics;
using Looks;
using Platform.Core;
using Platform.Graphics;
using Platform.Interface;

namespace Gallery.Actors;

/// <summary>Signs of mood over people who walk about and in a dialogue, and a window to another place.</summary>
public sealed class Moods : RecordScene
{
    ThrowingTool window = null!;
    Play dialogue = null!;

    public override string Title => "心情 · signs of mood over heads and in a dialogue";

    /// <summary>
    /// Evaluated afresh at each use. A sign that has faded to alpha 0 may still exist, so counting
    /// components alone would not tell that it is gone.
    /// </summary>
    static Title_WorldEmoji[] Signs => [.. Objects.FindComponents<Title_WorldEmoji>().Where(static sign => sign.Object.Get<CanvasGroup>()!.Alpha > 0)];

    protected override void Build()
    {
        base.Build();
        AddMoods();
        AddDialogue();
        AddWindow();
        AddSteps();
    }

    /// <summary>
    /// Name of the first image under the sign whose sprite is an emoticon, so a bubble or other
    /// picture beside it is passed over; null while there is none.
    /// </summary>
    static string? SpriteOf(Component sign) => sign.Object.AllInChildren<Image>()
        .Select(static image => image.Sprite.OrNull()?.Name).FirstOrDefault(static name => name?.Contains("emoticon_") == true);

    void AddSteps()
    {
        Do("people come", () =>
        {
            Server.Own();
            Server.Other();
            Server.Hero();
        });
        // Own, Other and Hero make three; models load later than the records arrive.
        WaitUntil("all have their models", static () => Registry.ActorList.Count == 3 && Registry.ActorList.Values.All(static actor => actor.IsCreatedModel()));
        Do("walk", () => Server.Walk(Registry.ActorList.Values));
        // False keeps a sign up. These two are the ones still counted after the own sign has gone.
        Do("two show how they feel, without end", static () =>
        {
            Of(Server.OtherId)!.ShowWorldEmoji(3, false);
            Of(Server.HeroId)!.ShowWorldEmoji(8, false);
        });
        foreach (var (_, row) in DataListManager.Inst.GetDataList("WorldEmoticon")!)
        {
            Press(row.Name);
            // The closing underscore ends the emoji's name, so a name that merely begins alike
            // doesn't match; the frame number after it is left open.
            var sprite = $"emoji_emoticon_{row.GetString("emojiName")}_";
            WaitUntil($"it shows {row.Name}", () => Signs.Any(sign => SpriteOf(sign)?.StartsWith(sprite, StringComparison.Ordinal) == true));
        }
        WaitUntil("the own sign goes, the others stay", static () => Signs.Length == 2, 8);
        // The face is animated, so this waits for one particular frame of it.
        WaitUntil("the glasses are on", () => SpriteOf(dialogue) == "emoticon_1_glasses_3", 8);
        // Hiding the window must release the picture its camera draws into; showing it must create
        // one and hand the same texture to the image.
        Do("close the window", () => window.Object.SetActive(false));
        Check("its camera has no picture", () => window.previewCamera!.Target == null);
        Do("open it again", () => window.Object.SetActive(true));
        Check("it has one", () => window.previewCamera!.Target != null && window.targetImage!.Texture == window.previewCamera.Target);
    }

    void AddMoods()
    {
        // Buttons are 60 wide at a step of 64, leaving 4 between them: 256, 320, 384 and so on.
        var x = 256;
        foreach (var (id, row) in DataListManager.Inst.GetDataList("WorldEmoticon")!)
        {
            var button = Button(Root, "", x, 640, 60, 60);
            // The label is empty, so the object needs a name by which Press can find it.
            button.Object.Name = row.Name;
            // Before the people have come there is no own actor, and a click does nothing.
            button.OnClick.Add(() => Of(Server.OwnId).OrNull()?.ShowWorldEmoji(id, true));
            var sign = Picture(button.Object, "Sign", 4, 4, 52, 52);
            // Otherwise the picture would take the clicks meant for the button under it.
            sign.TakesHits = false;
            UI.UpdateSpriteImage(sign, "emoji", $"emoji_emoticon_{row.GetString("emojiName")}_2");
            x += 64;
        }
    }

    void AddDialogue()
    {
        var place = Place(Root, "Dialogue", 24, 520, 400, 100);
        var made = OBJ.CreateUIObject("UI/Widget/Chat/Dialog_Glasses", place, true)!;
        // Centred in its place; the scale below turns 1920 x 1080 into 1280 x 720.
        made.Transform.LocalPosition = new(place.Rect.Center, 0);
        // Templates are drawn for 1920 x 1080.
        made.Transform.LocalScale = new(2 / 3f);
        dialogue = made.Get<Play>()!;
    }

    // Looks at the gate while everybody walks by the pond.
    void AddWindow()
    {
        var frame = Picture(Root, "Window", 24, 24, 356, 258, Interface.Skin.Slip(), Palette.Paper);
        // Kept inactive until its image and camera are set, so that the tool's enabling code
        // doesn't run with empty fields.
        frame.Object.SetActive(false);
        window = frame.Object.Add<ThrowingTool>();
        window.targetImage = Place(frame.Object, "Picture", 8, 8, 340, 242).Object.Add<RawImage>();
        // A child of the frame, so it is switched off together with the window.
        var eye = new SceneObject("Eye", frame.Transform).Add<Camera>();
        (eye.FieldOfView, eye.CullingMask) = (42, ~(1 << CameraLayer.UI_LAYER));
        // The canvas moves with the size of the window.
        eye.Object.Add<EachFrame>().Show = () =>
        {
            eye.Transform.Position = new(18, 4, 14);
            eye.Transform.LookAt(new(24, 1, 6));
        };
        eye.Object.Add<InkCamera>().Finish = Finish.Normal;
        window.previewCamera = eye;
        frame.Object.SetActive(true);
    }
}
