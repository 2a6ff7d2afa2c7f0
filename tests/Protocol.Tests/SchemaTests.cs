using Google.Protobuf.Reflection;
using Message.Barrack.Protocol.BarrackC;
using Message.Client.Protocol.CBarrack;
using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;

namespace Protocol.Tests;

public class SchemaTests
{
    public static TheoryData<FileDescriptor, int, int> Schemas => new()
    {
        { GateCReflection.Descriptor, 621, 76971 },
        { CGateReflection.Descriptor, 366, 19306 },
        { CBarrackReflection.Descriptor, 4, 571 },
        { BarrackCReflection.Descriptor, 7, 859 },
    };

    // The peers' schemas have these sizes; one wrong name, type or label changes them.
    [Theory, MemberData(nameof(Schemas))]
    public void A_schema_has_the_size_of_the_servers_schema(FileDescriptor schema, int types, int bytes)
    {
        Assert.Equal(types, schema.MessageTypes.Count);
        Assert.Equal(bytes, schema.SerializedData.Length);
    }
}
