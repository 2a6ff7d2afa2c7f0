using System.Linq;
using CryptoUtility;
using CustomEventSystem;
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class BlowFishKeyResponder
{
    public static void OnGetBlowFishKey(MSG_GC_BLOWFISHKEY msg)
    {
        string key;
        BlowFish cipher;
        try
        {
            key = RSAHelper.DecryptString(msg.BlowfishKey, NET.GAME_RES.GetPublicKey());
            // The cipher would take anything else for zeros.
            if (key.Length < 2 || !key.All(char.IsAsciiHexDigit)) throw new FormatException("the session key is garbled");
            cipher = new(key);
        }
        catch
        {
            // No login follows, so the player would wait for ever.
            NET.Protocol!.OnReturnAnswered();
            EventManager.Dispatch(EventConst.DISCONNECT_TIPS);
            throw;
        }
        if (PLAYER.OldBlowFish == null) PLAYER.OldBlowFish = key;
        else if (PLAYER.OldBlowFish != PLAYER.BlowFish && PLAYER.BlowFish != key) PLAYER.OldBlowFish = PLAYER.BlowFish;
        PLAYER.BlowFish = key;
        NET.Protocol!.blowFishInst = cipher;
        NET.GAME_REQ.LoginOrReturn();
    }
}
