/*
 * Checks the XML route: an idspace element becomes a table, its child elements become rows, and
 * typed reads convert the attribute text. Load wraps rows in a table named T and Row takes a
 * single row with id 1 out of it, while malformed or untidy texts go to Tables.Parse directly.
 * Tables and the CustomParseXml hook outlive a test, so Dispose resets both and restores the log
 * sink after each case.
 */
using System;
using System.IO;
using System.Linq;
using DataProperty;
using RapidXml;

namespace Foundation.Tests.Tables;

public sealed class XmlTableTests : IDisposable
{
    readonly LogLines log = [];
    static DataListManager Tables => DataListManager.Inst;

    public void Dispose()
    {
        // The hook is static; left set, it would answer missing tables in later tests.
        DataListManager.CustomParseXml = null;
        Tables.Clear();
        log.Dispose();
    }

    static DataList Load(string rows)
    {
        // The rows go in unescaped, so a case can hold entities or a bare < on purpose.
        Assert.True(Tables.Parse("", $"<idspace id=\"T\">{rows}</idspace>"));
        return Tables.GetDataList("T")!;
    }

    /// <summary>
    /// Get(1) relies on the id written here, so the attributes passed in should bring none.
    /// </summary>
    static Data Row(string attributes) => Load($"<row id=\"1\" {attributes}/>").Get(1)!;

    /// <summary>
    /// An absent or empty cell gives int.MinValue, 0 and false without a log line. A text that does
    /// not convert gives 0 or false and one line for each failing read: '-1.5e1' fails as int and
    /// as bool, so it logs twice, yet reads as -15f. 2147483648 is one above int.MaxValue, so only
    /// the float read succeeds.
    /// </summary>
    [Theory]
    [InlineData("", int.MinValue, 0f, false, 0)]
    [InlineData("a=''", int.MinValue, 0f, false, 0)]
    [InlineData("a=' +12 '", 12, 12f, true, 0)]
    [InlineData("a='12abc'", 0, 0f, false, 3)]
    [InlineData("a='1,5'", 0, 0f, false, 3)]
    [InlineData("a='-1.5e1'", 0, -15f, false, 2)]
    [InlineData("a='NaN'", 0, 0f, false, 3)]
    [InlineData("a='1e99'", 0, 0f, false, 3)]
    [InlineData("a='2147483648'", 0, 2147483648f, false, 2)]
    [InlineData("a='TRUE'", 0, 0f, true, 2)]
    [InlineData("a='False'", 0, 0f, false, 2)]
    [InlineData("a='0'", 0, 0f, false, 0)]
    public void A_cell_reads_as_each_type(string cell, int asInt, float asFloat, bool asBool, int logLines)
    {
        var row = Row(cell);
        Assert.Equal((asInt, asFloat, asBool), (row.GetInt("a"), row.GetFloat("a"), row.GetBoolean("a")));
        Assert.Equal(logLines, log.Count);
    }

    [Fact]
    public void Escapes_and_entities_become_characters()
    {
        // In this raw literal \n and \t are two characters each, and the table turns them into a
        // line break and a tab. &#20013; is the code of 中, and the bare < inside quotes is
        // accepted.
        var row = Row("""a="x\ny\tz" b='&lt;&#20013;&amp;"' c="<" """);
        Assert.Equal("x\ny\tz", row.GetString("a"));
        Assert.Equal("<中&\"", row.GetString("b"));
        Assert.Equal("<", row.GetString("c"));
    }

    [Fact]
    public void Rows_without_id_get_ids_of_their_own_and_rows_without_both_are_skipped()
    {
        // Attribute names match in any letter case here, as Name and ID show. The elements c and
        // d, the loose text and the commented-out e make no row, so three rows remain and index 3
        // is past the end.
        var table = Load("<a name='x'/><b Name='y'/><c other='1'/><d/>text<!-- <e id='9'/> --><e ID='7'/>");
        Assert.Equal([-10000, -10001, 7], table.AllData.Keys);
        Assert.Equal(-10001, table.Get("y")!.ID);
        Assert.Null(table.GetByIndex(3));
    }

    [Fact]
    public void A_repeated_id_belongs_to_the_later_row_and_a_repeated_name_to_the_earlier()
    {
        // The second row 1 takes over the id and index 0, while the name n goes on leading to the
        // first row with v = a. So the count is 2, and one log line reports the clash.
        var table = Load("<r id='1' name='n' v='a'/><r id='2' v='b'/><r id='1' name='n' v='c'/>");
        Assert.Equal("c", table.Get(1)!.GetString("v"));
        Assert.Equal("a", table.Get("n")!.GetString("v"));
        Assert.Equal("c", table.GetByIndex(0)!.GetString("v"));
        Assert.Equal(2, table.Count);
        Assert.Contains("Table T has more than one row 1", Assert.Single(log));
    }

    [Fact]
    public void More_than_256_columns_keep_their_values_apart()
    {
        // 300 columns are more than one byte can number: if column numbers wrapped at 256, c256
        // would read the value of c0.
        var row = Row(string.Join(' ', Enumerable.Range(0, 300).Select(i => $"c{i}='{i}'")));
        Assert.All(Enumerable.Range(0, 300), i => Assert.Equal(i, row.GetInt("c" + i)));
    }

