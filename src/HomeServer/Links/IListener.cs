namespace HomeServer;

interface IListener
{
    /// <summary>Takes a record that is encoded already, in two pieces.</summary>
    void Send(uint id, ReadOnlySpan<byte> first, ReadOnlySpan<byte> second);
}
