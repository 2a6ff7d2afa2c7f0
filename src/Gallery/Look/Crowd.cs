namespace Gallery.Look;

/// <summary>The same square on a market day: most people are cards.</summary>
public sealed class Crowd : Town
{
    public Crowd() => People = 200;

    public override string Title => "人山人海 · two hundred people";
}
