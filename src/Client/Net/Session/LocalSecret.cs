using System.Security.Cryptography;

namespace NetWork;

/// <summary>Proves to a server that knows no publisher that this is the same player as before.</summary>
static class LocalSecret
{
    const string SettingKey = "LocalAccountSecret";

    /// <summary>Made at the first login on this device.</summary>
    public static string Value
    {
        get
        {
            if (!StoredSettings.Has(SettingKey)) StoredSettings.Set(SettingKey, RandomNumberGenerator.GetHexString(32));
            return StoredSettings.GetText(SettingKey);
        }
    }
}
