namespace HotFix;

public class XMLNodeList : List<XMLNode>
{
    /// <summary>The new count.</summary>
    public int Push(XMLNode item)
    {
        Add(item);
        return Count;
    }

    /// <summary>Takes the last one away; none from an empty list.</summary>
    public XMLNode? Pop()
    {
        if (Count == 0) return null;
        var last = this[^1];
        Remove(last);
        return last;
    }
}
