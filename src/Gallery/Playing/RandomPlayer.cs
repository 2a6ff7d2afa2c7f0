/*
 * Plays in rounds: random deeds in a resized window, a search for the way home, then a comparison
 * of the character's belongings with those of the round before. After about a third of the rounds,
 * something is ended on purpose before the next begins. Memory and listeners are measured once the
 * game has settled and again at the end, to find growth. What goes wrong is collected in Faults,
 * and the run goes on. Times are game time, which continues when a client or server is replaced.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using CustomEventSystem;
using Platform.Core;
using Platform.Devices;

namespace Gallery.Playing;

/// <summary>
/// Clicks, drags and types at random, wherever that leads, in windows of many sizes. Each minute it must find back to the town, and now and then
/// the link, the client or the server ends. What the server has confirmed must never be lost.
/// </summary>
public sealed class RandomPlayer(OwnGame game, int seed)
{
    /// <summary>Seconds of each round, and how long the way home may take.</summary>
    const float Round = 40, Longest = 20;
    /// <summary>Rounds after which all that is kept on purpose is there.</summary>
    const int Settled = 8;
    /// <summary>
    /// 33,554,432 bytes more than at the first measurement are tolerated.
    /// </summary>
    const long Growth = 32 << 20;
    const int ListenerGrowth = 40;

    /// <summary>
    /// 1280 by 720 stands here twice, so it is drawn in two rounds of five on average.
    /// </summary>
    static readonly (int Width, int Height)[] sizes = [(1280, 720), (320, 200), (3840, 1080), (1280, 720), (720, 1280)];
    static readonly Key[] keys = [Key.Escape, Key.Enter, Key.Tab, Key.Space, Key.Digit1, Key.Digit2, Key.Digit3, Key.Up, Key.Left, Key.Backspace];

    /// <summary>
    /// One generator makes all choices here, so an added or removed draw changes every later one
    /// for the same seed.
    /// </summary>
    readonly Random random = new(seed);
    readonly Newcomer player = new(game);
    float next;

    public int Rounds { get; private set; }
    public int Ends { get; private set; }
    public List<string> Faults { get; } = [];

    public IEnumerable<Wait> Run(float minutes)
    {
        WayHome home = new(game, player);
        Belongings? known = null;
        (long Memory, int Listeners) before = default;
        // The limit is checked only between rounds, so the last round may end after it.
        for (; game.Now < minutes * 60; Rounds++)
        {
            var (width, height) = sizes[random.Next(sizes.Length)];
            game.Hand.Resize(width, height, false);
            var end = game.Now + Round;
            yield return new("a round", () =>
            {
                Act();
                return game.Now >= end;
            }, float.MaxValue);
            var (from, late) = (Sight.Top, game.Now + Longest);
            // Ends on arrival or when time is up, without failing as a wait; the check below tells
            // which it was.
            yield return new("the way home", () =>
            {
                if (!WayHome.IsThere) home.Look();
                return WayHome.IsThere || game.Now >= late;
            }, float.MaxValue);
            if (!WayHome.IsThere)
            {
                Faults.Add($"round {Rounds}: no way home from {from} in {Longest} s, but {Sight.Top}");
                yield return home.Go(300);
            }
            // Read only after the way home, and also after a late one. Each round is compared with
            // the one before it, so a loss is reported once and then becomes the new measure.
            var now = Belongings.Read();
            if (known != null && now.Lacks(known) is { } lost) Faults.Add($"round {Rounds}: lost {lost}");
            known = now;
            // Rounds counts from zero, so this is the end of the ninth round, before anything is
            // ended in it.
            if (Rounds == Settled) before = Measure();
            if (random.Next(3) == 0) foreach (var wait in End()) yield return wait;
        }
        // After nine rounds or fewer there is either no first measurement or no full round since
        // it; ten are the least that can be compared.
        if (Rounds <= Settled + 1) yield break;
        var after = Measure();
        // Subtraction binds tighter than the shift, so the difference is what gets turned into
        // whole megabytes.
        if (after.Memory > before.Memory + Growth) Faults.Add($"{after.Memory - before.Memory >> 20} MB more in use than after {Settled} rounds");
        if (after.Listeners > before.Listeners + ListenerGrowth) Faults.Add($"{after.Listeners - before.Listeners} listeners more than after {Settled} rounds");
    }

    /// <summary>
    /// Passing true forces a collection first, so that garbage awaiting collection isn't mistaken
    /// for growth.
    /// </summary>
    static (long Memory, int Listeners) Measure() => (GC.GetTotalMemory(true), EventManager.CountListeners());

    IEnumerable<Wait> End()
    {
        Ends++;
        switch (random.Next(4))
        {
            case 0:
                NET.Reconnect();
                break;
            case 1:
                game.StartClient();
                break;
            case 2:
                // Unlike the case above, the old client is reset without being disposed.
                game.StartClient(true);
                break;
            default:
                game.StopServer(true);
                // One to nine seconds, in which the player goes on acting against a server that
                // isn't there. The one started afterwards uses the same folder and port.
                var back = game.Now + random.Next(1, 10);
                yield return new("a moment without a server", () =>
                {
                    Act();
                    return game.Now >= back;
                }, float.MaxValue);
                game.StartServer();
                break;
        }
    }

    void Act()
    {
        // The hand is fetched from the game each time because every new client brings a new one.
        if (game.Hand.IsBusy || game.Now < next) return;
        next = game.Now + random.NextSingle() * .8f;
        Vector2 place = new(random.Next(Screen.Width), random.Next(Screen.Height));
        switch (random.Next(10))
        {
            case 0:
                game.Hand.Click(place);
                break;
            case 1:
                game.Hand.Pull(place, new(random.Next(Screen.Width), random.Next(Screen.Height)), random.Next(2, 15));
                break;
            case 2:
                game.Hand.Tap(keys[random.Next(keys.Length)]);
                break;
            case 3:
                game.Hand.Type(((string[])["a", "7", "墨", "<b>", "  "])[random.Next(5)]);
                break;
            case 4:
                game.Hand.Wheel(place, random.Next(-3, 4));
                break;
            // Half of the deeds land here and aim at something touchable, as blind clicks would
            // seldom hit it. With no panel or nothing to touch, the turn passes unused.
            default:
                if (PanelKeys.Topmost() is not { } panel || Sight.Touchable(panel).ToList() is not { Count: > 0 } parts) break;
                game.Hand.Click(parts[random.Next(parts.Count)]);
                break;
        }
    }
}
