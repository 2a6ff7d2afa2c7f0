namespace Platform.Graphics;

/// <summary>Unpacked pixels on their way to the device, top row first.</summary>
sealed record Picture(int Width, int Height, byte[] Pixels, bool IsPremultiplied);
