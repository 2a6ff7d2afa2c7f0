namespace RapidXml;

/// <summary>A handle to one element. Walking past the end gives an invalid handle, never an error.</summary>
public readonly struct NodeElement(RapidXmlParser Document, int NativeNodePtr)
{
    public readonly RapidXmlParser Document = Document;
    public readonly int NativeNodePtr = NativeNodePtr;

    XmlTree Tree => Document.Tree;

    public bool IsValid() => Document != null && NativeNodePtr != 0;

    public NodeElement FirstNode(string? InName = null) => Named(Tree.Elements[NativeNodePtr].FirstChild, InName);

    public NodeElement NextSibling(string? InName = null) => Named(Tree.Elements[NativeNodePtr].NextSibling, InName);

    public NodeAttribute FirstAttribute(string? InName = null) =>
        new NodeAttribute(Document, Tree.Elements[NativeNodePtr].FirstAttribute).OrNext(InName);

    public int GetChildNodeCount() => Tree.Elements[NativeNodePtr].ChildCount;

    public int GetAttributeCount() => Tree.Elements[NativeNodePtr].AttributeCount;

    public string GetName() => Tree.Tags.Name(Tree.Elements[NativeNodePtr].Name);

    /// <summary>The value of that attribute; "" when it is absent.</summary>
    public string AttributeString(string InName) => FirstAttribute(InName).GetValue();

    public string Attribute(string InName) => AttributeString(InName);

    public bool HasAttribute(string InName) => FirstAttribute(InName).IsValid();

    public bool AttributeBool(string InName) => FirstAttribute(InName).GetBool();

    public int AttributeInt(string InName) => FirstAttribute(InName).GetInt();

    public uint AttributeUInt(string InName) => FirstAttribute(InName).GetUInt();

    public float AttributeFloat(string InName) => FirstAttribute(InName).GetFloat();

    public void EditorAssert(bool condition) { }

    NodeElement Named(int element, string? name)
    {
        if (!string.IsNullOrEmpty(name))
            for (var wanted = Tree.Tags.FindName(name); element != 0 && Tree.Elements[element].Name != wanted;)
                element = Tree.Elements[element].NextSibling;
        return new NodeElement(Document, element);
    }
}
