/*
 * Turns one row of monster hero data into public, writable fields while the object is built;
 * level, battle power and awaken level start at 1 instead of coming from the row.
 */
using System.Collections.Generic;
using CommonUtility;
using DataProperty;

namespace ServerModels;

/// <summary>A hero that fights on the monsters' side.</summary>
public class MonsterHeroModel(Data data)
{
    public int Id = data.ID;
    public int HeroId = data.GetInt("HeroId");
    public int SkillLevel = data.GetInt("SkillLevel");
    public int Level = 1;
    public int BattlePower = 1;
    public int AwakenLevel = 1;
    public int StepsLevel;
    /// <summary>
    /// Only attributes whose column is present get an entry, widened to long.
    /// </summary>
    public Dictionary<NatureType, long> NatureList = NatureColumns.Read(data, (row, column) => (long)row.GetInt(column));
    public int PosCollision = data.GetInt("PosCollision");
    public int SoulRingCount = data.GetInt("SoulRingCount");
}
