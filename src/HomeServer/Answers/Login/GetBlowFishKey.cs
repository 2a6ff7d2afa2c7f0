using CryptoUtility;

namespace HomeServer;

sealed class GetBlowFishKey(KeyRing keys) : Answer<MSG_CG_GET_BLOWFISHKEY>
{
    protected override void Take(Link link, MSG_CG_GET_BLOWFISHKEY ask)
    {
        var key = KeyRing.NewSessionKey();
        link.Cipher = new BlowFish(key);
        link.Send(new MSG_GC_BLOWFISHKEY { BlowfishKey = keys.Seal(key) });
    }
}
