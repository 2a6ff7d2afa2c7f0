/*
 * Reads the growth factors of one attribute from a row at construction, and fails there if the row
 * names no known attribute.
 */
using System;
using CommonUtility;
using DataProperty;

namespace ServerModels;

/// <summary>The factors by which one attribute grows.</summary>
public class BasicNatureFactorModel(Data data)
{
    public int Id { get; set; } = data.ID;
    public NatureType NatureType { get; set; } = ReadType(data);
    public float B { get; set; } = data.GetFloat("B");

    // The only column in lower case.
    public float A { get; set; } = data.GetFloat("a");
    public int T { get; set; } = data.GetInt("T");
    public float K { get; set; } = data.GetFloat("K");

    /// <summary>
    /// Enum.TryParse heeds upper and lower case here, and it also accepts a number written as text.
    /// </summary>
    static NatureType ReadType(Data data) => Enum.TryParse<NatureType>(data.GetString("NatureType"), out var type)
        ? type
        : throw new FormatException($"no attribute: \"{data.GetString("NatureType")}\"");
}
