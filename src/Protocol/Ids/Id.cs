namespace Message.IdGenerator;

/// <summary>The message id under which a record travels; 0 until the generators have run.</summary>
/// <remarks>
/// The id's digits read as decimal: sender, receiver (1 client, 2 gate, 7 login server), then the number.
/// So 0x1200109 is followed by 0x1200110.
/// </remarks>
public static class Id<T>
{
    public static uint Value;
}
