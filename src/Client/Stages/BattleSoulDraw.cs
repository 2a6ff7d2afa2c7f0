/// <summary>Plays the animation of a drawn battle soul and tells by event when it counts as a success.</summary>
[Unbuilt]
public class BattleSoulDraw : Script;
