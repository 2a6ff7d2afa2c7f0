/// <summary>Gathers the tinted flat materials of an effect on a character.</summary>
[Unbuilt]
public class Eff2D : Script;
