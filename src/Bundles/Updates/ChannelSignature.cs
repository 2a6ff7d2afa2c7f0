using System.Text;
using System.Text.Json.Nodes;

namespace HotFix;

/// <summary>Proves that the list of channels is the signer's own.</summary>
public static class ChannelSignature
{
    /// <summary>What the member "key" must hold.</summary>
    public static string Of(JsonObject channels)
    {
        var time = channels["time"]?.ToString() ?? "";
        var plain = (JsonObject)channels.DeepClone();
        plain["time"] = "";
        plain["key"] = "";
        var mixed = AssetsUtil.MixBytes(Encoding.UTF8.GetBytes(plain.ToJsonString()))!;
        return AssetsUtil.GetMd5(Encoding.UTF8.GetString(mixed) + AssetsUtil.textSignKey + time)!;
    }

    /// <summary>Never without a key to sign with.</summary>
    public static bool IsValid(JsonObject? channels) =>
        AssetsUtil.textSignKey != "" && channels?["key"] is JsonValue key && key.TryGetValue(out string? text) && text != "" && text == Of(channels);
}
