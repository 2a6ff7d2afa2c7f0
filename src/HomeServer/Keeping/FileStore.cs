using System.Security.Cryptography;

namespace HomeServer;

enum FileKind
{
    Picture = 1,
    Battle = 2,
    /// <summary>The picture by which others know a player; there is one of each.</summary>
    Face = 3,
}

/// <summary>Pictures and battles that players brought. Names are given here, so none leads out of the folder.</summary>
sealed class FileStore(Database database, string folder)
{
    /// <summary>Of each kind; a new one drives out the oldest. Pictures of the album stay beside them.</summary>
    const int MostKept = 20;
    const int MostInAlbum = 20;

    /// <summary>Writes the file, which nobody finds before <see cref="Keep"/>. Needs no turn.</summary>
    /// <returns>Its name.</returns>
    /// <exception cref="IOException">The disk is full or fails; nothing of the file stays.</exception>
    public string Write(int uid, Stream content)
    {
        Directory.CreateDirectory(folder);
        var name = $"{uid}_{Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(8))}";
        try
        {
            using var file = File.Create(PathOf(name));
            content.CopyTo(file);
            // Whoever brought it may delete their own copy as soon as it is kept.
            file.Flush(true);
            return name;
        }
        catch
        {
            Delete(name);
            throw;
        }
    }

    public bool Keep(FileKind kind, int uid, string name)
    {
        List<string> old = [];
        var isKept = false;
        try
        {
            isKept = database.Change(() =>
            {
                database.Run("INSERT INTO files(name, kind, uid) VALUES($1, $2, $3)", name, (int)kind, uid);
                old = database.Read("SELECT name FROM files WHERE uid = $1 AND kind = $2 AND in_album = 0 ORDER BY id DESC LIMIT -1 OFFSET $3",
                    row => row.GetString(0), uid, (int)kind, kind == FileKind.Face ? 1 : MostKept);
                return old.TrueForAll(one => Forget(uid, one));
            });
        }
        finally
        {
            // The server may have ended since it was written.
            if (!isKept) Delete(name);
        }
        if (isKept) old.ForEach(Delete);
        return isKept;
    }

    /// <returns>Where the file lies; none when nobody brought one of that name.</returns>
    public string? Find(FileKind kind, string name) =>
        database.Number("SELECT 1 FROM files WHERE name = $1 AND kind = $2", name, (int)kind) > 0 ? PathOf(name) : null;

    /// <returns>Its name, or nothing.</returns>
    public string Face(int uid) => database.Read(
        "SELECT name FROM files WHERE uid = $1 AND kind = $2 ORDER BY id DESC LIMIT 1", row => row.GetString(0), uid, (int)FileKind.Face).FirstOrDefault("");

    /// <param name="number">1 is the newest.</param>
    public string Battle(int uid, int number) => number < 1 ? "" : database.Read(
        "SELECT name FROM files WHERE uid = $1 AND kind = $2 ORDER BY id DESC LIMIT 1 OFFSET $3",
        row => row.GetString(0), uid, (int)FileKind.Battle, number - 1).FirstOrDefault("");

    public List<string> Album(int uid) => database.Read("SELECT name FROM files WHERE uid = $1 AND in_album = 1 ORDER BY id", row => row.GetString(0), uid);

    public ErrorCode AddToAlbum(int uid, string name)
    {
        if (Album(uid).Count >= MostInAlbum) return ErrorCode.MaxCount;
        return database.Run("UPDATE files SET in_album = 1 WHERE uid = $1 AND name = $2 AND kind = $3", uid, name, (int)FileKind.Picture) == 1
            ? ErrorCode.Success : ErrorCode.NotExist;
    }

    public bool Forget(int uid, string name) => database.Run("DELETE FROM files WHERE uid = $1 AND name = $2", uid, name) == 1;

    /// <summary>Only after the database has forgotten it.</summary>
    public void Delete(string name) => File.Delete(PathOf(name));

    string PathOf(string name) => Path.Combine(folder, name);
}
