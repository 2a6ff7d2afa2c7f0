using System.Globalization;
using System.IO;
using System.Text;

namespace Figures.Files;

/// <summary>Tells the game how long each clip takes, and what comes with it.</summary>
static class AnimationTable
{
    // Room for so many clips of one figure, so that a new one leaves the ids of all others alone.
    const int IdsOfOne = 100;

    // Weapons that can stand behind their heroes as souls. Their clips are text.
    static readonly string[] spirits = ["ThinSword", "Glaive", "TallBow"];

    public static void Save(string folder)
    {
        var text = new StringBuilder("<!-- Written by tools/Figures. len: seconds. effect: starts with the clip -->\n<idspace id=\"Animation\">\n");
        var first = IdsOfOne;
        foreach (var name in Cast.Names)
        {
            var figure = Cast.Make(name);
            var others = figure.OtherNames.ToDictionary(n => n.Name, n => n.Clip);
            string[] clips = [.. figure.ClipNames, .. others.Keys];
            for (var i = 0; i < clips.Length; i++)
                text.Append(CultureInfo.InvariantCulture, $"  <row id=\"{first + i}\" model_name=\"{name}\" anim=\"{clips[i]}\" len=\"{figure.Take(others.GetValueOrDefault(clips[i], clips[i])).Length:0.###}\"{EffectOf(clips[i])}/>\n");
            first += IdsOfOne;
        }
        foreach (var name in spirits)
        {
            var i = first;
            foreach (var clip in Directory.GetFiles(Path.Combine(folder, "Character", "Weapon", "SpiritWeapon"), "*.clip").Order(StringComparer.Ordinal))
                text.Append(CultureInfo.InvariantCulture, $"  <row id=\"{i++}\" model_name=\"{name}\" anim=\"{Path.GetFileNameWithoutExtension(clip)}\" len=\"{File.ReadLines(clip).First()["length: ".Length..]}\"/>\n");
            first += IdsOfOne;
        }
        File.WriteAllText(Path.Combine(folder, "XML", "Client", "Animation.xml"), text.Append("</idspace>\n").ToString());
    }

    static string EffectOf(string clip) => clip switch
    {
        "born" => " effect=\"birth\"",
        "died" or "injured" => " effect=\"death\"",
        _ => "",
    };
}
