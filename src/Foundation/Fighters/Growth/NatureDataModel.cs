/*
 * Takes a row's id and its attributes, as floats, through NatureColumns at construction.
 */
using System.Collections.Generic;
using CommonUtility;
using DataProperty;

namespace ServerModels;

public class NatureDataModel(Data data)
{
    public int Id { get; set; } = data.ID;
    public Dictionary<NatureType, float> NatureList = NatureColumns.Read(data, (row, column) => row.GetFloat(column));
}
