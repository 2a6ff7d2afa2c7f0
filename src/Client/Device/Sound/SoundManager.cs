/// <summary>Plays sounds by their names in the table, and loads a cue sheet when the first of its sounds is wanted.</summary>
[Unbuilt]
public class SoundManager : Singleton<SoundManager>
{
    public AudioSource? commonSource { get; private set; }
    public AudioSource? voiceSource { get; private set; }
    public AudioSource? bgmSource { get; private set; }

    /// <summary>A sound of the interface, an effect or a voice, if the player wants sounds.</summary>
    public void PlayCue(string? cueName) { }
    /// <param name="cuePlay">Stays as it is when there is nothing to play.</param>
    /// <param name="source">The common one if none is given.</param>
    public void PlayCue(string? cueName, ref Playback? cuePlay, AudioSource? source) { }
    public void PlayActorCue(string? name, AudioSource? actorAudio) { }
    public void PlayBGM(string? bgmName) { }

    public CueData? GetCueData(string cueName) => null;

    /// <summary>Whether it loaded something.</summary>
    public bool CheckCueType(Data? sheetData) => false;
    /// <param name="isCheck">Only a sheet that the table knows.</param>
    public void AddCueSheet(string acbName, bool isCheck) { }
    /// <summary>All that were added here.</summary>
    public void RemoveCueSheet() { }
    public void RemoveCueSheet(string acbName) => Cues.RemoveSheet(acbName);
    public void RemoveCueSheetByType(int type, string param) { }

    public void SFXVolume(float volume)
    {
        Categories.SetVolume("sfx", volume);
        Categories.SetVolume("voice", volume);
    }

    public void MusicVolume(float volume) => Categories.SetVolume("music", volume);
    public void SetSFXMute(bool SEOn) { }
    /// <summary>Begins the zone's music when it is switched on.</summary>
    public void SetBGMMute(bool BGMOn) { }

    public void Stop() { }
    public void VoiceStop() { }
    public void BGMStop() { }
    /// <summary>Voices and music go on.</summary>
    public void Pause(bool param) { }
}
