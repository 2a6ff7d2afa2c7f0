using System.Diagnostics;
using System.Globalization;
using System.IO;
using System.Threading;
using HomeServer;
using HomeServer.Tests;
using Message.Barrack.Protocol.BarrackC;
using Message.Client.Protocol.CBarrack;

// A crowd walks about in the town. How much of a core does the server take?
// dotnet run -c Release --project benchmarks/HomeServer.Benchmarks [people] [seconds]
const int port = 27980;
// So many characters share an account: one address can bring only few new accounts in a day.
const int together = 4, most = 500;
var content = Helpers.Repository.Content;
if (args is ["server", var folder])
{
    // It ends with the benchmark, however that ends.
    new Thread(() =>
    {
        Console.In.ReadToEnd();
        Environment.Exit(1);
    }) { IsBackground = true }.Start();
    return ServerRun.Run(new(content, folder) { Port = port });
}

int Argument(int index, int otherwise) => args.Length > index ? int.Parse(args[index], CultureInfo.InvariantCulture) : otherwise;
var (people, seconds) = (Argument(0, most), Argument(1, 10));
if (people is < 1 or > most)
{
    Console.Error.WriteLine($"A home server holds {most} people.");
    return 2;
}
CBarrackIdGenerator.GenerateId();
BarrackCIdGenerator.GenerateId();
CGateIdGenerator.GenerateId();
GateCIdGenerator.GenerateId();
var data = Directory.CreateTempSubdirectory("crowd").FullName;
using var server = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, ["server", data]) { RedirectStandardInput = true })!;
try
{
    Measure();
    return 0;
}
// Uncaught, it would end the program before the server.
catch (Exception error)
{
    Console.Error.WriteLine(error);
    return 1;
}
finally
{
    server.Kill();
    server.WaitForExit();
    Directory.Delete(data, true);
}

void Measure()
{
    Invitation? invitation;
    while ((invitation = Invitation.Ask($"127.0.0.1:{port}").Result) == null)
    {
        if (server.HasExited) throw new IOException("the server can't start");
        Thread.Sleep(100);
    }

    TestClient Come(int i)
    {
        var one = new TestClient(invitation, "Crowd" + i / together);
        one.Login();
        one.Enter(one.Create("Walker" + i).Character.Uid);
        one.Load();
        return one;
    }
    var watch = Stopwatch.StartNew();
    var crowd = Enumerable.Range(0, people).Select(Come).ToArray();
    Console.WriteLine($"{people} people are in town after {watch.Elapsed.TotalSeconds:0.0} s");
    var random = new Random(1);
    var buffer = new byte[1 << 20];
    var (bytes, moves) = (0L, 0);
    var before = server.TotalProcessorTime;
    watch.Restart();
    while (watch.Elapsed.TotalSeconds < seconds)
    {
        // Each sends five a second, as the game does.
        var round = watch.ElapsedMilliseconds / 200;
        foreach (var one in crowd)
        {
            one.Ask(new MSG_CG_CHARACTER_MOVE { X = 13 + random.NextSingle() * 9, Y = 10 + random.NextSingle() * 8 });
            bytes += one.Drain(buffer);
            moves++;
        }
        while (watch.ElapsedMilliseconds / 200 == round)
        {
            foreach (var one in crowd) bytes += one.Drain(buffer);
            Thread.Sleep(10);
        }
    }
    server.Refresh();
    var share = (server.TotalProcessorTime - before) / watch.Elapsed;
    Console.WriteLine($"{moves / watch.Elapsed.TotalSeconds:0} moves/s, {bytes / watch.Elapsed.TotalSeconds / 1e6:0.0} MB/s to the crowd, {share:P0} of a core, {server.WorkingSet64 >> 20} MB");
}
