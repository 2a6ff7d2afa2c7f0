using System.Collections.Generic;
using CommonUtility;
using DataProperty;
using Logger;

namespace ServerModels;

/// <summary>Who may enter a dungeon, when it opens and closes, where everybody starts.</summary>
public class DungeonModel
{
    /// <summary>Start positions of players 1 to 4, a quarter turn apart around the centre.</summary>
    public SortedDictionary<int, Vec2> PlayerPos = [];
    public List<Vec2> BeginPosList = [];

    public int Id { get; set; }
    public int MinLevel { get; set; }

    /// <summary>The kind of map, as a number of <see cref="MapType"/>.</summary>
    public int Type { get; set; }
    public int SonType { get; set; }
    public DungeonDifficulty Difficulty { get; set; }
    public int MaxLevel { get; set; }
    public bool CampLimit { get; set; }
    public bool TeamLimit { get; set; }
    public int TeamMemberLimitMin { get; set; }
    public int TeamMemberLimitMax { get; set; }

    /// <summary>Seconds from the opening to the start.</summary>
    public int ReadyTime { get; set; }

    /// <summary>Seconds from the start to the close.</summary>
    public int CloseTime { get; set; }

    /// <summary>Seconds after which a battle on the player's own machine stops.</summary>
    public int StopTime { get; set; }
    public int AlarmTime { get; set; }
    public int Power { get; set; }
    public int HeroExp { get; set; }

    /// <summary>Centre of the start formation.</summary>
    public Vec2 CenterPoint { get; set; }
    public Vec2 FirstPoint { get; set; }
    public Vec2? HeroPoint1 { get; set; }
    public Vec2? HeroPoint2 { get; set; }
    public Vec2? HeroPoint3 { get; set; }

    /// <summary>Where actors look when they enter.</summary>
    public Vec2 DefaultForwardPos { get; set; }

    /// <summary>Id of the combined skills that the dungeon offers.</summary>
    public int MixSkillPolicy { get; set; }
    public List<int> Triggers { get; set; }
    public Data Data { get; set; }

    public DungeonModel(Data data)
    {
        Data = data;
        Id = data.ID;
        MinLevel = data.GetInt("MinLevel");
        Type = data.GetInt("Type");
        SonType = data.GetInt("SonType");
        Difficulty = (DungeonDifficulty)data.GetInt("Difficulty");
        MaxLevel = data.GetInt("MaxLevel");
        CampLimit = data.GetBoolean("CampLimit");
        TeamLimit = data.GetBoolean("TeamLimit");
        TeamMemberLimitMin = data.GetInt("TeamMemberLimitMin");
        TeamMemberLimitMax = data.GetInt("TeamMemberLimitMax");
        ReadyTime = data.GetInt("ReadyTime");
        CloseTime = data.GetInt("CloseTime");
        StopTime = data.GetInt("ClientCloseTime");
        AlarmTime = data.GetInt("AlarmTime");
        Power = data.GetInt("Power");
        HeroExp = data.GetInt("HeroExp");
        if (StopTime <= 0 && Type == (int)MapType.NoCheckSingleDungeon)
            PlatformLog.Error("=== 前端副本需要配置Dungeon表中的ClientCloseTime字段 ===");
        Triggers = StringSplit.GetInts(data.GetString("Triggers"));
        foreach (var piece in StringSplit.GetArray("|", data.GetString("BeginPos")))
            BeginPosList.Add(new Vec2(piece));
        CenterPoint = new Vec2(data.GetString("CenterPoint"));
        FirstPoint = new Vec2(data.GetString("FirstPoint"));
        PlacePlayers();
        DefaultForwardPos = new Vec2(data.GetString("DefaultForwardPos"));
        MixSkillPolicy = data.GetInt("MixSkillPolicy");
    }

    /// <summary>The position of a hero with that formation offset, turned so that every formation faces the centre.</summary>
    public Vec2 GetPosition4Count(int nowCount, Vec2 vec) => nowCount switch
    {
        1 => PlayerPos[1] + vec,
        2 => PlayerPos[2] + vec.GetClockwiseOrthogonalVec2s(),
        3 => PlayerPos[3] + vec.GetCounterclockwiseOrthogonalVec2s(),
        _ => PlayerPos[4] - vec,
    };

    public bool CheckLevelLimit(int level) => level >= MinLevel;

    public bool CheckMemberCountLimit(int count) => TeamMemberLimitMin <= count && count <= TeamMemberLimitMax;

    void PlacePlayers()
    {
        PlayerPos[1] = FirstPoint;
        PlayerPos[3] = CenterPoint + (FirstPoint - CenterPoint).GetCounterclockwiseOrthogonalVec2s();
        PlayerPos[2] = CenterPoint * 2 - PlayerPos[3];
        PlayerPos[4] = CenterPoint * 2 - PlayerPos[1];
    }
}
