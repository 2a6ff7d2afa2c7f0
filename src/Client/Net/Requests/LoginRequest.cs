/*
 * Builds the login record from the SDK account, the chosen server and the device's identifiers,
 * and sends it through NET. The address in use is checked against the account's token before the
 * record is built, so a refused login leaves only an error in the log.
 */
using Message.Client.Protocol.CBarrack;

namespace NetWork;

/// <summary>Asks the login server for a gate.</summary>
static class LoginRequest
{
    public static void Send()
    {
        var account = SDKUtil.Inst;
        // Without a protocol the pattern doesn't match, and the request goes on unchecked to
        // NET.Send.
        if (NET.Protocol is { IP: var server } && !LocalAccount.MayHear(server, account.Token))
        {
            // Names the address only; the token stays out of the message.
            EngineLog.Error($"no login at {server}: the player's secret is for the server at home");
            return;
        }
        MSG_CB_USER_LOGIN login = new()
        {
            Idfa = account.GetIDFA(),
            AccountName = PLAYER.accountName,
            MainId = ServerManager.Instance.GetCurServerId(),
            DeviceId = PhoneNativeUtil.GetDeviceId(),
            Version = CFG.version,
            Token = account.Token,
            ChannelName = account.CurChannelID,
            SdkId = account.UserId,
            UnderAge = account.IsUnderAge,
            SdkUuid = account.CurSdkUuid,
            Timestemp = account.Timestamp,
            Sign = account.DrusSign,
            ChannelId = account.GetChannelSortId(),
            Idfv = PhoneNativeUtil.GetiOSIDFV(),
            Imei = PhoneNativeUtil.GetAndroidIMEI(),
            Imsi = PhoneNativeUtil.GetAndroidIMSI(),
            Anid = PhoneNativeUtil.GetAndroidID(),
            PackageName = CFG.appName,
            ExtendId = account.GetSDKAdId(),
        };
        // What tells one device from another stays out of the log.
        EngineLog.Info("====== PackageName:" + login.PackageName);
        NET.Send(login);
        // Reads the same record after it was sent, and leaves out the token, the signature and the
        // device's identifiers.
        if (account.SdkLogEnable)
            EngineLog.Info($"AccountName:{login.AccountName} MainId:{login.MainId} Version:{login.Version} "
                + $"ChannelName:{login.ChannelName} SdkId:{login.SdkId} UnderAge:{login.UnderAge} Timestemp:{login.Timestemp}");
    }
}
