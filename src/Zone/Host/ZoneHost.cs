using Google.Protobuf;
using Message.IdGenerator;

namespace ZoneServerLib;

/// <summary>The door to the program around the simulation. The client sets it at start, a test sets its own.</summary>
public static class ZoneHost
{
    public static IZoneHost Inst { get; set; } = new HeadlessHost();

    /// <summary>The record's id comes from the type it is named by here, so that must be its own type, never a base.</summary>
    public static void Write<T>(T record) where T : class, IMessage<T> => Inst.Write(Id<T>.Value, record);
}
