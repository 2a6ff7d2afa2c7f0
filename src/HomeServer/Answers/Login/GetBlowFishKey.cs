using System.Threading.Tasks;
using CryptoUtility;

namespace HomeServer;

/// <summary>Gives each connection one key.</summary>
sealed class GetBlowFishKey(KeyRing keys) : Answer<MSG_CG_GET_BLOWFISHKEY>
{
    /// <summary>The other cores stay free for those who play.</summary>
    readonly Turns cores = new(Math.Max(1, Environment.ProcessorCount / 2));

    protected override void Take(Link link, MSG_CG_GET_BLOWFISHKEY ask)
    {
        if (link.HasAskedForKey) return;
        link.HasAskedForKey = true;
        // To seal it takes milliseconds, for which nobody else must wait.
        Task.Run(() => Give(link));
    }

    async Task Give(Link link)
    {
        var key = KeyRing.NewSessionKey();
        var record = new MSG_GC_BLOWFISHKEY();
        using (await cores.Take(link.Guest))
        {
            if (link.IsClosed) return;
            record.BlowfishKey = keys.Seal(key);
        }
        await link.Encipher(new BlowFish(key), record);
    }
}
