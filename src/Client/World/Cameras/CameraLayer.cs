/// <summary>The numbers of the layers that cameras and map switch on and off; asked anew each time, since a reset names them again.</summary>
public static class CameraLayer
{
    public static int DEFAULT => Layers.Number("Default");
    public static int UI_LAYER => Layers.Number("UI");
    public static int ACTOR_LAYER => Layers.Number("Character");
    public static int TOK_LAYER => Layers.Number("Tok");
    public static int ACTOR_EFFECT_LAYER => Layers.Number("CharacterEffect");
    public static int NO_BLOOM => Layers.Number("Map_NoBloom");
    public static int PLAYER_ACTOR => Layers.Number("PlayerActor");
    public static int HIT_BOUNDS => Layers.Number("HitBounds");
    public static int SCENE_EFFECT_LAYER => Layers.Number("SceneEffect");
    public static int FORMATION_GRID_LAYER => Layers.Number("FormationGrid");
}
