using System;
using System.Numerics;
using Platform.Animation;
using Platform.Core;
using Platform.Graphics;
using Platform.Maths;

namespace Looks;

/// <summary>Lets a model pose eight times in a row, each time turned a little further, and paints that row.</summary>
sealed class CardPainter
{
    /// <summary>Of the figures that can be cards.</summary>
    public const string Shader = "CharacterShader";
    /// <summary>Far from all that other cameras see, and from whom the camera looks at.</summary>
    const float Away = -5000, Distance = 200;
    /// <summary>On a picture this small, lines as thick as those on the window would vanish.</summary>
    const float Line = 1.6f;

    readonly SceneObject studio = new("Card painter");
    readonly AnimController[] sitters = new AnimController[CardSheet.Sides];
    readonly RenderTexture picture = new("Card painter", CardSheet.Sides * CardSheet.Cell, CardSheet.Cell);
    readonly Material copy = new(Platform.Graphics.Shader.Find("Picture/Copy")!);
    readonly PictureBrush brush = new(Gpu.Painter);
    readonly Camera camera;
    readonly byte[] pixels = new byte[CardSheet.Sides * CardSheet.Cell * CardSheet.Cell * 4];
    CardRow? posing;

    public CardPainter()
    {
        studio.Transform.Position = new(0, Away, 0);
        camera = new SceneObject("Eye", studio.Transform).Add<Camera>();
        (camera.Enabled, camera.Orthographic, camera.Far, camera.Target) = (false, true, Distance * 2, picture);
        // No figure has a part with the highest number, so what keeps it is empty.
        (camera.Clear, camera.Background) = (ClearMode.Color, Palette.Ink with { A = 1 });
    }

    public bool IsBusy => posing != null;
    /// <summary>Who sits.</summary>
    public SceneObject? Model { get; private set; }

    /// <summary>They take their pose in the next frame.</summary>
    public void Pose(CardRow row, Transform eye)
    {
        studio.SetActive(true);
        if (Model != row.Film.Model) Invite(row.Film.Model);
        posing = row;
        camera.Transform.Rotation = eye.Rotation;
        camera.OrthographicSize = row.Film.Half;
        row.Seen = eye.Forward;
        var turn = Turn(eye.Forward);
        for (var i = 0; i < sitters.Length; i++)
        {
            var sitter = sitters[i];
            var aside = (i * 2 + 1 - sitters.Length) * row.Film.Half;
            sitter.Transform.Position = camera.Transform.Position + eye.Forward * Distance + eye.Right * aside - new Vector3(0, row.Film.Middle, 0);
            sitter.Transform.EulerAngles = new(0, turn + i * 360f / sitters.Length, 0);
            sitter.Controller = row.Film.Moves.Controller;
            sitter.Play(row.Film.State, 0, row.Time);
        }
    }

    public void Paint(CardSheet sheet)
    {
        var values = Gpu.Painter.Globals;
        // Cards stand in the mist of their own place.
        var (mist, plain) = (values.GetVector("_MistReach"), values.GetFloat("_Plain"));
        values.Set("_MistReach", Vector4.Zero);
        values.Set("_Plain", 0f);
        camera.Render();
        values.Set("_MistReach", mist);
        values.Set("_Plain", plain);
        if (sheet.Take(posing!))
        {
            Measure(posing!.Boxes);
            brush.Draw(picture, sheet.Picture, copy, area: CardSheet.AreaOf(posing));
        }
        posing = null;
        studio.SetActive(false);
    }

    public void Drop()
    {
        foreach (var o in (EngineObject[])[studio, picture, copy]) Objects.DestroyNow(o);
    }

    /// <summary>Degrees about the upright axis.</summary>
    public static float Turn(Vector3 way) => MathF.Atan2(way.X, way.Z) * 180 / MathF.PI;

    // PERF: without a graphics card empty pixels cost as much as painted ones, and most are empty.
    void Measure(Vector4[] boxes)
    {
        const int cell = CardSheet.Cell;
        picture.Read(new(0, 0, picture.Width, cell), pixels);
        for (var side = 0; side < boxes.Length; side++)
        {
            int left = cell, low = cell, right = 0, high = 0;
            for (var i = 0; i < cell * cell; i++)
            {
                int x = i % cell, y = i / cell;
                if (pixels[((cell - 1 - y) * picture.Width + side * cell + x) * 4 + 3] > 127) continue;
                (left, low, right, high) = (Math.Min(left, x), Math.Min(low, y), Math.Max(right, x + 1), Math.Max(high, y + 1));
            }
            boxes[side] = new Vector4(left - 1, low - 1, right + 1, high + 1) / cell;
        }
    }

    void Invite(SceneObject next)
    {
        Model = next;
        for (var i = 0; i < sitters.Length; i++)
        {
            Objects.DestroyNow(sitters[i].OrNull()?.Object);
            var copied = Objects.Copy(next, studio.Transform);
            sitters[i] = copied.GetInChildren<AnimController>(true)!;
            sitters[i].Speed = 0;
            PropertyBlock lines = new();
            lines.Set("_OutLineWidth", Line);
            foreach (var part in copied.AllInChildren<Renderer>(true)) part.SetBlock(lines);
        }
    }
}
