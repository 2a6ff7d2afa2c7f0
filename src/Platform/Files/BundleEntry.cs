namespace Platform.Files;

/// <param name="Start">From the bundle's first byte.</param>
readonly record struct BundleEntry(string Path, long Start, int Length);
