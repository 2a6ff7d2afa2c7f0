/*
 * Plays the client frame by frame with made-up input and gathers whatever goes wrong as text. Run
 * swaps in its own log sink, window and clock, begins one battle and leaves the rest to Play,
 * which in each frame lets Act choose input, then steps the clock and the frame loop. Act works
 * through a queue of small moves that Tap, Turn and Press fill, so one gesture spreads over
 * several frames. Play counts new maps and replays, gives up when neither comes for too long, and
 * at the end compares memory, objects and listeners with an earlier measurement. Faults come from
 * error lines, an exception, that timeout and the comparison.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Battle;
using Logger;
using Platform.Core;
using Platform.Devices;
using Platform.Interface;
using ServerShared;
using ZoneServerLib;

namespace Runner;

/// <summary>Plays battle after battle through the whole client with a random hand: it casts, pauses, turns the camera, leaves early, looks at kept battles.</summary>
/// <remarks>Nothing may go wrong or pile up.</remarks>
public sealed class ClientSoak(int seed)
{
    const float Frame = 1f / 30;
    /// <summary>Battles after which all that is kept on purpose is there.</summary>
    const int Settled = 10;
    /// <summary>Battles between two words on how far it is.</summary>
    const int Spell = 50;
    /// <summary>Seconds in which something new must have begun.</summary>
    const float Patience = 400;
    /// <summary>
    /// Bytes, as the garbage collector counts them: 24 &lt;&lt; 20 is 24 MB. Play shifts back by 20
    /// for its message.
    /// </summary>
    const long Growth = 24 << 20;
    const int ObjectGrowth = 300, ListenerGrowth = 20;
    static readonly int[] dungeons = [9002, 9003];

    readonly Random random = new(seed);
    readonly NullWindow window = new();
    /// <summary>
    /// One entry is the input of one frame. Act draws nothing new until the queue is empty, so
    /// gestures don't mix.
    /// </summary>
    readonly Queue<Action<InputFrame>> moves = [];
    readonly List<string> faults = [];
    /// <summary>
    /// The map counted last. It stays set between battles, so the same map isn't counted twice when
    /// it is seen again after a gap.
    /// </summary>
    DungeonMap? dungeon;

    public int Battles { get; private set; }
    public int Replays { get; private set; }
    /// <summary>Hears how far it is.</summary>
    public Action<string>? Tell { get; init; }
    /// <summary>
    /// The key is the first line, battle number included: a stack trace below it doesn't split a
    /// group, but the same error in two battles makes two groups.
    /// </summary>
    public IEnumerable<string> Faults => faults.GroupBy(text => text.Split('\n')[0]).Select(group => $"{group.Count()} times: {group.First()}");

    /// <summary>
    /// The count is a total for this object, as Battles isn't set back: Run(20) after Run(20) plays
    /// nothing more. An exception ends the run and becomes a fault instead of reaching the caller.
    /// </summary>
    public void Run(int count)
    {
        ClientRun.Reset();
        var (sink, windowBefore) = (EngineLog.Sink, Screen.Window);
        Screen.Window = window;
        EngineLog.Sink = (level, text) =>
        {
            // Battles is read when the line arrives, so the fault bears the number of the battle
            // then reached, and 0 before the first.
            if (level == LogLevel.Error) faults.Add($"battle {Battles}: {text}");
        };
        Setup.Prepare();
        App.IsDrawn = Log.enable = false;
        // A victory waits for the device's clock, which would stand still beside so quick a battle.
        LocalClock.Hold(DateTime.Now);
        try
        {
            // The one battle that is begun from here. Later ones have to come out of the client
            // itself, through what Act presses.
            ZoneStart.Begin(dungeons[random.Next(dungeons.Length)]);
            Play(count);
        }
        catch (Exception error)
        {
            faults.Add($"battle {Battles}: {error}");
        }
        finally
        {
            // Stands before the old sink returns, so errors logged while the client is taken down
            // still become faults.
            ClientRun.Reset();
            LocalClock.Release();
            (EngineLog.Sink, Screen.Window) = (sink, windowBefore);
        }
    }

    void Play(int count)
    {
        (long Memory, int Objects, int Listeners) before = default;
        // The time of the last new battle or replay, and whether a replay ran in the frame before.
        var (begun, wasReplay) = (0f, false);
        while (Battles < count)
        {
            Act();
            LocalClock.Tick(Frame);
            FrameLoop.Step(Frame);
            var isReplay = VideoManager.Inst.IsPlayVideo();
            // Counts the change from no replay to a replay, so one that lasts many frames counts
            // once. It also starts the patience anew.
            if (isReplay && !wasReplay) (Replays, begun) = (Replays + 1, Time.RealNow);
            wasReplay = isReplay;
            if (BattleClientManager.CurDungeonMap is { } now && now != dungeon)
            {
                (dungeon, begun) = (now, Time.RealNow);
                // Taken as the tenth battle begins; Play compares with it after the loop.
                if (++Battles == Settled) before = Measure();
                if (Battles % Spell == 0) Tell?.Invoke($"{Battles} of {count} battles");
            }
            if (Time.RealNow < begun + Patience) continue;
            var open = string.Join(", ", UIManager.Inst.Panels.Where(static panel => panel != null && panel.IsVisible()).Select(static panel => panel.panelKey));
            faults.Add($"battle {Battles}: nothing has happened for {Patience} s; open: {open}");
            return;
        }
        // With fewer than ten battles nothing was measured and the zeros in before would make
        // everything look like growth; with just ten there is no later battle to compare.
        if (count <= Settled) return;
        var after = Measure();
        // Minus binds tighter than the shift, so the difference is what gets turned into MB.
        if (after.Memory > before.Memory + Growth) faults.Add($"{after.Memory - before.Memory >> 20} MB more in use than after {Settled} battles");
        if (after.Objects > before.Objects + ObjectGrowth) faults.Add($"{after.Objects - before.Objects} objects more than after {Settled} battles");
        if (after.Listeners > before.Listeners + ListenerGrowth) faults.Add($"{after.Listeners - before.Listeners} listeners more than after {Settled} battles");
    }

    /// <summary>
    /// Passing true makes the collector run first, so garbage that merely waits isn't taken for
    /// growth. Transforms are counted in place of objects.
    /// </summary>
    static (long Memory, int Objects, int Listeners) Measure() =>
        (GC.GetTotalMemory(true), Objects.FindComponents<Transform>(true).Count, CustomEventSystem.EventManager.CountListeners());

    void Act()
    {
        // At 30 frames a second, one chance in 15 gives about two gestures a second while the
        // queue is empty.
        if (moves.TryDequeue(out var move)) window.Next = move;
        // A quick player does something every half second.
        else if (random.Next(15) == 0)
            switch (random.Next(12))
            {
                case 0:
                    Tap(new(random.Next(300, 980), random.Next(200, 600)));
                    break;
                case 1:
                    Turn();
                    break;
                case 2:
                    Key[] keys = [Key.Digit1, Key.Digit2, Key.Digit3, Key.Digit4, Key.Digit5, Key.Space, Key.Tab];
                    Press(keys[random.Next(keys.Length)]);
                    break;
                // Cases 3 to 11, so nine gestures in twelve go to a button.
                default:
                    PressButton();
                    break;
            }
    }

    void PressButton()
    {
        // A button needs a handler to be worth pressing and a RectTransform to have a middle that
        // can be tapped.
        var buttons = Objects.FindComponents<UIEventListener>().FindAll(one => one.onClick != null && one.Transform is RectTransform);
        if (buttons.Count == 0) return;
        var chosen = buttons[random.Next(buttons.Count)];
        // Else few battles would see their end.
        if (chosen.Object.Name == "Button_Close" && BattleClientManager.CurDungeonMap != null && random.Next(4) > 0) return;
        var rect = (RectTransform)chosen.Transform;
        // Taps the middle on the screen instead of calling onClick, so the press takes the way
        // through the input.
        Tap(ScreenPoints.FromWorld(rect.ToWorld(new Vector3(rect.Rect.Center, 0)), Canvas.Above(rect)?.EventCamera));
    }

    void Tap(Vector2 at)
    {
        // Three frames: the pointer has to be there before it goes down, and down and up must be
        // seen apart.
        moves.Enqueue(input => input.Mouse = at);
        moves.Enqueue(static input => input.Set(0, true));
        moves.Enqueue(static input => input.Set(0, false));
    }

    void Turn()
    {
        // Five steps of at most 60 by 20 from this start keep the pointer between 0 and 1274
        // across and between 150 and 594 in height.
        Vector2 from = new(random.Next(300, 980), random.Next(250, 500)), by = new(random.Next(-60, 60), random.Next(-20, 20));
        moves.Enqueue(input => input.Mouse = from);
        moves.Enqueue(static input => input.Set(0, true));
        for (var i = 1; i <= 5; i++)
        {
            // Declared inside the loop, so each queued move holds its own point.
            var at = from + by * i;
            moves.Enqueue(input => input.Mouse = at);
        }
        moves.Enqueue(static input => input.Set(0, false));
    }

    void Press(Key key)
    {
        moves.Enqueue(input => input.Set(key, true));
        moves.Enqueue(input => input.Set(key, false));
    }
}
