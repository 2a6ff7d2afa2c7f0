using System.Linq;
using CryptoUtility;
using CustomEventSystem;
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class BlowFishKeyResponder
{
    public static void OnGetBlowFishKey(MSG_GC_BLOWFISHKEY msg)
    {
        try
        {
            var key = RSAHelper.DecryptString(msg.BlowfishKey, NET.GAME_RES.GetPublicKey());
            // The cipher would take anything else for zeros.
            if (key.Length < 2 || !key.All(char.IsAsciiHexDigit)) throw new FormatException("the session key is garbled");
            // Before the cipher: the server counts the key as given, even if it is too long for one.
            if (PLAYER.OldBlowFish == null) PLAYER.OldBlowFish = key;
            else if (PLAYER.OldBlowFish != PLAYER.BlowFish && PLAYER.BlowFish != key) PLAYER.OldBlowFish = PLAYER.BlowFish;
            PLAYER.BlowFish = key;
            NET.Protocol!.blowFishInst = new(key);
        }
        catch
        {
            // No login follows, so the player would wait for ever.
            NET.Protocol!.OnReturnAnswered();
            EventManager.Dispatch(EventConst.DISCONNECT_TIPS);
            throw;
        }
        NET.GAME_REQ.LoginOrReturn();
    }
}
