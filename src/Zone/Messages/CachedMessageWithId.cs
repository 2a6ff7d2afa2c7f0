using Google.Protobuf;

namespace ZoneServerLib;

/// <summary>A record that a dungeon holds back while it runs ahead of the display.</summary>
public class CachedMessageWithId(IMessage message, uint id)
{
    public uint Id { get; set; } = id;
    public IMessage Message { get; set; } = message;
}
