/// <summary>The numbers of the layers that cameras and map switch on and off.</summary>
public static class CameraLayer
{
    public static readonly int DEFAULT = Layers.Number("Default");
    public static readonly int UI_LAYER = Layers.Number("UI");
    public static readonly int ACTOR_LAYER = Layers.Number("Character");
    public static readonly int TOK_LAYER = Layers.Number("Tok");
    public static readonly int ACTOR_EFFECT_LAYER = Layers.Number("CharacterEffect");
    public static readonly int NO_BLOOM = Layers.Number("Map_NoBloom");
    public static readonly int PLAYER_ACTOR = Layers.Number("PlayerActor");
    public static readonly int HIT_BOUNDS = Layers.Number("HitBounds");
    public static readonly int SCENE_EFFECT_LAYER = Layers.Number("SceneEffect");
    public static readonly int FORMATION_GRID_LAYER = Layers.Number("FormationGrid");
}
