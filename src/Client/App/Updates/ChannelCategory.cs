using System.Text.Json.Nodes;
using HotFix;

/// <summary>Which kind of channel the game came through: the list tells it for the account service's channels, else the device does.</summary>
static class ChannelCategory
{
    public static void Choose(JsonObject channels)
    {
        var sdk = SDKUtil.Inst;
        if (string.IsNullOrEmpty(sdk.CurChannelID)) sdk.SetSDKChannelCategory(Of(PhoneNativeUtil.GetChannelCategory()));
        else if (AssetsUtil.HasKey(channels, sdk.CurChannelID)) sdk.SetSDKChannelCategory(AssetsUtil.GetStringValue(channels, sdk.CurChannelID));
    }

    static SDKChannelCategoryEnum Of(string? category) => category switch
    {
        "hf" => SDKChannelCategoryEnum.HF,
        "yh" => SDKChannelCategoryEnum.YH,
        "yyb" => SDKChannelCategoryEnum.YYB,
        "hw" => SDKChannelCategoryEnum.HUAWEI,
        "drus_ad" => SDKChannelCategoryEnum.DRUS_AD,
        "sg_ad" => SDKChannelCategoryEnum.SG_AD,
        _ => SDKChannelCategoryEnum.COMMON,
    };
}
