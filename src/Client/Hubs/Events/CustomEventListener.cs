namespace CustomEventSystem;

/// <summary>The callbacks of one event, in the order in which they were added.</summary>
public class CustomEventListener
{
    public delegate void EventListenerDelegate(object? evtParams);

    public EventListenerDelegate? OnEvent;

    public void Excute(object? evtParams) => OnEvent?.Invoke(evtParams);
}
