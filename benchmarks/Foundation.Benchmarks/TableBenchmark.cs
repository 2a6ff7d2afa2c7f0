/*
 * Measures how long the game's tables take to load from XML and from CSV, each beside a simple
 * pass over the same text. The constructor builds both texts once from the same 50,000 rows,
 * outside the measured time. The table benchmarks hand them to the shared DataListManager, while
 * the bare ones only add up lengths or count fields.
 */
using System.IO;
using System.Text;
using System.Xml;
using BenchmarkDotNet.Attributes;
using DataProperty;

/// <summary>A table of 50,000 rows against a bare pass over the same text. The goal is at most twice its time.</summary>
[MemoryDiagnoser]
public class TableBenchmark
{
    const int Rows = 50_000;

    readonly string xml;
    readonly string csv;

    public TableBenchmark()
    {
        var xmlText = new StringBuilder("<idspace id=\"Big\">\n");
        var csvText = new StringBuilder("rows,Big\nid,name,Radius,HateRange,Level,Skills,Triggers,PRO_ATK,PRO_DEF,Alarm\nint,string,float,float,int,string,string,int,int,bool\n");
        for (var i = 1; i <= Rows; i++)
        {
            float radius = i % 7 * 0.25f, range = i % 40;
            // Values follow from the row number, so every run gets the same text: row 8 has level
            // 8, attack 56, defence 24 and alarm 0.
            int level = i % 100, attack = i * 7 % 3000, defence = i * 3 % 900, alarm = i & 1;
            xmlText.Append($"  <row id=\"{i}\" name=\"monster_{i}\" Radius=\"{radius}\" HateRange=\"{range}\" Level=\"{level}\" Skills=\"5001:{level}|5002:1\" Triggers=\"1|2\" PRO_ATK=\"{attack}\" PRO_DEF=\"{defence}\" Alarm=\"{alarm}\"/>\n");
            csvText.Append($"{i},monster_{i},{radius},{range},{level},5001:{level}|5002:1,1|2,{attack},{defence},{alarm}\n");
        }
        xml = xmlText.Append("</idspace>\n").ToString();
        csv = csvText.ToString();
    }

    [Benchmark]
    public bool XmlTable() => DataListManager.Inst.Parse("", xml);

    [Benchmark]
    public int BareXmlReader()
    {
        var length = 0;
        using var reader = XmlReader.Create(new StringReader(xml));
        while (reader.Read())
            while (reader.MoveToNextAttribute())
                length += reader.Name.Length + reader.Value.Length;
        return length;
    }

    [Benchmark]
    public bool CsvTable() => DataListManager.Inst.ParseCSV("", csv);

    [Benchmark]
    public int BareLineSplit()
    {
        var length = 0;
        // The text ends in a line break, so the last piece is empty and still counts as one field.
        foreach (var line in csv.Split('\n'))
            length += line.Split(',').Length;
        return length;
    }
}
