namespace HomeServer;

/// <summary>The server that the player looks for elsewhere still answers where it was.</summary>
public sealed class StillThereException(string place) : IOException($"that home server still answers at {place}: go there")
{
    public string Place => place;
}
