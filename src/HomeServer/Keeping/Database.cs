using Microsoft.Data.Sqlite;

namespace HomeServer;

/// <summary>What outlives the server, in one file. Only for whoever has the server's turn.</summary>
/// <remarks>Values go in as $1, $2, … and never into the text.</remarks>
sealed class Database : IDisposable
{
    const int Busy = 5, Corrupt = 11, NoDatabase = 26;

    /// <summary>Each brings the file one version further. Never change one that was released: add another.</summary>
    static readonly string[] steps =
    [
        """
        CREATE TABLE accounts(id INTEGER PRIMARY KEY, name TEXT NOT NULL UNIQUE, secret BLOB NOT NULL);
        CREATE TABLE characters(uid INTEGER PRIMARY KEY AUTOINCREMENT, account INTEGER NOT NULL REFERENCES accounts, name TEXT NOT NULL UNIQUE COLLATE NOCASE,
            job INTEGER NOT NULL, sex INTEGER NOT NULL, level INTEGER NOT NULL, hero INTEGER NOT NULL, zone INTEGER NOT NULL, x REAL NOT NULL, y REAL NOT NULL,
            guide INTEGER NOT NULL DEFAULT 0, main_line INTEGER NOT NULL DEFAULT 0, created INTEGER NOT NULL, played INTEGER NOT NULL DEFAULT 0, drawn INTEGER NOT NULL DEFAULT 0);
        CREATE INDEX characters_of ON characters(account);
        CREATE TABLE heroes(uid INTEGER NOT NULL REFERENCES characters, hero INTEGER NOT NULL, level INTEGER NOT NULL, place INTEGER NOT NULL DEFAULT 0,
            defence INTEGER NOT NULL DEFAULT 0, resonance INTEGER NOT NULL DEFAULT 0, PRIMARY KEY(uid, hero)) WITHOUT ROWID;
        CREATE TABLE goods(uid INTEGER NOT NULL REFERENCES characters, type INTEGER NOT NULL, id INTEGER NOT NULL, number INTEGER NOT NULL,
            PRIMARY KEY(uid, type, id)) WITHOUT ROWID;
        CREATE TABLE files(id INTEGER PRIMARY KEY, name TEXT NOT NULL UNIQUE, kind INTEGER NOT NULL, uid INTEGER NOT NULL REFERENCES characters,
            in_album INTEGER NOT NULL DEFAULT 0);
        CREATE INDEX files_of ON files(uid, kind);
        """,
        """
        ALTER TABLE characters ADD COLUMN task INTEGER NOT NULL DEFAULT 1;
        ALTER TABLE characters ADD COLUMN task_number INTEGER NOT NULL DEFAULT 0;
        """,
        """
        ALTER TABLE characters ADD COLUMN mapped INTEGER NOT NULL DEFAULT 0;
        ALTER TABLE characters ADD COLUMN birthday TEXT NOT NULL DEFAULT '';
        """,
        """
        CREATE TABLE rings(id INTEGER PRIMARY KEY AUTOINCREMENT, uid INTEGER NOT NULL REFERENCES characters, kind INTEGER NOT NULL, year INTEGER NOT NULL,
            hero INTEGER NOT NULL DEFAULT 0, place INTEGER NOT NULL DEFAULT 0, worn INTEGER NOT NULL DEFAULT 0);
        CREATE INDEX rings_of ON rings(uid);
        """,
        """
        CREATE TABLE ladder(uid INTEGER PRIMARY KEY, place INTEGER NOT NULL);
        CREATE TABLE bows(uid INTEGER NOT NULL REFERENCES characters, rank INTEGER NOT NULL, day INTEGER NOT NULL, PRIMARY KEY(uid, rank)) WITHOUT ROWID;
        """,
        "CREATE INDEX ladder_places ON ladder(place);",
        "DELETE FROM bows; ALTER TABLE bows RENAME COLUMN rank TO leader;",
        "ALTER TABLE ladder ADD COLUMN before INTEGER NOT NULL DEFAULT 0;",
        """
        CREATE TABLE sessions(uid INTEGER PRIMARY KEY REFERENCES characters, token INTEGER NOT NULL, zone INTEGER NOT NULL DEFAULT 0, begun INTEGER NOT NULL DEFAULT 0,
            foe INTEGER NOT NULL DEFAULT 0, reward BLOB NOT NULL DEFAULT '', dig BLOB NOT NULL DEFAULT '');
        """,
        "CREATE INDEX accounts_by_name ON accounts(name COLLATE NOCASE);",
        "ALTER TABLE accounts ADD COLUMN owner TEXT; CREATE INDEX accounts_of ON accounts(owner);",
        "ALTER TABLE sessions ADD COLUMN is_left INTEGER NOT NULL DEFAULT 0; ALTER TABLE sessions ADD COLUMN has_map INTEGER NOT NULL DEFAULT 0;",
        "ALTER TABLE sessions ADD COLUMN challengers TEXT NOT NULL DEFAULT '';",
        "ALTER TABLE sessions ADD COLUMN place INTEGER NOT NULL DEFAULT 0;",
    ];

    readonly SqliteConnection connection;
    readonly Dictionary<string, SqliteCommand> commands = [];
    readonly Action<string> log;
    string fault = "";
    bool isChanging;

