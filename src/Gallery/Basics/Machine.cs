/*
 * Shows facts about the device, counts visits in the stored settings and downloads a megabyte from
 * a server on this machine. A click on the button starts a SlowServer and a request to it; an
 * EachFrame callback then polls the request and updates the bar and the text. The request and the
 * seen flag are locals shared by the click, that callback and the steps.
 */
using Gallery.Interface;
using Looks;
using Platform.Devices;
using Platform.Interface;
using Platform.Net;
using Platform.Text;

namespace Gallery.Basics;

/// <summary>Facts about the device, a stored number and a download with its progress.</summary>
public sealed class Machine : InterfaceScene
{
    const string Key = "GalleryVisits";

    public override string Title => "设备、存档与下载 · device, settings, HTTP";

    protected override void Build()
    {
        base.Build();
        var panel = Picture(Root, "Panel", 240, 60, 800, 600, Skin.Sheet()).Object;
        panel.Add<FrameMeter>();
        var before = StoredSettings.GetInt(Key);
        StoredSettings.Set(Key, before + 1);
        // A shift by 30 bits divides by 1,073,741,824, which turns bytes into whole gigabytes,
        // rounded down.
        string[] facts =
        [
            $"{Device.Model}", $"{Device.ProcessorCount} processors, {Device.SystemMemory} MB", $"{Device.Language}, network {Device.Network}",
            $"{Device.FreeDiskSpace >> 30} GB free", $"第 <color=#DB3A22>{before + 1}</color> 次来访",
        ];
        Text(panel, string.Join('\n', facts), 50, 40, 700, 240, 24, TextAlign.UpperLeft);

        Image track = Picture(panel, "Track", 50, 400, 700, 24, Skin.Slip(), Palette.Mist), bar = Picture(panel, "Bar", 50, 400, 0, 24, Skin.Slip(), Palette.Jade);
        var received = Text(panel, "", 50, 440, 700, 40);
        var load = Button(panel, "下载", 50, 320);
        HttpRequest? request = null;
        var seen = false;
        load.OnClick.Add(() =>
        {
            // 20 parts of 50,000 bytes make the 1,000,000 that the last wait expects; the pauses
            // of 20 ms stretch the answer to at least 0.4 seconds, so that frames can catch it
            // half done.
            SlowServer server = new(20, 50_000, 20);
            request = HttpRequest.Get(server.Url, 8);
            panel.Add<EachFrame>().Show = () =>
            {
                // Once true it stays true, so one frame with a partial download is enough.
                seen |= request.Progress is > 0 and < 1;
                bar.RectTransform.Size = new(track.RectTransform.Size.X * request.Progress, 24);
                received.Text = request.Error.Length > 0 ? request.Error : $"{request.BytesReceived:N0} bytes";
                if (request.Done) server.Dispose();
            };
        });
        Check("the visit is stored", () => StoredSettings.GetInt(Key) == before + 1);
        Do("start the download", () => Hand.Click(load));
        WaitForOutside("it is complete", () => request is { Done: true, Status: 200, Body.Length: 1_000_000 });
        Check("it was seen on its way", () => seen);
    }
}
