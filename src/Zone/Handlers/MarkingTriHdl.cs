namespace ZoneServerLib;

/// <summary>Base of the kinds that mark the frame only after they have acted.</summary>
/// <remarks>What they cause can set them off again before the mark.</remarks>
public abstract class MarkingTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    /// <returns>Whether that was all for this frame.</returns>
    protected abstract bool Act();

    public sealed override void Handle()
    {
        if (!ThisFpsHadHandled(null, 0) && Act()) SetThisFspHandled(null, 0, false);
    }
}
