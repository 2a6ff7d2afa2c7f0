using System.Collections.Generic;
using System.Linq;
using CommonUtility;
using DataProperty;
using EnumerateUtility;
using Logger;
using Ring = CShapeCustomExtend.Tuple<int, int, int>;

namespace ServerModels;

/// <summary>One hero as it enters a battle. Its attributes are final: no growth is added later.</summary>
public class HeroInfo
{
    readonly Dictionary<long, Ring> soulringInfo = [];
    readonly List<int> soulBoneIds = [];
    readonly Natures nature = new();
    Data? data;

    /// <summary>Row of "HeroCard".</summary>
    public int Id { get; set; }
    public int Level { get; set; }

    /// <summary>Ten of these make one level of the hero's skills.</summary>
    public int SoulSkillLevel { get; set; }
    public int Exp { get; set; }

    /// <summary>Place among the equipped heroes, from 1; 0 for a hero that is not equipped.</summary>
    public int EquipIndex { get; set; }

    /// <summary>Place in the formation.</summary>
    public int Pos { get; set; }
    public WuhunState State { get; set; }
    public int TitleLevel { get; set; }
    public int AwakenLevel { get; set; }
    public int GroVal { get; set; }
    public int StepsLevel { get; set; }
    public bool IsGod { get; set; }

    /// <summary>Row of "HeroGodDetail"; 0 or less for none.</summary>
    public int GodType { get; set; }

    /// <summary>The attributes themselves, not a copy.</summary>
    public Natures Nature => nature;
    public Natures NatureClone => nature.Clone();

    public void BindData()
    {
        if (Id > 0) data = DataListManager.Inst.GetData("HeroCard", Id);
    }

    public Data? GetData() => data;

    public bool IsPlayer() => false;

    public void SetNatureBaseValue(int type, int value) => nature.SetNatureBaseValue((NatureType)type, value);

    public void AddNatureBaseValue(int type, long value) => nature.AddNatureBaseValue((NatureType)type, value);

    public long GetNatureValue(int type) => nature.GetNatureValue((NatureType)type);

    public void AddSoulRingInfo(long id, int level, int position, int year)
    {
        if (!soulringInfo.TryAdd(id, new Ring(level, position, year)))
            PlatformLog.Write($"魂环错误 id重复 伙伴id：{Id} 魂环id:{id}");
    }

    /// <summary>Whether another ring has that place: a battle refuses a second one there.</summary>
    public bool IsRingPlaceTaken(long id, int position) =>
        !soulringInfo.ContainsKey(id) && soulringInfo.Values.Any(worn => worn.Item2 == position);

    /// <summary>Level, position and year of the worn rings, by ring.</summary>
    public Dictionary<long, Ring> GetSoulRingInfo() => soulringInfo;

    public void ClearSoulRingInfo() => soulringInfo.Clear();

    public void AddSoulBoneInfo(int id) => soulBoneIds.Add(id);

    public List<int> GetSoulBoneInfo() => soulBoneIds;

    public void ClearSoulBoneInfo() => soulBoneIds.Clear();
}
