namespace ZoneServerLib;

/// <summary>A buff of the fighter that hears this has ended.</summary>
public sealed class BuffEndTriMsg(int buffId, BuffEndReason reason)
{
    public readonly int BuffId = buffId;
    public readonly BuffEndReason Reason = reason;
}
