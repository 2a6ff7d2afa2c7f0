/*
 * Checks HttpRequest against a small server on the local machine, run by the test class itself.
 * The constructor starts it and Serve hands each request to Answer, which notes it in lastRequest
 * and sends a fixed body in two parts; for /slow it waits for goOn in between. Tests start
 * requests and use Frames.Until to wait for what they expect. The server runs on other threads, so
 * lastRequest is read only after a request is done.
 */
using System;
using System.IO;
using System.Net;
using System.Net.Http;
using System.Net.Sockets;
using System.Text;
using System.Threading;
using System.Threading.Tasks;
using Platform.Core;
using Platform.Devices;
using Platform.Net;

namespace Platform.Tests.Net;

public sealed class HttpTests : IDisposable
{
    readonly HttpListener listener = new();
    readonly string url;
    readonly ManualResetEventSlim goOn = new();
    string lastRequest = "";

    public HttpTests()
    {
        FrameLoop.Reset();
        using TcpListener probe = new(IPAddress.Loopback, 0);
        probe.Start();
        url = $"http://localhost:{((IPEndPoint)probe.LocalEndpoint).Port}/";
        probe.Stop();
        listener.Prefixes.Add(url);
        listener.Start();
        Task.Run(Serve);
    }

    public void Dispose()
    {
        // Frees answers still waiting in /slow; closing the listener then makes the pending
        // GetContextAsync throw, which ends Serve.
        goOn.Set();
        listener.Close();
    }

    async Task Serve()
    {
        while (listener.IsListening)
        {
            HttpListenerContext c;
            try { c = await listener.GetContextAsync(); }
            catch (Exception) { return; }
            // Not awaited, so an answer held up in /slow does not keep other requests waiting.
            _ = Task.Run(() => Answer(c));
        }
    }

    async Task Answer(HttpListenerContext c)
    {
        using var reader = new System.IO.StreamReader(c.Request.InputStream);
        // Noted before any byte of the answer goes out, so it is in place once the request is
        // done.
        lastRequest = $"{c.Request.HttpMethod} expect={c.Request.Headers["Expect"]} {await reader.ReadToEndAsync()}";
        var body = Encoding.UTF8.GetBytes("你好, world");
        c.Response.StatusCode = c.Request.Url!.AbsolutePath == "/missing" ? 404 : 200;
        c.Response.ContentLength64 = body.Length;
        // Four of 13 bytes, which ends inside the second character: each of the first two takes
        // three. The flush sends them at once, so that a half-finished transfer can be seen.
        c.Response.OutputStream.Write(body, 0, 4);
        c.Response.OutputStream.Flush();
        if (c.Request.Url.AbsolutePath == "/slow") goOn.Wait();
        c.Response.OutputStream.Write(body, 4, body.Length - 4);
        c.Response.Close();
    }

    [Fact]
    public void A_transfer_shows_its_bytes_as_they_come_and_its_end_in_a_frame()
    {
        var request = HttpRequest.Get(url + "slow", 8);
        Frames.Until(() => request.BytesReceived == 4);
        // The length of 13 is announced beforehand, so four bytes are a progress of 4 / 13.
        Assert.Equal((false, 4f / 13), (request.Done, request.Progress));
        goOn.Set();
        Frames.Until(() => request.Done);
        Assert.Equal((200, "", "你好, world", 1f), (request.Status, request.Error, request.Text, request.Progress));
    }

    [Fact]
    public void Errors_of_the_answer_and_of_the_way_are_told_apart()
    {
        // goOn is not set in this test, so /slow stops after four bytes. One request runs out of
        // its whole time there, and the silent one out of its time without new bytes.
        HttpRequest missing = HttpRequest.Get(url + "missing"), late = HttpRequest.Get(url + "slow", 0.1f), nowhere = HttpRequest.Get("http://localhost:1/");
        var invalid = HttpRequest.Get("no address");
        // The limit of 12 is one byte less than the body.
        HttpRequest silent = HttpRequest.Get(url + "slow", silence: .1f), large = HttpRequest.Get(url, maxBytes: 12);
        Frames.Until(() => missing.Done && late.Done && nowhere.Done && invalid.Done && silent.Done && large.Done);
        Assert.Equal((404, true, false), (missing.Status, missing.IsHttpError, missing.IsNetworkError));
        Assert.All([late, nowhere, invalid, silent, large], r => Assert.True(r.IsNetworkError && !r.IsHttpError && r.Error.Length > 0));
        Assert.Equal(("out of time", "out of time"), (late.Error, silent.Error));
    }

    [Theory]
    [InlineData("jar:file:///program!/assets/own.txt", "own")]
    [InlineData("jar:file:///program!/assets/../private.txt", null)]
    [InlineData("jar:file:/../../../../../../../../../../../../../../..{0}/private.txt", null)]
    [InlineData("file://{0}/private.txt", null)]
    public void Addresses_open_no_file_but_those_of_the_program(string address, string? text)
    {
        using TempFolder folder = new();
        // Lies beside the streaming folder and does exist, so a refusal cannot come from a missing
        // file.
        folder.Write("private.txt", "private");
        folder.Write("streaming/own.txt", "own");
        var before = App.StreamingFolder;
        App.StreamingFolder = Path.Combine(folder.Path, "streaming");
        var request = HttpRequest.Get(address.Replace("{0}", folder.Path));
        Frames.Until(() => request.Done);
        App.StreamingFolder = before;
        // A null text stands for a refusal: nothing is read and the request ends as a network
        // error.
        Assert.Equal((text ?? "", text == null), (request.Text, request.IsNetworkError));
    }

    [Fact]
    public void No_web_proxy_stands_before_servers_that_the_player_reaches_himself()
    {
        var before = HttpClient.DefaultProxy;
        // Port 1 is the address that the test of errors expects no answer from, so status 200
        // shows that the request went past the proxy.
        HttpClient.DefaultProxy = new WebProxy("http://localhost:1/");
        ShortWay.Host = "friend.example";
        var request = HttpRequest.Get(url);
        Frames.Until(() => request.Done);
        ShortWay way = new();
        Uri friend = new("http://Friend.example:27180/"), other = new("http://other.example/");
        // The port of the address does not matter, only its host; other hosts still go through the
        // default proxy.
        Assert.Equal((200, true, false), (request.Status, way.IsBypassed(friend), way.IsBypassed(other)));
        Assert.Equal((null, new Uri("http://localhost:1/")), (way.GetProxy(friend), way.GetProxy(other)));
        (HttpClient.DefaultProxy, ShortWay.Host) = (before, "");
    }

    [Fact]
    public void Posts_carry_forms_and_raw_bytes_without_asking_first()
    {
        var form = HttpRequest.Post(url, new HttpForm().Add("uid", "7").Add("file", [65, 66, 67], "a.png"));
        Frames.Until(() => form.Done);
        // Nothing after "expect=" means that no Expect header was sent, so the body did not wait
        // for the server's leave.
        Assert.StartsWith("POST expect= ", lastRequest);
        Assert.Contains("name=uid\r\n\r\n7", lastRequest);
        Assert.Contains("filename=a.png", lastRequest);
        var raw = HttpRequest.Post(url, "{\"a\":1}"u8.ToArray());
        Frames.Until(() => raw.Done);
        // Raw bytes arrive just as given, with no form around them.
        Assert.Equal("POST expect= {\"a\":1}", lastRequest);
    }
}
