using System.IO;
using Google.Protobuf;
using Message;
using Message.Gate.Protocol.GateC;
using Message.IdGenerator;

/// <summary>Reads a kept battle bit by bit, and keeps what isn't due yet.</summary>
sealed class ReplayReader(Stream file) : IDisposable
{
    /// <summary>More frames than these never wait in one list.</summary>
    const int MostFrames = 80;
    /// <summary>Bytes after which the reading pauses for a frame.</summary>
    const int Pass = 4096;

    Stream? readFS = file;

    /// <summary>While the map loads.</summary>
    public ReplayFrames Loading { get; } = new();

    /// <summary>From the start of the fight on.</summary>
    public ReplayFrames Fight { get; } = new();

    public MSG_ZGC_VIDEO_BTTLE_INFO? Info { get; private set; }

    /// <summary>One player against beasts, as devices keep it. Servers keep battles between players.</summary>
    public bool IsSolo => Info is { CrossBattleDefender: null };

    public MSG_ZGC_BATTLE_RESULT_FPS? Result { get; private set; }
    public MSG_ZGC_DUNGEON_BATTLE_DATA? Statistics { get; set; }

    /// <summary>Nothing more will come.</summary>
    public bool IsDone => readFS == null;

    /// <summary>Why it ended before its end, or can't begin.</summary>
    public string? Fault { get; private set; }

    /// <summary>A whole file at once, to see whether it can be played.</summary>
    public static ReplayReader Check(string path)
    {
        ReplayReader reader = new(File.OpenRead(path));
        while (!reader.IsDone)
        {
            reader.Read(true);
            foreach (var frames in (ReplayFrames[])[reader.Loading, reader.Fight])
                while (frames.TryTake(float.PositiveInfinity, out _)) { }
        }
        return reader;
    }

    /// <summary>What a frame's time allows.</summary>
    /// <param name="isPlaying">The loading is over, so that its frames hold nothing back.</param>
    public void Read(bool isPlaying)
    {
        try
        {
            for (var end = readFS!.Position + Pass; readFS is { } open && open.Position <= end && Fight.Count <= MostFrames && (isPlaying || Loading.Count <= MostFrames);)
            {
                Take(ReplayFile.Read(open));
                if (!ReplayFile.HasMore(open)) Dispose();
            }
        }
        catch (Exception e)
        {
            EngineLog.Error("ReadVideoInfo Error: " + e.Message);
            Fault = e.Message;
            Dispose();
        }
        if (IsDone && Info == null) Fault ??= "there is no header";
    }

    public void Dispose()
    {
        readFS?.Dispose();
        readFS = null;
    }

    void Take((uint Id, byte[] Body) record)
    {
        if (record.Id == Id<MSG_ZGC_VIDEO_BTTLE_INFO>.Value) Info = Parse<MSG_ZGC_VIDEO_BTTLE_INFO>(record.Body);
        else if (record.Id == Id<MSG_ZGC_BATTLE_RESULT_FPS>.Value) Result = Parse<MSG_ZGC_BATTLE_RESULT_FPS>(record.Body);
        else if (record.Id == Id<MSG_ZGC_DUNGEON_BATTLE_DATA>.Value) Statistics = Parse<MSG_ZGC_DUNGEON_BATTLE_DATA>(record.Body);
        else if (record.Id == Id<MSG_ZGC_BATTLE_FPS>.Value)
        {
            if (Info == null) throw new InvalidDataException("a frame stands before the header");
            var frame = Parse<MSG_ZGC_BATTLE_FPS>(record.Body);
            (Fight.HasBegun || frame.DungeonStart != null ? Fight : Loading).Add(frame);
        }
    }

    static T Parse<T>(byte[] body) where T : class, IRecord<T> => T.Parser.ParseFrom(body);
}
