namespace HomeServer;

/// <summary>Those who read and write the database, each its own tables.</summary>
sealed class Keepers
{
    public Keepers(Database database, string fileFolder)
    {
        Database = database;
        Accounts = new(database);
        Characters = new(database);
        Heroes = new(database);
        Rings = new(database);
        Goods = new(database, Heroes, Rings);
        Files = new(database, fileFolder);
    }

    public Database Database { get; }
    public Accounts Accounts { get; }
    public Characters Characters { get; }
    public Heroes Heroes { get; }
    public Rings Rings { get; }
    public Goods Goods { get; }
    public FileStore Files { get; }
}
