/*
 * Drives a scripted panel and compares what its script wrote into the Lua table Diary with the
 * hooks and control events expected. Steps act on the panel, then Told takes the entries added
 * since the last reading and moves read past them. Because read carries over from step to step,
 * entries that no Told consumes must be skipped by hand, as is done for the ticks.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Controls;
using Platform.Core;
using Platform.Devices;
using Platform.Interface;
using Scripting;

namespace Gallery.Panels;

/// <summary>A panel that is a script: it writes down each of its hooks and has one control of each kind.</summary>
public sealed class Scripts : PanelScene
{
    const string Own = "Panel_Scripts";

    readonly List<string> errors = [];
    Action<LogLevel, string> sink = EngineLog.Sink;
    int read;

    public override string Title => "脚本 · a panel that is a script";

    protected override void Build()
    {
        base.Build();
        Do("open the panel", () => Open(Own));
        Told("it is made and opened", "OnAwake", "OnOpen", "OnSetDepth", "OnStart");
        Do("close it", () => Hand.Click(Part<Button>("Button_Close")));
        Told("it is told", "OnClose");
        Do("open it again", () => Open(Own));
        Told("it is the same one", "OnOpen", "OnSetDepth");

        Do("a scene ends", () => Shown.OnLoadingAutoHide());
        Do("the next one begins", () =>
        {
            Shown.OnLoadingAutoShow();
            Shown.OnLoadingAutoRefresh();
        });
        Told("it is told around a loading", "OnLoadingAutoHide", "OnLoadingAutoShow", "OnLoadingAutoRefresh");

        Do("start the clock", () => Hand.Click(Part<Button>("Button_Start")));
        // Counts the ticks without moving read, so they remain unread until a later step skips
        // them.
        WaitUntil("it ticks", () => Diary.Skip(read).Count(line => line == "tick") == 3);
        Do("stop it", () => Hand.Click(Part<Button>("Button_Stop")));
        // Ticks that came before the stop would otherwise stand in front of the entries the next
        // Told compares.
        Do("forget the ticks", () => read = Diary.Count());

        Do("tick the box", () => Hand.Click(Part<Image>("Check/Box")));
        Do("write into the field", () =>
        {
            Hand.Click(Part<InputField>("Field"));
            Hand.Type("墨");
            Hand.Tap(Key.Enter);
        });
        Do("choose another season", () => Part<Dropdown>("Dropdown").Value = 2);
        Do("drag the slider", () => Hand.Drag(Part<Slider>("Slider").Handle!, new(90, 0)));
        Told("the script hears them all", "toggle true", "field 墨", "dropdown 秋");

        Do("make a mistake", () =>
        {
            // The sink in force is kept right before the swap, so that the check can put back
            // exactly that one; meanwhile errors go into the list only.
            sink = EngineLog.Sink;
            EngineLog.Sink = (_, text) => errors.Add(text);
            Hand.Click(Part<Button>("Button_Fail"));
        });
        Check("one error names script, line and callers", () =>
        {
            // Restored before judging, so that logging works again even if the check fails.
            EngineLog.Sink = sink;
            return errors is [var told] && told.Contains("UI/Panel/Panel_Scripts:") && told.Contains("\nstack traceback:");
        });

        Do("destroy it", () => Objects.Destroy(Shown.Object));
        Told("that is the last it hears", "OnDestroy");
        Do("open a new one", () => Open(Own));
    }

    static IPanel Shown => Panel(Own)!;
    /// <summary>
    /// Without a Diary table the sequence is empty, so reading before the script has run gives no
    /// entries rather than an exception.
    /// </summary>
    static IEnumerable<string> Diary => LuaManager.GetMainState()!.Get<LuaTable>("Diary")?.ToArray().Cast<string>() ?? [];

    static T Part<T>(string name) where T : Component => Shown.Object.Part<T>("Window/" + name);

    /// <summary>
    /// The new entries must equal hooks in number and order. With read at 0 and four entries, the
    /// first call compares those four and sets read to 4; OnClose is then the fifth. read moves on
    /// even when the comparison fails.
    /// </summary>
    void Told(string step, params string[] hooks) => Check(step, () =>
    {
        var told = Diary.Skip(read).ToList();
        read += told.Count;
        return told.SequenceEqual(hooks);
    });
}
