using RapidXml;

/// <summary>Takes a list of servers that came over the network.</summary>
public static class FetchedServers
{
    /// <summary>The old list stays unless the text is one with servers in it.</summary>
    public static bool Take(string content)
    {
        if (string.IsNullOrEmpty(content)) return false;
        if (!Guard.Run(() => Check(content), "The fetched list of servers") || !DataListManager.Inst.Parse("", content)) return false;
        ServerManager.Instance.Init();
        return true;
    }

    // Whatever else comes from there must not take the place of another table.
    static void Check(string content)
    {
        using RapidXmlParser document = new();
        document.Load(content);
        var table = document.FirstNode("idspace");
        if (!table.IsValid() || DataListManager.GetId(table) != "ServerList" || table.GetChildNodeCount() == 0) throw new FormatException("it has no servers");
    }
}
