namespace Battle;

/// <summary>Goes off so many seconds of unpaused battle after the dungeon was made.</summary>
[Unbuilt]
public class TimePlotTrigger(Data row) : BasePlotTrigger(row);
