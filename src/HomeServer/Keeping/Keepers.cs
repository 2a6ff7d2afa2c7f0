/*
 * Builds one object of each kind over a single database and passes the same instances on to those
 * that depend on them.
 */
namespace HomeServer;

/// <summary>Those who read and write the database, each its own tables, and those who know what is worth how much.</summary>
sealed class Keepers
{
    public Keepers(Database database, HomeTables tables, string fileFolder)
    {
        Database = database;
        Accounts = new(database);
        Characters = new(database);
        Sessions = new(database);
        Heroes = new(database);
        Rings = new(database);
        // From here on the order counts: Heroes and Rings, read before they were assigned, would
        // be passed on as null.
        Goods = new(database, Heroes, Rings);
        LineUps = new(tables, Heroes, Rings);
        Purse = new(Goods, Heroes, Rings, LineUps);
        Growth = new(database, tables, Heroes, Purse);
        Tasks = new(database, tables);
        // Writes at once: its constructor removes people no longer in the tables from the ladder
        // and puts new ones at its end.
        Ladder = new(database, tables);
        Files = new(database, fileFolder);
    }

    public Database Database { get; }
    public Accounts Accounts { get; }
    public Characters Characters { get; }
    public Sessions Sessions { get; }
    public Heroes Heroes { get; }
    public Rings Rings { get; }
    public Goods Goods { get; }
    public LineUps LineUps { get; }
    public Purse Purse { get; }
    public Growth Growth { get; }
    public Tasks Tasks { get; }
    public Ladder Ladder { get; }
    public FileStore Files { get; }
}
