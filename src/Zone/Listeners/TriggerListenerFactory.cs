namespace ZoneServerLib;

public static class TriggerListenerFactory
{
    public static BaseTriLnr CreateTriggerListener(BaseTrigger trigger, TriggerMessageType messageType) => throw new NotImplementedException();
}
