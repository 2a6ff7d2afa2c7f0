using Message.Gate.Protocol.GateC;
using Message.IdGenerator;

namespace Client.Tests;

public sealed class RoadTests : IDisposable
{
    readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void From_a_name_to_a_town_and_back_to_the_same_spot()
    {
        game.ToTown();
        using var ben = game.Home.InTown("Ben");
        game.Pass(0.2f);
        game.Until(() => game.People.ContainsValue("Ben"));

        var own = PLAYER.CurrentActorInfo.id;
        NET.GAME_REQ.UpdateBattleMoveLastPoint(18, 14);
        game.Pass(0.1f);
        game.Until(() =>
        {
            game.Pass(0.1f);
            return ben.Happenings().Exists(one => one.Stop?.InstanceId == own && one.Stop.PoxX == 18);
        });

        (float X, float Y) walked = default;
        NET.Protocol!.Received += (id, body) =>
        {
            if (id != Id<MSG_GC_BROADCAST_LIST>.Value) return;
            foreach (var one in body.Read<MSG_GC_BROADCAST_LIST>().List)
                if (one.Move is { } move && move.InstanceId == ben.Id) walked = (move.DestPosX, move.DestPosY);
        };
        ben.Ask(new Message.Client.Protocol.CGate.MSG_CG_CHARACTER_MOVE { X = 20, Y = 15 });
        ben.Happenings();
        game.Pass(0.2f);
        game.Until(() => walked == (20, 15));

        game.Home.Restart();
        game.RestartLogin();
        Assert.Equal((18f, 14f), (PLAYER.CurrentActorInfo.cPos.x, PLAYER.CurrentActorInfo.cPos.y));
        Assert.Equal(0, game.Tips);
    }
}
