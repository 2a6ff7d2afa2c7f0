using CustomEventSystem;
using HomeServer;

namespace Client.Tests.Runner;

public sealed class HomeSearchTests : IDisposable
{
    readonly TempFolder folder = new();
    readonly string folderBefore = App.DataFolder;

    public void Dispose()
    {
        App.DataFolder = folderBefore;
        folder.Dispose();
    }

    [Fact]
    public void Who_names_an_older_address_once_is_known_by_it_from_then_on()
    {
        string first, second;
        using (var server = Start()) Assert.Equal(first = At(server), Play(first));
        using (var server = Start())
        {
            second = At(server);
            // So he is somebody new there, and finds both again.
            foreach (var (was, known) in ((string?, string)[])[(null, second), (first, first), (null, first), (first, first), (second, second), (null, second), (first, first)])
                Assert.Equal(known, Play(second, was));
        }
        using (var server = Start()) Assert.Equal((first, first), (Play(At(server), first), Play(At(server))));
    }

    HomeThread Start() => new(new(EmptyWorld.Content, folder.Path + "/friend") { Port = 0 });

    static string At(HomeThread server) => $"127.0.0.1:{server.Home.Port}";

    /// <returns>By which address he was known in the world.</returns>
    string Play(string address, string? was = null)
    {
        using EmptyWorld evening = new();
        App.DataFolder = folder.Path + "/own";
        using HomeSearch search = new(address, was, null);
        search.Tell();
        CFG.lastLoginedID = "Lin";
        EventManager.Dispatch(EventConst.ON_ENTER_WORLD);
        return PlayedServer.Address!;
    }
}
