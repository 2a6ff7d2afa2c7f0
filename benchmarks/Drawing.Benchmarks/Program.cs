using System;
using Drawing.Benchmarks;

// dotnet run -c Release --project benchmarks/Drawing.Benchmarks [points round each limb]
// 200 skinned figures, each in its own colour and at its own place in a run, by the engine layer and by the bare library.
// With "painted": the arena and a town with 200 people, by each finish and smoothness, and their triangles once by the bare library.
// With "painted plain [people]": only the town, as quickly as possible.
if (args is ["painted", ..])
{
    Painted.Run(args is [_, "plain", ..], args is [_, _, var people, ..] ? int.Parse(people) : 200);
    return;
}
var body = new Body(args.Length > 0 ? int.Parse(args[0]) : 12);
Console.WriteLine($"{Body.Figures} figures of {body.Points.Length} points and {body.Triangles.Length / 3} triangles");
Clock ours = Ours.Run(body), bare = Bare.Run(body);
Console.WriteLine($"engine layer  {ours}");
Console.WriteLine($"bare library  {bare}");
Console.WriteLine($"ratio         {ours.Median / bare.Median:0.00} of the time, {ours.Processor / bare.Processor:0.00} of the processor");
