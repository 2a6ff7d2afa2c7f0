using System.Collections.Generic;

namespace Gallery.Playing;

/// <summary>Goes through a game from one thing waited for to the next. Call Advance after each frame.</summary>
public sealed class Journey(OwnGame game, IEnumerable<Wait> way)
{
    readonly IEnumerator<Wait> steps = way.GetEnumerator();
    Wait? now;
    float since;

    public bool IsOver { get; private set; }
    /// <summary>What didn't come.</summary>
    public string? Failure { get; private set; }

    public void Advance()
    {
        game.Tick();
        if (IsOver || now != null && !Has(now)) return;
        IsOver = Failure != null || !steps.MoveNext();
        (now, since) = (IsOver ? null : steps.Current, game.Now);
    }

    bool Has(Wait wait)
    {
        if (wait.Holds()) return true;
        if (game.Now - since < wait.Seconds) return false;
        Failure = wait.What;
        return true;
    }
}
