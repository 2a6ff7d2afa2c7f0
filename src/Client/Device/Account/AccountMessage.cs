using System.Text.Json;
using System.Text.RegularExpressions;

/// <summary>What the account service answers.</summary>
sealed partial class AccountMessage
{
    public required int code { get; init; }
    public string? Token { get; init; }
    public string? UserId { get; init; }
    public string? ChannelID { get; init; }
    public int Age { get; init; }
    public string? idfa { get; init; }

    /// <summary>None, after one line in the log, when it is none or lacks its code.</summary>
    public static AccountMessage? Read(string text)
    {
        try
        {
            if (JsonSerializer.Deserialize<AccountMessage>(text) is { } message) return message;
            EngineLog.Error("the account service said nothing");
        }
        // Its own text may quote a token.
        catch (JsonException e) { EngineLog.Error($"the account service was not understood at {e.Path ?? "the start"}"); }
        return null;
    }

    /// <summary>For the log; also of a text that is cut.</summary>
    public static string Masked(string text) => TokenValue().Replace(text, "$1\"****\"");

    [GeneratedRegex("""("Token"\s*:\s*)("(\\.|[^"\\])*"?|[^,}\s]+)""", RegexOptions.IgnoreCase)]
    private static partial Regex TokenValue();
}
