/*
 * Feeds XML and CSV files below the program folder to DataListManager, one folder after another.
 * ParseMissing and ParseAll pick the folders and their order, and both go through Parse, which
 * also walks the subfolders. Its evenLoaded flag decides whether a table that DataListManager
 * already has is parsed again.
 */
using System.IO;

/// <summary>Reads tables straight from the folders of a development tree.</summary>
static class DevelopmentTables
{
    static string Data => App.ProgramFolder + "/";

    /// <summary>The translated ones first; they keep their place.</summary>
    public static void ParseMissing()
    {
        if (!LocalizationUtil.IsDefault())
        {
            var translated = $"{Data}Resources/XML/l10n_{LocalizationUtil.CurLocalizationTypeString}_gen/";
            Parse(translated, "*.xml", evenLoaded: true);
            Parse(translated, "*.csv", evenLoaded: true);
        }
        Parse(Data + "Resources/XML/Client/", "*.xml", evenLoaded: false);
        Parse(Data + "../../Bin/Data/XML/", "*.xml", evenLoaded: false);
        Parse(Data + "Resources/XML/ClientCSV/", "*.csv", evenLoaded: false);
        Parse(Data + "../../Bin/Data/CSV/", "*.csv", evenLoaded: false);
    }

    public static void ParseAll()
    {
        Parse(Data + "../../Bin/Data/XML/", "*.xml", evenLoaded: true);
        Parse(Data + "../../Bin/Data/CSV/", "*.csv", evenLoaded: true);
        Parse(Data + "../../ClientXML/Client/", "*.xml", evenLoaded: true);
        Parse(Data + "../../ClientXML/ClientCSV/", "*.csv", evenLoaded: true);
    }

    static void Parse(string folder, string pattern, bool evenLoaded)
    {
        // Enumerating a missing folder would throw, so it is passed over.
        if (!Directory.Exists(folder)) return;
        foreach (var file in Directory.EnumerateFiles(folder, pattern, SearchOption.AllDirectories))
        {
            // The bare name decides: for Client/Item.xml the question is "Item", so folder and
            // extension play no part.
            if (!evenLoaded && DataListManager.Inst.IsParse(Path.GetFileNameWithoutExtension(file))) continue;
            if (pattern == "*.csv") DataListManager.Inst.ParseCSV(file, null);
            else DataListManager.Inst.Parse(file, null);
        }
    }
}
