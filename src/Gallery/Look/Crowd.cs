using System.Linq;
using Platform.Core;
using Platform.World;

namespace Gallery.Look;

/// <summary>The same square on a market day: most people are cards.</summary>
public sealed class Crowd : Town
{
    public Crowd() => People = 200;

    public override string Title => "人山人海 · two hundred people";

    protected override void Build()
    {
        base.Build();
        WaitUntil("all but the nearest are cards", () => Objects.FindComponents<SkinnedRenderer>().Count(static body => body.IsReplaced) == People - 20, 20);
    }
}
