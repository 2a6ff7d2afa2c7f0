namespace Platform.Film;

/// <summary>PlayEnd lasts until the player is stopped or started again.</summary>
public enum FilmStatus { Stopped, Playing, Paused, PlayEnd, Error }

/// <summary>What a new film does with those that wait: take their place, come after them, or come after them and repeat.</summary>
public enum FilmQueue { New, Append, AppendRepeatedly }
