using System.Security.Cryptography;
using System.Text;

namespace HomeServer;

/// <summary>Somebody who has logged in by a name.</summary>
/// <param name="secret">As the account of that name keeps it.</param>
/// <param name="owner">The same for all names by which that player comes.</param>
sealed class Account(string name, byte[] secret, string owner)
{
    public string Name => name;
    public byte[] Secret => secret;
    public string Owner => owner;

    /// <summary>Where new characters go; 0 for a new one, which is kept with its first character.</summary>
    public int Id { get; set; }

    /// <summary>Another of the same player's that this name opens: it bears the name, and a character of <see cref="Id"/> does so, too.</summary>
    public int OtherId { get; init; }
}

/// <summary>Who has which name: that of an account, or of one of its characters. The first to make a character takes it, and only the same secret opens it again.</summary>
sealed class Accounts(Database database)
{
    const int MostName = 64;

    /// <returns>None when the name is somebody else's, in whatever capitals.</returns>
    public Account? Open(string name, string secret)
    {
        if (secret == "" || name is "" or { Length: > MostName }) return null;
        // Some are as old as the first server: without a character, or the same but for capitals.
        var known = database.Read("""
            SELECT id, name, secret FROM accounts
            WHERE (name = $1 COLLATE NOCASE OR id = (SELECT account FROM characters WHERE name = $1)) AND EXISTS (SELECT 1 FROM characters WHERE account = accounts.id)
            ORDER BY id = (SELECT account FROM characters WHERE name = $1) DESC, name = $1 DESC
            """, row => (Id: row.GetInt32(0), Name: row.GetString(1), Secret: (byte[])row[2]), name);
        var own = known.FindAll(one => CryptographicOperations.FixedTimeEquals(Hash(one.Name + "\n" + secret), one.Secret)).ConvertAll(one => one.Id);
        if (known.Count > 0 && own.Count == 0) return null;
        return new(name, Hash(name + "\n" + secret), Convert.ToHexString(Hash(secret))) { Id = own.FirstOrDefault(), OtherId = own.ElementAtOrDefault(1) };
    }

    /// <summary>Within the change that gives it a character.</summary>
    /// <returns>Its id; 0 when somebody else has taken the name meanwhile.</returns>
    public int Keep(Account account) => account.Id > 0 ? account.Id : (int)database.Number("""
        INSERT INTO accounts(name, secret) VALUES($1, $2)
        ON CONFLICT(name) DO UPDATE SET secret = excluded.secret WHERE NOT EXISTS (SELECT 1 FROM characters WHERE account = accounts.id)
        RETURNING id
        """, account.Name, account.Secret);

    static byte[] Hash(string text) => SHA256.HashData(Encoding.UTF8.GetBytes(text));
}
