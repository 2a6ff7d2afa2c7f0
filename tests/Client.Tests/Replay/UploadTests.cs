using System.IO;
using System.Linq;
using CustomEventSystem;
using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;
using Message.IdGenerator;

namespace Client.Tests;

public sealed class UploadTests : IDisposable
{
    readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_kept_battle_goes_to_the_home_server_and_comes_back_by_its_new_name()
    {
        // Frames without a scene have much to complain of.
        using Logged log = new();
        game.ToTown();
        Directory.CreateDirectory(ReplayFolder.Path);
        byte[] battle = [.. Enumerable.Range(0, 70_000).Select(i => (byte)(i * 7))];
        File.WriteAllBytes(KeptBattles.NewPath(), battle);
        KeptBattles.Add(KeptBattles.Paths().Single(), "9002|3|today");
        Frames(() => KeptBattles.Paths().Length == 0);

        string? name = null;
        NET.Protocol!.Received += (id, body) =>
        {
            if (id == Id<MSG_ZGC_GET_CROSS_VIDEO>.Value) name = body.Read<MSG_ZGC_GET_CROSS_VIDEO>().VideoName;
        };
        NET.Protocol.Send(new MSG_CG_GET_CROSS_VIDEO { VedioId = 1 });
        game.Until(() => name != null);
        Assert.Equal("9002|3|today", VideoManager.Inst.About(name!));

        object? come = null;
        EventManager.AddListener(EventConst.DOWNLOAD_VIDEO_FINISH, value => come = value);
        Assert.False(VideoManager.Inst.IsHere(name!));
        VideoManager.Inst.ReadVideoFile(name!, 0);
        Frames(() => come != null);
        Assert.Equal(name, come);
        Assert.Equal(battle, File.ReadAllBytes(ReplayFolder.Find(name!)!));
    }

    void Frames(Func<bool> condition) => game.Until(() =>
    {
        FrameLoop.Step(0);
        return condition();
    });
}