    [Fact]
    public void Rows_with_other_columns_than_their_neighbours_read_their_own()
    {
        // A column that is absent or empty in one row must read as int.MinValue and not as the
        // neighbour's value. ab and a1 begin like a, so a lookup that matched only the beginning
        // of a name would show here.
        var table = Load("<r id='1' a='1' b='2' c='3'/><r b='5' id='2' ab='6'/><r id='3' a='' c='7' a1='8'/>");
        Assert.Equal([(1, 2, 3), (int.MinValue, 5, int.MinValue), (int.MinValue, int.MinValue, 7)],
            table.AllData.Values.Select(row => (row.GetInt("a"), row.GetInt("b"), row.GetInt("c"))));
        Assert.Equal((6, 8), (table.Get(2)!.GetInt("ab"), table.Get(3)!.GetInt("a1")));
    }

    [Fact]
    public void Strict_reads_refuse_a_text_that_is_no_number()
    {
        var row = Row("a='x'");
        // An absent attribute is a plain false with 0 in the out value. A text that is present but
        // no number throws, where GetFloat logs and gives 0.
        Assert.False(row.TryGetValue("b", out int none));
        Assert.Equal(0, none);
        Assert.Throws<FormatException>(() => row.TryGetValue("a", out float _));
    }

    /// <summary>
    /// The first text has a byte order mark, a declaration, a DOCTYPE and foreign elements around
    /// the table, and of its doubled attribute v the later value counts. In the second the unknown
    /// entity stays as written, &amp;x;.
    /// </summary>
    [Theory]
    [InlineData("\uFEFF \n<?xml version='1.0'?><!DOCTYPE t [<!ENTITY x SYSTEM 'file:///etc/passwd'>]><other/><idspace ID='T'><r id='1' v='&x;' v='2'/></idspace><more/>", "2")]
    [InlineData("<idspace Id='T'>\r\n<r id = '1' v = '&x;'></r></idspace>", "&x;")]
    public void Untidy_files_load_and_fetch_nothing(string text, string value)
    {
        Assert.True(Tables.Parse("", text));
        Assert.Equal(value, Tables.GetData("T", 1)!.GetString("v"));
    }

    /// <summary>
    /// Each text breaks at another place: no element, a missing end tag, an unclosed row, an open
    /// quote, an unquoted value, a bare &lt;, half an opening tag. The exception has to come before
    /// T is registered.
    /// </summary>
    [Theory]
    [InlineData("no xml at all")]
    [InlineData("<idspace id='T'><r id='1'/>")]
    [InlineData("<idspace id='T'><r id='1'></idspace>")]
    [InlineData("<idspace id='T'><r id='1")]
    [InlineData("<idspace id='T'><r id=1/></idspace>")]
    [InlineData("<idspace id='T'><")]
    [InlineData("<idspace id='T' x")]
    public void A_malformed_file_is_an_error_and_registers_nothing(string text)
    {
        Assert.Throws<InvalidDataException>(() => Tables.Parse("", text));
        Assert.False(Tables.IsParse("T"));
    }

    [Fact]
    public void Walking_past_the_last_attribute_or_element_gives_none()
    {
        using var document = new RapidXmlParser();
        document.Load("<a x='1' y='2'/><b z='3'/>");
        var last = document.FirstNode().FirstAttribute("y");
        Assert.Equal("2", last.GetValue());
        // What is missing comes back as an invalid attribute with empty name and text, so walking
        // on from it gives another invalid one instead of an exception.
        var none = last.NextAttribute();
        Assert.Equal((false, "", "", false), (none.IsValid(), none.GetName(), none.GetValue(), none.NextAttribute().IsValid()));
        Assert.False(document.FirstNode("b").NextSibling().IsValid());
    }

    [Fact]
    public void An_id_that_is_no_integer_keeps_the_table_out()
    {
        // The first row is good, so one bad id keeps back the whole table and not just its own
        // row.
        Assert.Throws<FormatException>(() => Load("<r id='1'/><r id='x'/>"));
        Assert.False(Tables.IsParse("T"));
    }

    /// <summary>
    /// An empty text or another root element gives false, not the exception that a malformed text
    /// brings.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("<table id='T'/>")]
    public void A_text_without_idspace_is_no_table(string text) => Assert.False(Tables.Parse("/no/such/file", text));

    [Fact]
    public void A_missing_table_is_loaded_on_demand_each_time_it_is_asked_for()
    {
        var asked = 0;
        DataListManager.CustomParseXml = name =>
        {
            asked++;
            Assert.Null(Tables.GetData("Mapping", name)); // asks the loader again, which must not recurse for ever
            if (name == "T") Load("<r id='1'/>");
        };
        Assert.NotNull(Tables.GetData("T", 1));
        // Once for T and once for Mapping, requested from inside the first call. The Mapping
        // lookup made inside the Mapping call is not passed on to the loader again.
        Assert.Equal(2, asked);
        Assert.Null(Tables.GetDataList("Mapping"));
        Assert.Null(Tables.GetDataList("Mapping"));
        // A miss is not remembered: each of the two requests asks the loader once more, 2 + 2 = 4.
        Assert.Equal(4, asked);
    }

    [Fact]
    public void A_table_that_fails_to_load_costs_one_line_and_nothing_else()
    {
        // Parse throws on this text. The lookup turns that into null and one log line, and a
        // second lookup of the same table adds no further line.
        DataListManager.CustomParseXml = name => Tables.Parse("", "<idspace");
        Assert.Null(Tables.GetData("Broken", 1));
        Assert.Null(Tables.GetData("Broken", 1));
        Assert.Contains("Broken", Assert.Single(log));
    }
}
