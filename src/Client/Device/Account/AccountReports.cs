/*
 * Builds the JSON texts that describe the player's role and a payment to the account service. Both
 * methods read the current player and server, log an error and return null if something they check
 * for is missing, and write numbers through Text so that the machine's culture cannot change them.
 */
using System.Globalization;
using System.Text.Json.Nodes;

/// <summary>What the account service is told of the player, as JSON whose values are all texts.</summary>
static class AccountReports
{
    /// <summary>None when something is missing that the service needs, or before the player stands in the map.</summary>
    public static string? Role(string dataType, string? diamond)
    {
        // Returns without a log line, unlike the checks below.
        if (PLAYER.CurrentActor == null || PLAYER.CurrentActorInfo is not { } player) return null;
        var server = ServerManager.Instance.curServerItem;
        // Names the first missing value only, in this order. A missing server is caught by its
        // name, which is why server can be used without a check further down.
        var missing = player.name == null ? "PLAYER.CurrentActor.Info.name"
            : server?.name == null ? "ServerManager.Instance.curServerItem.name"
            : diamond == null ? "diamond"
            : null;
        if (missing != null)
        {
            EngineLog.Error($"----------    {missing} == null    ----------");
            return null;
        }
        // Whole seconds since 1970: 1700000000.6 is sent as "1700000001".
        var seconds = Math.Round((ServerManager.Instance.GetServerTime() - DateTime.UnixEpoch).TotalSeconds);
        return new JsonObject
        {
            ["type"] = dataType, ["diamond"] = diamond, ["time"] = seconds.ToString("F0", CultureInfo.InvariantCulture),
            ["roleId"] = Text(player.uid), ["roleName"] = player.name, ["level"] = Text(player.level),
            ["serverId"] = Text(server!.serverId), ["serverName"] = server.name,
        }.ToJsonString();
    }

    /// <summary>None before the player is in the world.</summary>
    public static string? Payment(
        string productName, string productDes, string rechargeId, string money, string iosProductId, string androidProductId, string diamond, int order, string channel)
    {
        // Needs only the player's info and a server, not an actor in the map as Role does.
        if (PLAYER.CurrentActorInfo is not { } player || ServerManager.Instance.curServerItem is not { } server)
        {
            EngineLog.Error("nobody is there to pay");
            return null;
        }
        return new JsonObject
        {
            ["productName"] = productName, ["rechargeId"] = rechargeId, ["money"] = money, ["iosProductId"] = iosProductId, ["diamond"] = diamond, ["vip"] = "",
            ["payNotifyUrl"] = server.payNotifyUrl, ["productDesc"] = productDes, ["chanelProductIdAndroid"] = androidProductId,
            ["roleId"] = Text(player.uid), ["roleName"] = player.name, ["level"] = Text(player.level),
            ["serverId"] = Text(server.serverId), ["serverName"] = server.name, ["extension"] = Text(order), ["channelId"] = channel,
        }.ToJsonString();
    }

    /// <summary>
    /// Turns 12 into the text "12", since the values are sent as strings.
    /// </summary>
    static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
}
