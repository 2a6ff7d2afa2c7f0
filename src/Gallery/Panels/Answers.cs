using System;
using Platform.Core;

namespace Gallery.Panels;

/// <summary>Receives what the services tell later.</summary>
public sealed class Answers : Script
{
    public Action<string>? Write;

    public void Hear(string text) => Write?.Invoke(text);
    public void PickPhotoCallback(string path) => Write?.Invoke(path);
}
