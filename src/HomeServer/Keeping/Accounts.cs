using System.Security.Cryptography;
using System.Text;

namespace HomeServer;

sealed record Account(int Id, string Name);

/// <summary>Who has which name. The first to come takes it, and only the same secret opens it again.</summary>
sealed class Accounts(Database database)
{
    const int MostName = 64;

    public bool Has(string name) => Find(name) != null;

    /// <returns>None when another secret belongs to that name, or a new one can't be kept.</returns>
    public Account? Open(string name, string secret)
    {
        if (secret == "" || name is "" or { Length: > MostName }) return null;
        var hash = SHA256.HashData(Encoding.UTF8.GetBytes(name + "\n" + secret));
        if (Find(name) is not { } found)
        {
            if (!database.Change(() => database.Run("INSERT INTO accounts(name, secret) VALUES($1, $2)", name, hash))) return null;
            found = Find(name)!.Value;
        }
        return CryptographicOperations.FixedTimeEquals(hash, found.Secret) ? new(found.Id, name) : null;
    }

    (int Id, byte[] Secret)? Find(string name) =>
        database.Read("SELECT id, secret FROM accounts WHERE name = $1", row => ((int, byte[])?)(row.GetInt32(0), (byte[])row[1]), name).FirstOrDefault();
}
