using System.Globalization;

namespace HotFix;

/// <summary>An element: its name as "_name", attributes as "@name", children as lists under their names.</summary>
public class XMLNode : Dictionary<string, object>
{
    /// <param name="path">Names and places in turn, as in "idspace>0>class".</param>
    public XMLNodeList? GetNodeList(string path) => GetObject(path) as XMLNodeList;
    public XMLNode? GetNode(string path) => GetObject(path) as XMLNode;
    /// <summary>Empty when nothing is there; none for what is no text.</summary>
    public string? GetValue(string path) => GetObject(path) as string;

    object GetObject(string path)
    {
        var node = this;
        XMLNodeList? list = null;
        foreach (var part in path.Split('>'))
        {
            if (list != null) (node, list) = (list[int.Parse(part, CultureInfo.InvariantCulture)], null);
            else if (!node.TryGetValue(part, out var found)) return "";
            else if (found is XMLNodeList children) list = children;
            else return found;
        }
        return list ?? (object)node;
    }
}
