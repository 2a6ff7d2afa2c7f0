using System;
using System.Diagnostics;
using System.IO;
using Packer;

// Packs the content into bundles, and makes the small program that fetches them: dotnet run --project tools/Bundles
try
{
    var watch = Stopwatch.StartNew();
    var pack = Pack.Make(args.Length > 0 ? args[0] : "content", args.Length > 1 ? args[1] : Path.Combine("out", "AssetBundles"));
    Console.WriteLine($"Version {pack.Version}: {pack.Files} files, {pack.Bytes >> 20} MB, in {watch.Elapsed.TotalSeconds:0.0} s");
    return 0;
}
catch (InvalidDataException error)
{
    Console.Error.WriteLine(error.Message);
    return 1;
}
