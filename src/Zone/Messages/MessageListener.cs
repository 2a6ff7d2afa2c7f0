namespace ZoneServerLib;

/// <summary>The subscribers of one kind of event, in the order in which they came.</summary>
public class MessageListener
{
    // A delegate never changes: whoever comes or goes during a dispatch counts from the next one on.
    public event Action<object?>? OnEvent;

    public void Excute(object? payload) => OnEvent?.Invoke(payload);
}
