/// <summary>A cue sheet and the files it comes from.</summary>
[Serializable]
public class CueSheetEntry
{
    public string name = "";
    public string cueSheetFile = "";
    public string waveDataFile = "";
}
