/*
 * Holds one row of "ZoneMonster", read once at construction and not changed afterwards.
 * MonsterGenLibrary builds these by id and gathers them into one list per map, in table order. The
 * model only carries the settings: GenParam, GenPosParam and RegenParam stay unparsed text.
 */
using CommonUtility;
using DataProperty;
using EnumerateUtility;

namespace ServerModels.Monster;

/// <summary>Where, when and how many monsters of one kind appear on a map.</summary>
public class MonsterGenModel(Data data)
{
    public int Id { get; } = data.ID;
    public int MonsterId { get; } = data.GetInt("MonsterId");
    public int MapId { get; } = data.GetInt("MapId");

    /// <summary>An empty cell is no <see cref="MonsterModelType.Monster"/>: such a generator makes nothing.</summary>
    public MonsterModelType ModelType { get; } = (MonsterModelType)data.GetInt("MonsterType");
    /// <summary>
    /// Like the other casts here, this one checks nothing: a number that the enum does not name is
    /// kept as it is.
    /// </summary>
    public MonsterGenType GenType { get; } = (MonsterGenType)data.GetInt("GenType");
    public string GenParam { get; } = data.GetString("GenParam");
    public int GenCount { get; } = data.GetInt("GenCount");
    public int GenRange { get; } = data.GetInt("GenRange");
    public int GenAngle { get; } = data.GetInt("GenAngle");
    public float GenPosX { get; } = data.GetFloat("GenPosX");
    public float GenPosY { get; } = data.GetFloat("GenPosY");
    public MonsterGenPosType GenPosType { get; } = (MonsterGenPosType)data.GetInt("GenPosType");
    public string GenPosParam { get; } = data.GetString("GenPosParam");

    /// <summary>Seconds.</summary>
    public float GenDelay { get; } = data.GetFloat("GenDelay");
    public MonsterRegenType RegenType { get; } = (MonsterRegenType)data.GetInt("RegenType");
    public string RegenParam { get; } = data.GetString("RegenParam");
    public int BattleStage { get; } = data.GetInt("BattleStage");
    /// <summary>
    /// Joins two columns into one vector, made once, so each reader of the property gets the same
    /// stored value.
    /// </summary>
    public Vec2 WalkStraightVec { get; } = new(data.GetFloat("WalkStraightPosX"), data.GetFloat("WalkStraightPosY"));
}
