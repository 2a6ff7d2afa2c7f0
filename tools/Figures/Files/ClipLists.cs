using System.IO;

namespace Figures.Files;

/// <summary>Which clips of a model serve where, and the controllers whose states they fill.</summary>
static class ClipLists
{
    static readonly string[] town = ["std", "astd", "run", "born", "stun", "win", "trans", "fall", "collect"];
    static readonly string[] states =
    [
        "std", "astd", "run", "arun", "born", "died", "injured", "stun", "attack1", "attack2", "attack3", "skill1", "skill2", "soul_start", "soul_loop", "soul_end", "win",
        "preview_std", "preview_rstd", "preview_born", "preview_release", "preview_recall", "preview_absorb", "WHborn", "WHastd", "WHhide", "trans", "fall", "collect",
    ];

    // Who is to be chosen has empty hands: any clip "std" stands for the model's own.
    const string AtEase = "astd: Character/Hero/Lancer/Lancer#std";

    public static void Save(string folder, string family, string name, IReadOnlyList<string> clips)
    {
        var onStage = clips.Where(c => c.StartsWith("preview", StringComparison.Ordinal) || town.Contains(c));
        switch (family)
        {
            case "Hero":
                Write("", onStage);
                Write("_Preview", onStage);
                Write("_Battle", clips.Where(c => !c.StartsWith("preview", StringComparison.Ordinal)));
                break;
            case "Soul":
                Write("", clips);
                Write("_Battle", clips);
                break;
            default:
                Write("", clips);
                break;
        }
        // Whoever stands about in town with this body.
        if (family is not ("Weapon" or "NPC")) Write("_Base", clips.Where(town.Contains));

        void Write(string suffix, IEnumerable<string> some)
        {
            string list = $"{name}_AnimationList{suffix}", model = $"Character/{family}/{name}/{name}";
            File.WriteAllText(Path.Combine(folder, "Character", family, name, list + ".template"),
                $"object {list}\n  AnimClipPath\n    anims:\n{string.Concat(some.Select(c => $"      - {model}#{c}\n"))}");
        }
    }

    /// <summary>They hold no clips of their own: every model brings its own for the same states.</summary>
    public static void SaveControllers(string folder)
    {
        var place = Path.Combine(folder, "Character", "BaseAnimator");
        Directory.CreateDirectory(place);
        foreach (var name in (string[])["Pc", "Barrack_Pc", "Hero", "Boss", "NPC", "Soul", "Weapon", "Preview_Hero", "Preview_Soul", "PcStatue"])
            File.WriteAllText(Path.Combine(place, name + "BaseAnimatorController.controller"), string.Concat(states.Select(s => (name == "Barrack_Pc" && s == "astd" ? AtEase : s) + "\n")) + $"default: {(name == "Soul" ? "astd" : "std")}\n");
    }
}
