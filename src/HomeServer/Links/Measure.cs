namespace HomeServer;

/// <summary>How often somebody may do something within a while.</summary>
sealed class Measure(int most, double seconds)
{
    double began;
    int count;

    /// <returns>False above the measure.</returns>
    public bool Add(double now)
    {
        if (now - began >= seconds) (began, count) = (now, 0);
        return ++count <= most;
    }
}
