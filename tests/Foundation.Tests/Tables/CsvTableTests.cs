/*
 * Checks the CSV route from raw text to typed rows: first the splitter alone, then whole tables
 * loaded through DataListManager. A table's text holds its name in the second field of the first
 * record, then a record of column names, one of types, and the rows. Loaded tables stay in the
 * shared manager and LogLines holds the log sink, so Dispose clears the one and restores the other
 * after each case.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using DataProperty;

namespace Foundation.Tests.Tables;

public sealed class CsvTableTests : IDisposable
{
    readonly LogLines log = [];
    static DataListManager Tables => DataListManager.Inst;

    public void Dispose()
    {
        Tables.Clear();
        log.Dispose();
    }

    /// <summary>
    /// Trailing blank lines add no record, while a blank line between two others stays as an empty
    /// one. Inside quotes a comma or line break is plain text and a doubled quote is one quote. A
    /// quote left open takes the rest of the text, but where that rest ends in a doubled quote, as
    /// after b, the last record is dropped.
    /// </summary>
    [Theory] // records are joined by "/" and fields by "|"
    [InlineData("", "")]
    [InlineData("a,b\r\nc,d", "a|b/c|d")]
    [InlineData("a,b\nc,d", "a|b/c|d")]
    [InlineData("a,b\rc,d\r\n", "a|b/c|d")]
    [InlineData("a,b\n\n", "a|b")]
    [InlineData("a\n\nb\n", "a//b")]
    [InlineData("a,", "a|")]
    [InlineData("a,\nb", "a|/b")]
    [InlineData("\"x,\"\"y\",z", "x,\"y|z")]
    [InlineData("p\"q\nr\"s,t", "pq\nrs|t")]
    [InlineData("a\n\"open, to the end", "a/open, to the end")]
    [InlineData("a\n\"b\"\"", "a")]
    [InlineData("\"b\"", "b")]
    [InlineData("\"\"\n", "")]
    public void Text_splits_into_records(string text, string expected) =>
        Assert.Equal(expected, string.Join('/', CSVReader.ParseCSV(text).Select(fields => string.Join('|', fields))));

    const string Sample = """
        x,Hero
        id,name,hp,speed,boss,note,power
        int,string,int,float,bool,remark,int
        1,ann,10,1.5,1,,7
        2,bob,,,0
        ,cat,x,y,true,?,8,extra
        ,,5
        """;

    [Fact]
    public void Typed_columns_keep_their_fillers()
    {
        Assert.True(Tables.ParseCSV("", Sample));
        Data ann = Tables.GetData("Hero", "ann")!, bob = Tables.GetData("Hero", 2)!, cat = Tables.GetData("Hero", "cat")!;
        Assert.Equal((10, 1.5f, true, 7, 1), (ann.GetInt("hp"), ann.GetFloat("speed"), ann.GetBoolean("boss"), ann.GetInt("power"), ann.GetInt("id")));
        // No float was stored, so the row has no typed floats at all.
        Assert.Equal((int.MinValue, 0f, false), (bob.GetInt("hp"), bob.GetFloat("speed"), bob.GetBoolean("boss")));
        // A number cell that cannot be read gives the minimum of its type, unlike bob's empty
        // speed, which gives 0. In a bool column the word true reads as false, where ann's 1 reads
        // as true.
        Assert.Equal((int.MinValue, float.MinValue, false, 8), (cat.GetInt("hp"), cat.GetFloat("speed"), cat.GetBoolean("boss"), cat.GetInt("power")));
        // cat has no id, so it gets one: -10000 minus its position 2, counted from 0.
        Assert.Equal(-10002, cat.ID);
        // The last sample row has neither id nor name and is left out, so three of four remain.
        Assert.Equal(3, Tables.GetDataList("Hero")!.Count);
    }

    [Fact]
    public void Broken_cells_are_reported_one_by_one()
    {
        Tables.ParseCSV("", Sample);
        Assert.Equal(4, log.Count);
        Assert.Contains("[Data Add] 配置文件格式错误，value:x  ValueType:int", log);
        // A remark column makes no key to store under, so text found in it is logged.
        Assert.Contains("Csv中找不到指定Key：note Value:?", log);
    }

    [Fact]
    public void Every_text_is_handed_out_under_its_own_column()
    {
        // The float column between the two texts must not shift the keys: C is the second string
        // but belongs to the fourth column, c.
        Tables.ParseCSV("", "x,T\nid,a,b,c\nint,string,float,string\n1,A,2.5,C");
        var texts = new List<string>();
        Tables.GetData("T", 1)!.Foreach((key, text) => texts.Add(key + text));
        Assert.Equal(["aA", "cC"], texts);
    }

    /// <summary>
    /// With a name but no rows the loader logs one line; without a name in the first record it
    /// refuses silently.
    /// </summary>
    [Theory]
    [InlineData("x,T\nid\nint", 1)]
    [InlineData("x\nid\nint\n1", 0)]
    public void A_file_without_rows_or_name_is_refused(string text, int logLines)
    {
        Assert.False(Tables.ParseCSV("some.csv", text));
        Assert.Equal(logLines, log.Count);
    }

    [Fact]
    public void A_repeated_column_keeps_the_table_out()
    {
        // The exception for the second a has to come before the table is registered, or IsParse
        // would find half a table.
        Assert.ThrowsAny<ArgumentException>(() => Tables.ParseCSV("", "x,T\nid,a,a\nint,int,int\n1,2,3"));
        Assert.False(Tables.IsParse("T"));
    }
}