    /// <param name="file">One that can't be read is set aside, and a new one begun.</param>
    public Database(string file, Action<string> log)
    {
        this.log = log;
        connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = file, Pooling = false, DefaultTimeout = 1 }.ToString());
        try
        {
            Open();
        }
        catch (SqliteException error) when (error.SqliteErrorCode is Corrupt or NoDatabase)
        {
            Close();
            log($"[HomeServer] {file} can't be read ({error.SqliteErrorCode}): a new one begins, the old one is now {SetAside(file)}");
            Open();
        }
        catch (SqliteException error) when (error.SqliteErrorCode == Busy)
        {
            Close();
            throw new IOException($"another home server has {file} open", error);
        }
        catch (SqliteException error)
        {
            Close();
            throw new IOException($"{file} can't be used: {error.Message}", error);
        }
        catch (NotSupportedException)
        {
            Close();
            throw new IOException($"{file} belongs to a newer version of the game and stays as it is: start that one");
        }
    }

    /// <summary>Whether a server couldn't start because another one has its data open.</summary>
    public static bool IsTaken(IOException error) => error.InnerException is SqliteException { SqliteErrorCode: Busy };

    /// <returns>How many rows it touched.</returns>
    public int Run(string sql, params ReadOnlySpan<object> values) => Prepare(sql, values).ExecuteNonQuery();

    public List<T> Read<T>(string sql, Func<SqliteDataReader, T> read, params ReadOnlySpan<object> values)
    {
        using var reader = Prepare(sql, values).ExecuteReader();
        var rows = new List<T>();
        while (reader.Read()) rows.Add(read(reader));
        return rows;
    }

    /// <summary>The number in the first row; 0 without one.</summary>
    public long Number(string sql, params ReadOnlySpan<object> values) => Prepare(sql, values).ExecuteScalar() is long number ? number : 0;

    /// <summary>Keeps all that the work writes, or nothing of it: when it answers false, and when the disk is full or fails.</summary>
    public bool Change(Func<bool> work)
    {
        try
        {
            var isKept = Transact(work);
            fault = "";
            return isKept;
        }
        catch (SqliteException error)
        {
            if (fault != error.Message) log($"[HomeServer] nothing can be kept: {fault = error.Message}");
            return false;
        }
    }

    /// <inheritdoc cref="Change(Func{bool})"/>
    public bool Change(Action work) => Change(() =>
    {
        work();
        return true;
    });

    public void Dispose() => Close();

    bool Transact(Func<bool> work)
    {
        // Its failure would take back what the outer one wrote.
        if (isChanging) throw new InvalidOperationException("a change within a change");
        var isKept = false;
        Run("BEGIN IMMEDIATE");
        isChanging = true;
        try
        {
            if (!work()) return false;
            Run("COMMIT");
            return isKept = true;
        }
        finally
        {
            isChanging = false;
            if (!isKept) RollBack();
        }
    }

    SqliteCommand Prepare(string sql, ReadOnlySpan<object> values)
    {
        if (!commands.TryGetValue(sql, out var command))
        {
            commands[sql] = command = connection.CreateCommand();
            command.CommandText = sql;
            for (var i = 1; i <= values.Length; i++) command.Parameters.Add(new SqliteParameter { ParameterName = "$" + i });
        }
        for (var i = 0; i < values.Length; i++) command.Parameters[i].Value = values[i];
        return command;
    }

    // After some errors, a full disk among them, the database has done so itself.
    void RollBack()
    {
        try
        {
            Run("ROLLBACK");
        }
        catch (SqliteException)
        {
        }
    }

    void Open()
    {
        connection.Open();
        // The tokens of those who play are in it. A journal that is new takes after it; one may be left of a server that was killed.
        foreach (var part in (string[])["", "-wal"]) Secrets.Hide(connection.DataSource + part);
        // Exclusive: two servers on one folder would overwrite each other's positions.
        Run("PRAGMA locking_mode=EXCLUSIVE");
        // Before anything is written, and before the words of a newer one are read.
        var version = (int)Number("PRAGMA user_version");
        if (version > steps.Length) throw new NotSupportedException();
        Run("PRAGMA journal_mode=WAL");
        Run("PRAGMA synchronous=FULL");
        Run("PRAGMA foreign_keys=ON");
        if (Read("PRAGMA quick_check(1)", row => row.GetString(0)) is not ["ok"]) throw new SqliteException("damaged", Corrupt);
        for (; version < steps.Length; version++)
            Transact(() =>
            {
                Run(steps[version]);
                Run($"PRAGMA user_version={version + 1}");
                return true;
            });
    }

    void Close()
    {
        foreach (var command in commands.Values) command.Dispose();
        commands.Clear();
        connection.Close();
    }

    static string SetAside(string file)
    {
        var number = 1;
        while (File.Exists($"{file}.unread{number}")) number++;
        // Its journal must go along, or it would be played into the new file.
        foreach (var part in new[] { "", "-wal", "-shm", "-journal" })
            if (File.Exists(file + part)) File.Move(file + part, $"{file}.unread{number}{part}");
        return $"{file}.unread{number}";
    }
}
