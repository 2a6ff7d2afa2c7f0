/*
 * Checks XMLParser and the paths by which its nodes are queried. A path alternates tag names and
 * indexes, and may end in "@" with an attribute or in "_name" for the tag itself.
 */
using System.Linq;
using HotFix;

namespace Bundles.Tests;

public sealed class XmlTests
{
    [Fact]
    public void A_version_list_gives_its_attributes_in_order()
    {
        var root = new XMLParser().Parse("""
            <?xml version="1.0"?>
            <!-- <class name="none" /> -->
            <idspace id="Res" Version="1.2">text<![CDATA[<class name="none" />]]>
              <class name="a.ab" Md5='AB > C' Size="3" />
              <other />
              <class name="b.ab" new flag=5 ></class>
              <class bare />
            </idspace>
            """);
        var list = root.GetNodeList("idspace>0>class")!;
        // The class elements inside the comment and the CDATA section do not count. The third real
        // one has no name and gives "".
        Assert.Equal(["a.ab", "b.ab", ""], list.Select(static node => node.GetValue("@name")));
        Assert.Equal(("3", "", "Res"), (root.GetValue("idspace>0>class>0>@Size"), root.GetValue("idspace>0>class>1>@flag"), root.GetValue("idspace>0>@id")));
        // An attribute without a value is stored as true, which is no text, so GetValue returns
        // null for it.
        Assert.Equal((true, null), (list[2]["@bare"], list[2].GetValue("@bare")));
        Assert.Equal(("", null, null), (root.GetValue("idspace>0>nothing"), root.GetNodeList("idspace>0>@id"), root.GetNode("idspace")));
        Assert.Equal("class", root.GetNode("idspace>0>class>1")!.GetValue("_name"));
    }

    /// <summary>
    /// Without a space before it, the slash becomes part of the tag name. "b/" is then not closed,
    /// and c lands inside it.
    /// </summary>
    [Theory]
    [InlineData("<a><b/><c /></a>", "a>0>b/>0>c")]
    [InlineData("<!DOCTYPE a [<!ENTITY x \"y\">]><!-- --><a v=\"&x;\" />", "a")]
    [InlineData("<a><b>", "a>0>b")]
    public void What_it_does_not_know_is_read_as_it_stands(string text, string path) => Assert.Single(new XMLParser().Parse(text).GetNodeList(path)!);

    /// <summary>
    /// The second end tag has nothing left to close and throws.
    /// </summary>
    [Fact]
    public void More_ends_than_beginnings_are_an_error() => Assert.Throws<FormatException>(static () => new XMLParser().Parse("<a></a></a><b>"));
}
