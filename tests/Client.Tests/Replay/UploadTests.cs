/*
 * Follows a battle from the kept list to the server and back: sending, fetching by the new name,
 * clearing out old ones and trying again after a lost link. Keep puts a made-up battle on the
 * list, and Frames waits while the game runs. An empty KeptBattles list is the sign that a battle
 * has been dealt with, and VideoManager then knows it by the name the server gave.
 */
using System.IO;
using System.Linq;
using System.Text;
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
        byte[] battle = [.. Enumerable.Range(0, 70_000).Select(i => (byte)(i * 7))];
        Keep(battle);
        // The battle leaves the list once it has been sent, so there is no other copy to fall back
        // on below.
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
        // The file isn't here under its new name, so the bytes compared at the end must have come
        // from the server.
        Assert.False(VideoManager.Inst.IsHere(name!));
        VideoManager.Inst.ReadVideoFile(name!, 0);
        Frames(() => come != null);
        Assert.Equal(name, come);
        Assert.Equal(battle, File.ReadAllBytes(ReplayFolder.Find(name!)!));
    }

    [Fact]
    public void Of_the_fetched_battles_those_go_that_the_server_has_no_more()
    {
        using Logged log = new();
        game.ToTown();
        Keep([1, 2, 3]);
        Frames(() => KeptBattles.Paths().Length == 0);
        // The names to go begin with the player's id and an underscore. The second to stay begins
        // with the same digits but goes on with a 0, as the id of another player could: 70 against
        // 7.
        string[] staying = [VideoManager.Inst.Newest(), $"{PLAYER.uid}0_another's", "battle_not_sent_yet", "from/elsewhere"], going = [$"{PLAYER.uid}_old", $"{PLAYER.uid}_older"];
        foreach (var name in staying.Concat(going)) ReplayFolder.Save(ReplayFolder.Find(name)!, new byte[200]);
        NET.Protocol!.Gate = static (_, _) => { };
        VideoManager.Inst.KeepOnly("");
        // With a Gate that does nothing, calling KeepOnly must not delete by itself. The files go
        // after the Gate is cleared and a new login has run.
        Assert.All(going, static name => Assert.True(VideoManager.Inst.IsHere(name), name));
        NET.Protocol.Gate = null;
        game.RestartLogin();
        Frames(() => !going.Any(VideoManager.Inst.IsHere));
        Assert.All(staying, static name => Assert.True(VideoManager.Inst.IsHere(name), name));
    }

    [Fact]
    public void A_battle_that_ended_without_a_link_comes_to_the_server_at_the_next_arrival()
    {
        using Logged log = new();
        game.ToTown();
        NET.Reconnect();
        game.Home.AwaitLoss(PLAYER.uid);
        Keep([1, 2, 3]);
        // The fault with 403 shows that sending was tried and refused; the battle must still be on
        // the list after it.
        Frames(() => log.Faults.Exists(static line => line.Contains("403")));
        Assert.Single(KeptBattles.Paths());
        game.CutAndReturn();
        Frames(() =>
        {
            // Asks anew at every turn, so an attempt that comes too early doesn't end the test.
            KeptBattles.Send();
            return KeptBattles.Paths().Length == 0;
        });
        Assert.Equal("9002|3|today", VideoManager.Inst.About(VideoManager.Inst.Newest()));
    }

    [Fact]
    public void A_server_gives_a_battle_a_short_and_plain_name_or_none()
    {
        using Logged log = new();
        using PictureServer server = new();
        game.ToTown();
        // Points the upload to the test's own server, whose answer the loop below sets anew for
        // each name.
        DataListManager.Inst.Parse(null, $"<idspace id='UrlConfig'><row id='1' upGameVideoUrl='{server.Url}up'/></idspace>");
        // The last text is verbatim, so its backslash and n reach the JSON as an escape and become
        // a line break when parsed. It also holds the bar that separates the fields of a battle's
        // description.
        foreach (var (name, isKept) in new[] { ("7_0123456789abcdef", true), ("2031/05/a-b.c", true), (new string('x', 5000), false), (@"x\n9|9|9|y", false) })
        {
            server.Files["up"] = Encoding.UTF8.GetBytes($$"""{"code":1,"message":"{{name}}"}""");
            Keep([1, 2, 3]);
            // The battle leaves the list even when its name is refused; the name just doesn't
            // become the newest.
            Frames(() => KeptBattles.Paths().Length == 0);
            Assert.Equal(isKept, VideoManager.Inst.Newest() == name);
            Assert.True(StoredSettings.GetText("KeptBattles").Length < 500);
        }
    }

    /// <summary>
    /// The file is written before Add puts its path on the list, so that it can be read as soon as
    /// it is listed. The text is what About gives back later.
    /// </summary>
    static void Keep(byte[] battle)
    {
        Directory.CreateDirectory(ReplayFolder.Path);
        var path = KeptBattles.NewPath();
        File.WriteAllBytes(path, battle);
        KeptBattles.Add(path, "9002|3|today");
    }

    /// <summary>
    /// Steps the frame loop by zero seconds at each check, which runs the work tied to frames
    /// without moving its time on.
    /// </summary>
    void Frames(Func<bool> condition) => game.Until(() =>
    {
        FrameLoop.Step(0);
        return condition();
    });
}
