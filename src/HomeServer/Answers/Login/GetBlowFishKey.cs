using System.Threading.Tasks;
using CryptoUtility;

namespace HomeServer;

/// <summary>Gives each connection one key.</summary>
sealed class GetBlowFishKey(KeyRing keys) : Answer<MSG_CG_GET_BLOWFISHKEY>
{
    protected override void Take(Link link, MSG_CG_GET_BLOWFISHKEY ask)
    {
        if (link.HasAskedForKey) return;
        link.HasAskedForKey = true;
        // To seal it takes milliseconds, for which nobody else must wait.
        Task.Run(() =>
        {
            var key = KeyRing.NewSessionKey();
            link.Encipher(new BlowFish(key), new() { BlowfishKey = keys.Seal(key) });
        });
    }
}
