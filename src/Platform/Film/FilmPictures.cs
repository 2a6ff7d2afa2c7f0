using System;
using System.Threading.Tasks;
using Platform.Core;
using Platform.Devices;
using Platform.Graphics;
using SkiaSharp;

namespace Platform.Film;

/// <summary>Unpacks pictures beside the game, one ahead, into one texture.</summary>
sealed class FilmPictures
{
    sealed record Unpacked(int Index, int Width, int Height, byte[] Pixels);

    Task<Unpacked?>? next;
    // Goes round: to the one who unpacks, back with the picture.
    byte[] spare = [];
    FilmClip? clip;
    bool isOver;

    public Texture? Texture { get; private set; }
    /// <summary>Of the picture that shows; -1 before the first.</summary>
    public int Index { get; private set; } = -1;

    /// <summary>All pictures of the film are broken.</summary>
    public bool HasFailed => isOver && Index < 0;

    /// <summary>Shows the newest picture that is ready. When unpacking takes too long, pictures are left out.</summary>
    public void Show(FilmClip film, int index)
    {
        if (!ReferenceEquals(clip, film)) (clip, next, Index, isOver) = (film, null, -1, false);
        if (next is { IsCompleted: true } && (next.Result is null || next.Result.Index <= index || Index < 0))
        {
            if (next.Result is { } picture) Put(picture);
            else isOver = true;
            next = null;
        }
        if (next is not null || isOver || Index == film.PictureCount - 1) return;
        var wanted = Math.Clamp(Math.Max(index, Index + 1), 0, film.PictureCount - 1);
        var room = spare;
        spare = [];
        next = Task.Run(() => Unpack(film, wanted, room));
    }

    public void Rewind() => (next, Index, isOver) = (null, -1, false);

    public void Release()
    {
        Objects.DestroyNow(Texture);
        (Texture, clip) = (null, null);
        Rewind();
    }

    void Put(Unpacked picture)
    {
        (Index, spare) = (picture.Index, picture.Pixels);
        if (Texture.Exists() && Texture.Width == picture.Width && Texture.Height == picture.Height)
        {
            Texture.Update(new(0, 0, picture.Width, picture.Height), picture.Pixels);
            return;
        }
        Objects.DestroyNow(Texture);
        Texture = new Texture("Film", picture.Width, picture.Height, picture.Pixels);
    }

    /// <summary>The next picture that can be read; none when the film has no more.</summary>
    static Unpacked? Unpack(FilmClip film, int index, byte[] room)
    {
        for (; index < film.PictureCount; index++)
        {
            if (TryUnpack(film, index, room) is { } picture) return picture;
            if (film.IsNamedBroken) continue;
            film.IsNamedBroken = true;
            EngineLog.Error($"film {film.Name}: picture {index} is broken");
        }
        return null;
    }

    static unsafe Unpacked? TryUnpack(FilmClip film, int index, byte[] room)
    {
        using var data = SKData.CreateCopy(film.Picture(index).Span);
        using var codec = SKCodec.Create(data);
        if (codec is null) return null;
        SKImageInfo info = new(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        if (room.Length != info.BytesSize) room = new byte[info.BytesSize];
        // An incomplete picture is better than none.
        fixed (byte* pixels = room) codec.GetPixels(info, (nint)pixels);
        return new(index, info.Width, info.Height, room);
    }
}
