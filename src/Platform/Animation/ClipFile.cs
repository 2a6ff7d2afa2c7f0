using System;
using System.Globalization;
using Platform.Files;
using Platform.Templates;

namespace Platform.Animation;

/// <summary>
/// Clips as text: "length: 0.5", "loop: true", "event: 0.2 Function text", then for each moved object its path ("." for the
/// animated one) with deeper lines "Component.Member: curve", as in "CanvasGroup.Alpha: 0 0; 0.5 1".
/// </summary>
static class ClipFile
{
    public static AnimClip ReadClip(AssetFile file)
    {
        var clip = new AnimClip(file.Name);
        float length = 0;
        foreach (var line in TextParser.Parse(new TextAsset(file.Bytes).Text).Children)
        {
            try
            {
                switch (line.Key)
                {
                    case "length": length = float.Parse(line.Value!, CultureInfo.InvariantCulture); break;
                    case "loop": clip.Loop = bool.Parse(line.Value!); break;
                    case "event":
                        var words = line.Value!.Split(' ', 3);
                        clip.Events.Add(new(float.Parse(words[0], CultureInfo.InvariantCulture), words[1], words.Length > 2 ? words[2] : ""));
                        break;
                    default:
                        foreach (var track in line.Children) clip.Add(line.Key == "." ? "" : line.Key, track.Key, Curve.Parse(track.Value!));
                        break;
                }
            }
            catch (Exception e) when (e is FormatException or NullReferenceException or IndexOutOfRangeException)
            {
                throw new FormatException($"line {line.Line}: {e.Message}");
            }
        }
        if (length > 0) clip.Length = length;
        return clip;
    }

    /// <summary>"state: path of its clip" line by line; a state without one waits for an override. "default: state" plays first.</summary>
    public static ControllerAsset ReadController(AssetFile file)
    {
        var controller = new ControllerAsset();
        string? first = null;
        foreach (var line in TextParser.Parse(new TextAsset(file.Bytes).Text).Children)
        {
            if (line.Key == "default") first = line.Value;
            else if (line.Value is null) controller.Add(new AnimClip(line.Key));
            else
            {
                var clip = (AnimClip?)AssetSearch.Find(file.Source, line.Value, typeof(AnimClip));
                controller.Add(clip ?? throw new FormatException($"line {line.Line}: there is no clip {line.Value}"), line.Key);
            }
        }
        controller.DefaultState = first ?? controller.DefaultState;
        return controller;
    }
}
