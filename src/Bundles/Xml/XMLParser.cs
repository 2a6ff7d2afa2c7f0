/*
 * Walks a text once, character by character, and builds a tree of XMLNode under a nameless root.
 * Parse sets the state back and moves the index; Skip swallows declarations, comments and plain
 * data, and what it leaves goes to Read, which acts by the current place. Open and the closing
 * tags move the current node down and up, with its ancestors kept on a stack. Elements still open
 * at the end of the text raise no error: the tree read so far is returned.
 */
using System.Text;

namespace HotFix;

/// <summary>Reads names, nesting and attributes, and nothing else: enough for version lists.</summary>
/// <remarks>Only a space separates inside a tag, also before "/>". Entities stay as they are written, and none is looked up.</remarks>
public class XMLParser
{
    const char DASH = '-', EQUALS = '=', EXCLAMATION = '!', GT = '>', LT = '<', QMARK = '?', QUOTE = '"', QUOTE2 = '\'', SLASH = '/', SPACE = ' ', SQR = ']';
    /// <summary>
    /// What Ahead gives past the end of the text. It equals none of the marks that are looked for,
    /// so callers need no bounds check of their own.
    /// </summary>
    const char Nothing = '~';
    const string CData = "<![CDATA[";

    enum Place { Text, TagName, Tag, AttributeName, AttributeValue }

    readonly StringBuilder name = new(), attribute = new(), value = new();
    /// <summary>
    /// The ancestors of the current element, root at the bottom. The current element itself isn't
    /// among them.
    /// </summary>
    readonly XMLNodeList parents = [];
    string text = "";
    int at;
    XMLNode? current;
    Place place;
    bool inMeta, inComment, inCData, quoted;

    /// <exception cref="FormatException">More elements are closed than were opened.</exception>
    public XMLNode Parse(string content)
    {
        XMLNode root = new() { ["_text"] = new StringBuilder() };
        // A text that broke off inside a tag or a comment leaves its state behind, so the stack,
        // builders and flags are all set back before the next one.
        parents.Clear();
        foreach (var builder in (StringBuilder[])[name, attribute, value]) builder.Clear();
        (text, current, place) = (content, root, Place.Text);
        inMeta = inComment = inCData = quoted = false;
        for (at = 0; at < text.Length; at++)
            if (!Skip(text[at])) Read(text[at]);
        return root;
    }

    char Ahead(int count) => at + count < text.Length ? text[at + count] : Nothing;

    // Declarations, comments and plain data.
    bool Skip(char c)
    {
        if (inMeta) inMeta = !Ends(c == QMARK && Ahead(1) == GT, 1);
        else if (!quoted && c == LT && Ahead(1) == QMARK) inMeta = true;
        else if (inComment) inComment = !Ends(at > 0 && text[at - 1] == DASH && c == DASH && Ahead(1) == GT, 1);
        else if (!quoted && c == LT && Ahead(1) == EXCLAMATION)
        {
            // Moves on by 8 of the 9 characters, as the loop in Parse takes the last step itself.
            // The same holds for the other lengths given to Ends.
            var isData = Ends(at + CData.Length < text.Length && string.CompareOrdinal(text, at, CData, 0, CData.Length) == 0, CData.Length - 1);
            if (isData) inCData = true;
            else inComment = true;
        }
        else if (inCData) inCData = !Ends(c == SQR && Ahead(1) == SQR && Ahead(2) == GT, 2);
        else return false;
        return true;
    }

    bool Ends(bool here, int length)
    {
        if (here) at += length;
        return here;
    }

    void Read(char c)
    {
        if (place == Place.Text) place = c == LT ? Place.TagName : Place.Text;
        else if (place == Place.TagName) ReadTagName(c);
        else if (!quoted && c == SLASH && Ahead(1) == GT)
        {
            // Must come before the parent is taken back, as Store writes to the current node. A
            // name without a quoted value becomes true here, which GetValue gives as null; before
            // a plain ">" it becomes empty text.
            if (attribute.Length > 0) Store(value.Length > 0 ? value.ToString() : true);
            current = parents.Pop();
            EndTag();
            at++;
        }
        else if (!quoted && c == GT)
        {
            if (attribute.Length > 0) Store(value.ToString());
            EndTag();
        }
        else if (place == Place.AttributeName)
        {
            if (c is SPACE or EQUALS) place = Place.AttributeValue;
            else attribute.Append(c);
        }
        else if (place == Place.AttributeValue) ReadValue(c);
        else if (c != SPACE)
        {
            attribute.Append(c);
            place = Place.AttributeName;
        }
    }

    void ReadTagName(char c)
    {
        if (c is not (SPACE or GT))
        {
            name.Append(c);
            return;
        }
        place = c == GT ? Place.Text : Place.Tag;
        // A "<" with no name after it opens and closes nothing.
        if (name.Length == 0) return;
        // One closing tag too many makes this null. The exception then comes with the next element
        // or attribute, not here.
        if (name[0] == SLASH) current = parents.Pop();
        else Open(name.ToString());
        name.Clear();
    }

    void Open(string tag)
    {
        XMLNode node = new() { ["_text"] = new StringBuilder(), ["_name"] = tag };
        // Children of one name share a list, even a single child, hence paths such as
        // "idspace>0>class".
        if (Current.GetValueOrDefault(tag) is not XMLNodeList list) Current[tag] = list = [];
        list.Push(node);
        parents.Push(Current);
        current = node;
    }

    void ReadValue(char c)
    {
        if (c is QUOTE or QUOTE2)
        {
            // The second quote ends the value, whichever of the two kinds opened it.
            if (quoted) Store(value.ToString());
            quoted = !quoted;
        }
        else if (quoted) value.Append(c);
        else if (c == SPACE) Store(value.ToString());
    }

    XMLNode Current => current ?? throw new FormatException("more elements are closed than were opened");

    void Store(object what)
    {
        Current["@" + attribute] = what;
        attribute.Clear();
        value.Clear();
        // Store expects more of the tag to follow; at the end of a tag EndTag must run after it.
        place = Place.Tag;
    }

    void EndTag()
    {
        attribute.Clear();
        value.Clear();
        place = Place.Text;
    }
}
