/*
 * Reads one row in two ways: the base class takes the thirteen named columns into properties, and
 * NatureColumns fills NatureList. The two are separate copies, so setting a property later does
 * not change NatureList.
 */
using System.Collections.Generic;
using CommonUtility;
using DataProperty;

namespace ServerModels;

/// <summary>Basic values of attributes: all that the row fills, and the thirteen basic ones by name.</summary>
public class BasicFloatNatureModel(Data data) : BasicNatureIncrModel(data)
{
    public Dictionary<NatureType, float> NatureList = NatureColumns.Read(data, (row, column) => row.GetFloat(column));

    /// <summary>
    /// Builds a new dictionary from the present property values at each call, so changing the
    /// result leaves the model alone.
    /// </summary>
    public Dictionary<NatureType, float> ToDictionary() => new()
    {
        [NatureType.PRO_MAX_HP] = PRO_MAX_HP,
        [NatureType.PRO_ATK] = PRO_ATK,
        [NatureType.PRO_DEF] = PRO_DEF,
        [NatureType.PRO_HIT] = PRO_HIT,
        [NatureType.PRO_FLEE] = PRO_FLEE,
        [NatureType.PRO_CRI] = PRO_CRI,
        [NatureType.PRO_RES] = PRO_RES,
        [NatureType.PRO_IMP] = PRO_IMP,
        [NatureType.PRO_ARM] = PRO_ARM,
        [NatureType.PRO_POW] = PRO_POW,
        [NatureType.PRO_CON] = PRO_CON,
        [NatureType.PRO_EXP] = PRO_EXP,
        [NatureType.PRO_AGI] = PRO_AGI,
    };
}
