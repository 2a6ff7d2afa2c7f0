using System.IO;
using Skin.Sheets;

// Paints the interface's pictures anew: dotnet run --project tools/Skin
string content = args.Length > 0 ? args[0] : "content";
if (!Directory.Exists(content))
{
    Console.Error.WriteLine($"There is no folder {content}. Start this in the project's own folder.");
    return 2;
}
Sheet.Write(content, "UI/Skin", [.. Frames.All, .. BattleParts.All]);
return 0;
