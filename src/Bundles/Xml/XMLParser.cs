namespace HotFix;

/// <summary>Reads names, nesting and attributes, and nothing else: enough for version lists.</summary>
public class XMLParser
{
    [Unbuilt] public XMLNode Parse(string content) => [];
}
