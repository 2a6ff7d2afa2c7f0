using System.Security.Cryptography;
using System.Text;
using Microsoft.Data.Sqlite;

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
        var owner = Convert.ToHexString(Hash(secret));
        Claim(secret, owner);
        // Some are as old as the first server: without a character, or the same but for capitals.
        var known = database.Read("""
            SELECT id, name, secret FROM accounts
            WHERE (name = $1 COLLATE NOCASE OR id = (SELECT account FROM characters WHERE name = $1)) AND EXISTS (SELECT 1 FROM characters WHERE account = accounts.id)
            ORDER BY id = (SELECT account FROM characters WHERE name = $1) DESC, name = $1 DESC
            """, row => (Id: row.GetInt32(0), IsOwn: Opens(secret, row)), name);
        var own = known.FindAll(one => one.IsOwn).ConvertAll(one => one.Id);
        if (known.Count > 0 && own.Count == 0) return null;
        return new(name, Hash(name + "\n" + secret), owner) { Id = own.FirstOrDefault(), OtherId = own.ElementAtOrDefault(1) };
    }

    /// <summary>Within the change that gives it a character.</summary>
    /// <returns>Its id; 0 when somebody else has taken the name meanwhile.</returns>
    public int Keep(Account account) => account.Id > 0 ? account.Id : (int)database.Number("""
        INSERT INTO accounts(name, secret, owner) VALUES($1, $2, $3)
        ON CONFLICT(name) DO UPDATE SET secret = excluded.secret, owner = excluded.owner WHERE NOT EXISTS (SELECT 1 FROM characters WHERE account = accounts.id)
        RETURNING id
        """, account.Name, account.Secret, account.Owner);

    /// <summary>Older servers didn't keep whose an account is: only the secret tells.</summary>
    void Claim(string secret, string owner)
    {
        var own = database.Read("SELECT id, name, secret FROM accounts WHERE owner IS NULL", row => (Id: row.GetInt32(0), IsOwn: Opens(secret, row))).FindAll(one => one.IsOwn);
        if (own.Count > 0) database.Change(() => own.ForEach(one => database.Run("UPDATE accounts SET owner = $2 WHERE id = $1", one.Id, owner)));
    }

    /// <param name="account">Its id, name and secret.</param>
    static bool Opens(string secret, SqliteDataReader account) =>
        CryptographicOperations.FixedTimeEquals(Hash(account.GetString(1) + "\n" + secret), (byte[])account[2]);

    static byte[] Hash(string text) => SHA256.HashData(Encoding.UTF8.GetBytes(text));
}
