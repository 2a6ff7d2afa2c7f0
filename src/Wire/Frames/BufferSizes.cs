namespace NetWork;

/// <summary>Sizes in bytes of the buffers that frames pass through.</summary>
public static class BufferSizes
{
    /// <summary>One frame's body; a longer one can't be sent.</summary>
    public static int Body { get; set; } = 4096;

    public static int Receive { get; set; } = 10240;
}
