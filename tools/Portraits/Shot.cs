using System.IO;
using System.Numerics;
using Looks;
using Platform.Animation;
using Platform.Core;
using Platform.Files;
using Platform.Graphics;
using Platform.Maths;

namespace Portraits;

/// <summary>How a hero is to be seen.</summary>
/// <param name="Turn">Degrees about the upright axis; at 0 he looks into the camera.</param>
/// <param name="Height">Where the picture's middle lies, in units above the ground.</param>
/// <param name="Lens">Degrees from the upper to the lower edge.</param>
sealed record Shot(string Hero, string Clip, float Turn, float Height, float Lens, Color Background)
{
    /// <summary>The one moment of the clip to be shown, as a share of its length; none lets it play.</summary>
    public float? Moment { get; init; }
    /// <summary>Frames until the picture is taken.</summary>
    public int Settling { get; init; } = 90;
    public float Distance { get; init; } = 2.6f;
    /// <summary>How much higher than its middle the camera stands.</summary>
    public float Above { get; init; } = 0.25f;

    /// <summary>Makes the world anew, with the hero alone.</summary>
    public void Arrange()
    {
        FrameLoop.Reset();
        // High above the mist of the place, on no ground.
        new SceneObject("Place").Add<Landscape>().MistReach = new Vector3(90, 99, 0);
        SceneObject sun = new("Sun");
        sun.Add<Light>();
        sun.Transform.EulerAngles = new Vector3(47, -115.8f, 0);
        if (Hero != "")
        {
            var hero = Objects.Copy(Resources.Load<SceneObject>(Hero.Contains('/') ? $"Character/{Hero}/{Path.GetFileName(Hero)}" : $"Character/Hero/{Hero}/{Hero}")!);
            hero.Transform.EulerAngles = new Vector3(0, Turn, 0);
            var player = hero.Get<AnimController>()!;
            player.Play(Clip, 0, Moment ?? 0);
            if (Moment is { }) player.Speed = 0;
        }
        var eye = new SceneObject("Eye").Add<Camera>();
        eye.Transform.Position = new Vector3(0, Height + Above, Distance);
        eye.Transform.LookAt(new Vector3(0, Height, 0));
        (eye.FieldOfView, eye.Clear, eye.Background) = (Lens, ClearMode.Color, Background);
        eye.Object.Add<InkCamera>();
    }
}
