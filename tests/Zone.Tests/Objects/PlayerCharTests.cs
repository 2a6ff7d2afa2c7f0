using Google.Protobuf;

namespace Zone.Tests.Objects;

public class PlayerCharTests : ZoneTest
{
    [Fact]
    public void A_record_leaves_with_the_id_of_its_own_type()
    {
        (uint, IMessage)? left = null;
        Host.Written = (id, record) => left = (id, record);
        var record = new MSG_ZGC_REVIVE();
        new PlayerChar(5).Write(record);
        Assert.Equal((Message.IdGenerator.Id<MSG_ZGC_REVIVE>.Value, record), left);
        Assert.NotEqual(0u, left!.Value.Item1);
    }
}
