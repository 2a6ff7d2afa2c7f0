namespace Zone.Tests;

/// <summary>A fighter with events and triggers, outside any map.</summary>
sealed class Fighter : FieldObject
{
    public Fighter()
    {
        messageDispatcher = new();
        triggerManager = new(this);
    }
}
