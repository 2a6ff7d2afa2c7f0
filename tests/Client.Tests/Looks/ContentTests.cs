namespace Client.Tests.Looks;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Xml.Linq;
using CommonUtility;
using Platform.Devices;
using Platform.Files;
using Platform.Objects;
using ServerModels;

public sealed class ContentTests
{
    static string Folder => App.ContentFolder;

    [Fact]
    public void Every_effect_reads_without_a_fault_and_those_of_the_tables_exist()
    {
        List<string> faults = [];
        Action<LogLevel, string> sink = EngineLog.Sink;
        EngineLog.Sink = (level, text) => { if (level == LogLevel.Error) faults.Add(text); };
        try
        {
            string[] files = Directory.GetFiles(Path.Combine(Folder, "Effect"), "*.template", SearchOption.AllDirectories);
            foreach (string file in files) Objects.DestroyNow(Objects.Copy(Resources.Load<SceneObject>(Path.GetRelativePath(Folder, file).Replace('\\', '/')[..^".template".Length])!));
            string[] named = [.. XDocument.Load(Path.Combine(Folder, "XML/Client/BattleEffect.xml")).Root!.Elements("row").Select(r => (string)r.Attribute("path")!)];
            Assert.NotEmpty(named);
            Assert.All(named, name => Assert.Contains(Path.Combine(Folder, "Effect", name + ".template"), files));
        }
        finally { EngineLog.Sink = sink; }
        Assert.Empty(faults);
    }

    [Theory]
    [InlineData("arena", 10, 4, 10, 16, 100)]
    [InlineData("town", 15, 2, 15, 28, 300)]
    public void One_can_walk_through_a_place(string name, int fromX, int fromY, int toX, int toY, int atLeast)
    {
        List<GridPos> cells = GridFile.Read(File.ReadAllBytes(Path.Combine(Folder, "Grid", name + ".bytes")));
        Assert.True(cells.Count >= atLeast);
        HashSet<(int, int)> free = [.. cells.Select(static c => ((int)c.x, (int)c.y))], seen = [(fromX, fromY)];
        Assert.Contains((fromX, fromY), free);
        Queue<(int X, int Y)> next = new(seen);
        while (next.TryDequeue(out (int X, int Y) at))
        {
            foreach ((int, int) to in ((int, int)[])[(at.X + 1, at.Y), (at.X - 1, at.Y), (at.X, at.Y + 1), (at.X, at.Y - 1)])
                if (free.Contains(to) && seen.Add(to)) next.Enqueue(to);
        }
        Assert.Contains((toX, toY), seen);
        // Nothing is cut off from the rest.
        Assert.Equal(free.Count, seen.Count);
    }
}
