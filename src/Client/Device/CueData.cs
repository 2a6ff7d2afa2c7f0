/// <summary>A sound cue with its row of the table.</summary>
public class CueData
{
    public string cueName = "";
    public Data? sheetData;

    public CueData() { }

    public CueData(string cueName, Data? sheetData) => (this.cueName, this.sheetData) = (cueName, sheetData);
}
