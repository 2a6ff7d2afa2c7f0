using System.Globalization;
using System.Numerics;
using CommonUtility;

namespace RapidXml;

/// <summary>A handle to one attribute. The typed values answer 0 or false for a text they cannot read.</summary>
public readonly struct NodeAttribute(RapidXmlParser Document, int NativeAttrPtr)
{
    public readonly RapidXmlParser Document = Document;
    public readonly int NativeAttrPtr = NativeAttrPtr;

    XmlTree Tree => Document.Tree;

    public bool IsValid() => Document != null && NativeAttrPtr != 0;

    public string GetName() => Tree.Tags.Name(Tree.Attributes[NativeAttrPtr].Name);

    public string GetValue() => NativeAttrPtr == 0 ? "" : Tree.Tags.Value(Tree.Attributes[NativeAttrPtr]);

    public NodeAttribute NextAttribute(string? InName = null) =>
        new NodeAttribute(Document, NativeAttrPtr == 0 || Tree.Attributes[NativeAttrPtr].IsLast ? 0 : NativeAttrPtr + 1).OrNext(InName);

    public bool GetBool() => Parse.ToBool(GetValue()) || GetInt() != 0;

    public int GetInt() => Parse.ToInt(GetValue());

    public uint GetUInt() => Number<uint>();

    public long GetInt64() => Number<long>();

    public ulong GetUInt64() => Number<ulong>();

    public float GetFloat() => Parse.ToFloat(GetValue());

    public double GetDouble() => Number<double>();

    public void EditorAssert(bool condition) { }

    /// <summary>This attribute, or the first one of that name from here on.</summary>
    internal NodeAttribute OrNext(string? name)
    {
        if (string.IsNullOrEmpty(name) || NativeAttrPtr == 0) return this;
        var attributes = Tree.Attributes;
        var wanted = Tree.Tags.FindName(name);
        for (var i = NativeAttrPtr; ; i++)
            if (attributes[i].Name == wanted) return new NodeAttribute(Document, i);
            else if (attributes[i].IsLast) return new NodeAttribute(Document, 0);
    }

    T Number<T>() where T : struct, INumberBase<T> =>
        T.TryParse(GetValue(), NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : default;
}
