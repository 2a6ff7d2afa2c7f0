/*
 * Lends out byte buffers for reuse. Get takes the buffer that came back last, or makes one, and
 * copies the data in; Recycle wipes the used part and puts it back. Both share one stack behind a
 * lock.
 */
namespace NetWork;

public class ByteBuffer
{
    public readonly byte[] buffer = new byte[BufferSizes.Body];
    internal bool isInPool;

    /// <summary>Bytes in use.</summary>
    public int Length { get; set; }
}

public static class ByteBufferPool
{
    static readonly Stack<ByteBuffer> objectStack = [];

    public static ByteBuffer Get(byte[]? data, int len)
    {
        ByteBuffer? taken;
        // Scripts may raise the size: what is too short by then stays out.
        lock (objectStack)
            if (!objectStack.TryPop(out taken) || taken.buffer.Length < BufferSizes.Body) taken = new ByteBuffer();
        taken.isInPool = false;
        // Length is 0 here: the taker fills the buffer and sets it, as Recycle wipes just that
        // many bytes.
        if (data == null) return taken;
        Array.Copy(data, taken.buffer, len);
        taken.Length = len;
        return taken;
    }

    public static void Recycle(ByteBuffer? buffer)
    {
        if (buffer == null) return;
        lock (objectStack)
        {
            // On the stack twice, one buffer would go to two takers.
            if (buffer.isInPool) return;
            Array.Clear(buffer.buffer, 0, buffer.Length);
            buffer.Length = 0;
            buffer.isInPool = true;
            objectStack.Push(buffer);
        }
    }
}
