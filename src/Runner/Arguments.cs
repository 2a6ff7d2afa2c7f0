using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using Platform.Files;

namespace Runner;

/// <summary>What was typed behind a command.</summary>
public sealed class Arguments(IReadOnlyList<string> words, IReadOnlyDictionary<string, string> options)
{
    /// <summary>The words behind the command's name, from 0.</summary>
    public string? this[int place] => place < words.Count ? words[place] : null;
    /// <summary>The value of an option, such as "--record"; a switch that was given has an empty one.</summary>
    public string? this[string option] => options.GetValueOrDefault(option);

    public bool Has(string option) => options.ContainsKey(option);

    public int Whole(int place, int otherwise) => this[place] is { } text ? Whole(text) : otherwise;
    public int Whole(string option, int otherwise) => this[option] is { } text ? Whole(text) : otherwise;

    public float Number(string option, float otherwise, bool mayBeZero = false) => this[option] is not { } text ? otherwise
        : float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) && (value > 0 || mayBeZero && value == 0) ? value
        : throw new FormatException($"{text} is no positive number");

    /// <summary>The file that an option names, opened or made.</summary>
    public Stream? File(string option, Func<string, Stream> open)
    {
        try
        {
            return this[option] is { } path ? open(path) : null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            throw new FormatException(e.Message);
        }
    }

    /// <summary>Where a file that an option names will be written, once there is something to write.</summary>
    public string? Target(string option)
    {
        if (this[option] is not { } path) return null;
        var full = Path.GetFullPath(path);
        if (Path.EndsInDirectorySeparator(full) || Directory.Exists(full)) throw new FormatException($"{option} needs a file, and {path} is a folder");
        // Whoever may write a file may not always make one beside it.
        if (Path.Exists(full)) File(option, static file => new FileStream(file, FileMode.Open, FileAccess.Write))!.Dispose();
        else WritableFolder.Make(Path.GetDirectoryName(full)!);
        return full;
    }

    /// <summary>One of several names.</summary>
    public T Choice<T>(string option, T otherwise) where T : struct, Enum => this[option] is not { } text ? otherwise
        : Enum.GetNames<T>().Contains(text) ? Enum.Parse<T>(text) : throw new FormatException($"{option} doesn't know {text}");

    static int Whole(string text) =>
        int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var value) && value > 0 ? value : throw new FormatException($"{text} is no positive whole number");
}
