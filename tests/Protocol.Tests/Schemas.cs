using System.Collections.Generic;
using System.Linq;
using Google.Protobuf.Reflection;
using Message.Barrack.Protocol.BarrackC;
using Message.Client.Protocol.CBarrack;
using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;

namespace Protocol.Tests;

static class Schemas
{
    public static readonly FileDescriptor[] All =
        [GateCReflection.Descriptor, CGateReflection.Descriptor, CBarrackReflection.Descriptor, BarrackCReflection.Descriptor];

    // The entries of map fields are nested types too, but have no class.
    public static IEnumerable<MessageDescriptor> Records =>
        All.SelectMany(file => file.MessageTypes).SelectMany(type => type.NestedTypes.Prepend(type)).Where(type => type.ClrType != null);
}
