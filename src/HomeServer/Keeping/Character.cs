namespace HomeServer;

/// <summary>A player's character as the database keeps it.</summary>
sealed record Character(int Uid, string Name, int Job, int Sex, int Level, int HeroId)
{
    /// <summary>The place where it was last seen.</summary>
    public int Zone { get; init; }
    public Vector2 Position { get; init; }
    public int GuideId { get; init; }
    public int MainLineId { get; init; }

    /// <summary>Seconds since 1970.</summary>
    public int Created { get; init; }

    public MSG_GC_ENTER_CHARACTER_INFO ToChoice() =>
        new() { Uid = Uid, Name = Name, Level = Level, Job = Job, Sex = Sex, HeroId = HeroId, HeroLevel = Level };
}
