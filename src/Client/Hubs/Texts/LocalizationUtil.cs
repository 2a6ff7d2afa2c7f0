/// <summary>The language of the interface, and which variant of a resource belongs to it.</summary>
public static class LocalizationUtil
{
    const string languageSaveKey = "CurLanguage";

    public static LocalizationType DefaultLocalizationType => LocalizationType.CN;
    public static string DefaultLocalizationTypeString => nameof(LocalizationType.CN);

    /// <summary>
    /// This and the string below belong together: SetLocalizationType sets both, and the string
    /// serves as the column in the tables and as the ending of names.
    /// </summary>
    public static LocalizationType CurLocalizationType { get; set; }
    public static string CurLocalizationTypeString { get; set; } = "";

    static LocalizationUtil() => Statics.Reset(typeof(LocalizationUtil));

    /// <summary>Takes what the player chose, else the language of the system.</summary>
    public static void InitLocalization()
    {
        // Has to be read before CN is set below, because SetLocalizationType stores whatever it
        // sets.
        var chosen = StoredSettings.GetInt(languageSaveKey, -1);
        EngineLog.Info($"System Language:{Platform.Devices.Device.Language} Select:{(LocalizationType)chosen}");
        // Stands if there is neither a choice nor a row for the system's language. It is stored
        // too, so the next start finds a value and no longer asks the system.
        SetLocalizationType(LocalizationType.CN);
        if (chosen != -1) SetLocalizationType((LocalizationType)chosen);
        else if (LanguageOfSystem() is { } row) SetLocalizationType((LocalizationType)row.GetInt("value"));
    }

    public static void SetLocalizationType(LocalizationType type)
    {
        CurLocalizationType = type;
        CurLocalizationTypeString = type.ToString();
        StoredSettings.Set(languageSaveKey, (int)type);
    }

    public static bool IsDefault() => CurLocalizationType == DefaultLocalizationType;

    public static int GetCurPostfixLength() => CurLocalizationTypeString.Length;

    /// <summary>Whether the name ends with that of the current language, unless this is the default.</summary>
    public static bool IsCurrentPostfix(string? str) => !IsDefault() && !string.IsNullOrEmpty(str) && GetCurPostfixLength() > 0
        && str.Length > GetCurPostfixLength() && str.EndsWith(CurLocalizationTypeString, StringComparison.Ordinal);

    public static string GetUIEffectLocalization(string effPath) => Localized("UIEffectLocalization", effPath);
    public static string GetUITextureLocalization(string imagePath) => Localized("UITextureLocalization", imagePath);

    /// <summary>
    /// Looks for a row named by the path and takes the column of the current language, such as
    /// "EN". Without such a row or value the path stays as it is.
    /// </summary>
    static string Localized(string table, string path) =>
        IsDefault() ? path : DataListManager.Inst.GetData(table, path)?.GetString(CurLocalizationTypeString) ?? path;

    /// <summary>
    /// The mapping is parsed first, since the row is then looked for among the loaded tables. A
    /// missing resource or a failed parse gives null, and CN stays.
    /// </summary>
    static Data? LanguageOfSystem()
    {
        var mapping = Platform.Files.Resources.Load<TextAsset>("XML/Local/LanguageMapping");
        if (mapping == null || !Guard.Run(() => DataListManager.Inst.Parse("", mapping.Text))) return null;
        return DataListManager.Inst.GetData("LanguageMapping", Platform.Devices.Device.Language);
    }
}
