using System.IO;
using Google.Protobuf;
using Message.Gate.Protocol.GateC;
using Message.IdGenerator;

/// <summary>Gathers what a battle sends within one step. Equal parts of a record become one when it is read, so each goes in as it comes.</summary>
sealed class ReplayFrameWriter
{
    /// <summary>Bytes that the head of a part and the time may take.</summary>
    const int Margin = 32;

    readonly MemoryStream body = new();
    readonly CodedOutputStream output;
    int count;

    public ReplayFrameWriter() => output = new(body, true);

    public bool IsEmpty => body.Length == 0;

    /// <returns>False when there is no room left.</returns>
    public bool TryAdd(int field, IMessage record)
    {
        if (body.Length + record.CalculateSize() > ReplayFile.LongestBody - Margin) return false;
        output.WriteTag(field, WireFormat.WireType.LengthDelimited);
        output.WriteMessage(record);
        output.Flush();
        return true;
    }

    /// <param name="time">Milliseconds.</param>
    public void WriteTo(Stream file, int time)
    {
        new MSG_ZGC_BATTLE_FPS { ElapsedTime = time, Fps = ++count }.WriteTo(output);
        output.Flush();
        ReplayFile.Write(file, Id<MSG_ZGC_BATTLE_FPS>.Value, body.GetBuffer().AsSpan(0, (int)body.Length));
        body.SetLength(0);
    }
}
