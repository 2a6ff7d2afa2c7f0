namespace HomeServer;

/// <summary>One of those who live in a town and go their rounds.</summary>
/// <remarks>They go out as players do: clients don't let anybody else walk.</remarks>
sealed class Townsfolk(Walker walker, List<Vector2> round, float rest)
{
    int next;
    float restLeft;

    public Walker Walker => walker;

    public void Step(float seconds)
    {
        if (walker.IsWalking || round.Count < 2 || (restLeft -= seconds) > 0) return;
        restLeft = rest;
        next = (next + 1) % round.Count;
        walker.Go(round[next]);
    }
}
