/*
 * Renders every cue and writes it as sheets, each a pair of files with one name: a text in .acb
 * that lists the cues, and a bank in .awb that holds their sound. Sheet levels each track, turns
 * it into wave bytes through Wave and packs them. Existing sheets are overwritten.
 */
using System.Globalization;
using System.IO;
using System.Text;
using Platform.Files;
using WaveFile = Platform.Sound.WaveFile;
using Sounds;

// Makes all sounds anew: dotnet run --project tools/Sounds
var folder = Path.Combine(args.Length > 0 ? args[0] : "content", "Sound");
Directory.CreateDirectory(folder);
Sheet("UI", Cues.Interface);
Sheet("Battle", Cues.Battle);
// A piece of music has a sheet of its own, named like its cue.
Sheet("BGM_OP2", [("BGM_OP2", 0.5f, Music.Mist()), ("UI_login_theme", 0.5f, Music.Greeting())]);
Sheet("BGM_field", [("BGM_field", 0.42f, Music.Terrace())]);

void Sheet(string name, (string Name, float Volume, Track Sound)[] cues)
{
    StringBuilder text = new();
    List<(string, byte[])> bank = [];
    foreach (var (cue, volume, sound) in cues)
    {
        // Gives "tap: tap.wav sfx 0.5" or "BGM_field: BGM_field.wav music 0.42 loop". The
        // invariant culture keeps the point in the number, and the file name must match the one in
        // the bank.
        text.Append(CultureInfo.InvariantCulture, $"{cue}: {cue}.wav {(sound.Loops ? "music" : "sfx")} {volume}{(sound.Loops ? " loop" : "")}\n");
        bank.Add(($"{cue}.wav", Wave(sound.Level())));
    }
    File.WriteAllText(Path.Combine(folder, name + ".acb"), text.ToString());
    var file = Path.Combine(folder, name + ".awb");
    BundleWriter.Write(file, bank);
    Console.WriteLine($"{name}: {cues.Length} cues, {new FileInfo(file).Length / 1024} KB");
}

static byte[] Wave(Track track)
{
    var samples = new short[track.Samples.Length];
    for (var i = 0; i < samples.Length; i++) samples[i] = (short)(Math.Clamp(track.Samples[i], -1, 1) * short.MaxValue);
    return WaveFile.Write(samples, track.Rate);
}
