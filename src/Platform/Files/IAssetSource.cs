using System.Collections.Generic;

namespace Platform.Files;

/// <summary>A folder or bundle that assets are read from. Paths carry their extension.</summary>
public interface IAssetSource
{
    IEnumerable<string> Paths(string folder);
    bool Has(string path);
    byte[]? Read(string path);
}
