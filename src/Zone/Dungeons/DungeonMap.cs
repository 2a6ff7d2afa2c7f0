namespace ZoneServerLib;

/// <summary>A map with a battle: its clock, its start, its own triggers and its end.</summary>
/// <remarks>Fields need initialisers: the base constructor calls members of this class before its own has run.</remarks>
public partial class DungeonMap : FieldMap, IDisposable
{
    public DungeonState State { get; protected set; } = DungeonState.Open;
    public DungeonResult DungeonResult { get; protected set; }

    /// <summary>Without a row the dungeon cannot be used; its creator refuses it.</summary>
    public DungeonModel DungeonModel { get; protected set; } = null!;

    /// <summary>The time of the simulation, which runs ahead of the display at speed-up.</summary>
    public DateTime CurrTime { get; protected set; }
    public DateTime OpenTime { get; protected set; }

    /// <summary>The planned start, from the start on the real one.</summary>
    public DateTime StartTime { get; protected set; }

    /// <summary>Seconds left; keeps falling below 0.</summary>
    public float StopTime { get; protected set; }
    public DateTime CloseTime { get; protected set; }
    public DateTime AlarmTime { get; protected set; }

    /// <summary>Frames completed, each of one or more steps.</summary>
    public int FpsNum { get; protected set; }
    public bool IsGuideDungeon { get; set; }

    public DungeonMap(int dungeonId, int channel) : base(dungeonId, channel) => throw new NotImplementedException();

    /// <summary>One frame.</summary>
    public override void Update(float dt) => throw new NotImplementedException();

    public virtual void UpdateState(float dt) => throw new NotImplementedException();

    public void SetStartTime(DateTime time) => throw new NotImplementedException();

    public bool CheckNeedAlarm() => throw new NotImplementedException();

    public int GetFinishTime() => throw new NotImplementedException();

    public virtual void Dispose() => throw new NotImplementedException();

    public void ReleaseResource() => ReleaseMonsterResource();
}
