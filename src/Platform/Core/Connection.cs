namespace Platform.Core;

/// <summary>A call that a template makes when a signal is raised: the method takes the signal's value or nothing.</summary>
public sealed class Connection
{
    public Component? Target;
    public string Method = "";
}
