namespace ZoneServerLib;

/// <summary>A buff starts on the fighter that hears this.</summary>
public sealed class BuffStartTriMsg(int buffId, BuffType buffType)
{
    public readonly int BuffId = buffId;
    public readonly BuffType BuffType = buffType;
}
