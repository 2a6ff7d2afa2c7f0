namespace Battle;

/// <summary>Goes off when a fighter's hit points fall to a share, and may end the battle after its dialog.</summary>
/// <remarks>Parameters: card of the fighter (1 for the player), percentage and, if any, the result, separated by commas.</remarks>
[Unbuilt]
public class HpLessPlotTrigger(Data row) : BasePlotTrigger(row);
