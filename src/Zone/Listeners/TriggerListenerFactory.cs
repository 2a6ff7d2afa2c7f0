/*
 * Makes the listener for a message type: a bare BaseTriLnr in each case, with a logged warning for
 * types other than None.
 */
namespace ZoneServerLib;

public static class TriggerListenerFactory
{
    public static BaseTriLnr CreateTriggerListener(BaseTrigger trigger, TriggerMessageType messageType) => messageType switch
    {
        TriggerMessageType.None => new BaseTriLnr(trigger, messageType),
        _ => Plain(trigger, messageType),
    };

    // It hears and gives the trigger its chance, but notes nothing.
    static BaseTriLnr Plain(BaseTrigger trigger, TriggerMessageType messageType)
    {
        // The caller still gets a listener after this warning, never null.
        Log.Warn("create trigger listener {0} failed: not supported yet", messageType);
        return new BaseTriLnr(trigger, messageType);
    }
}
