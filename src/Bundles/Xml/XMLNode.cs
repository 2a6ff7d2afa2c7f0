namespace HotFix;

/// <summary>An element: its name as "_name", attributes as "@name", children as lists under their names.</summary>
public class XMLNode : Dictionary<string, object>
{
    /// <param name="path">Names and places in turn, as in "idspace>0>class".</param>
    [Unbuilt] public XMLNodeList? GetNodeList(string path) => null;
    [Unbuilt] public XMLNode? GetNode(string path) => null;
    /// <summary>Empty when nothing is there; none for what is no text.</summary>
    [Unbuilt] public string? GetValue(string path) => null;
}
