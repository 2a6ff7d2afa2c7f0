using System;
using Platform.Core;

namespace Platform.Files;

/// <summary>One of several assets inside a file, such as a sprite in its sheet.</summary>
/// <param name="Path">Of the file.</param>
/// <param name="Type">As what the file is to be loaded.</param>
readonly record struct AssetPart(string Path, Type Type, string Name, Func<EngineObject, string, EngineObject?> Find)
{
    /// <summary>None when the file or the part is missing.</summary>
    public EngineObject? In(EngineObject? whole) => whole == null ? null : Find(whole, Name);
}
