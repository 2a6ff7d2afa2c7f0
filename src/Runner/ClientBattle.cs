using System;
using Battle;
using CommonUtility;
using Google.Protobuf;
using Platform.Core;
using Platform.Devices;

namespace Runner;

/// <summary>One dungeon through the whole client, with actors but without server and window.</summary>
public sealed class ClientBattle : IDisposable
{
    /// <summary>Seconds.</summary>
    public const float Frame = 1f / 30;

    readonly FixedBattle rules;

    /// <param name="written">Gets each record, which may be filled anew afterwards.</param>
    /// <param name="isDrawn">Somebody looks at it.</param>
    public ClientBattle(int dungeonId, int seed, Action<uint, IMessage> written, bool isDrawn = false)
    {
        ClientRun.Reset();
        App.IsDrawn = isDrawn;
        Setup.Prepare();
        rules = new(seed) { Written = written };
        if (!ZoneStart.Begin(dungeonId)) throw new FormatException($"There is no zone {dungeonId}.");
    }

    public DungeonResult? Result => rules.Result;

    /// <summary>Its dialogs wait until somebody ends them.</summary>
    public bool HasPlot { init => rules.HasPlot = value; }

    /// <summary>Shows slow motion, which gives the simulation other steps and so another battle.</summary>
    public bool HasSlowMotion { get; init; }

    public void Step()
    {
        Tick();
        FrameLoop.Step(Frame);
    }

    /// <summary>Where somebody else takes the steps: before each.</summary>
    /// <param name="frame">Seconds that each step lasts.</param>
    public void Tick(float frame = Frame)
    {
        if (!HasSlowMotion) Time.Scale = 1;
        FixedBattle.Tick(frame);
    }

    public void Dispose()
    {
        rules.Dispose();
        ClientRun.Reset();
    }
}
