namespace Battle;

/// <summary>Goes off each time a monster of one kind has appeared.</summary>
[Unbuilt]
public class MonsterBorningPlotTrigger(Data row) : BasePlotTrigger(row);
