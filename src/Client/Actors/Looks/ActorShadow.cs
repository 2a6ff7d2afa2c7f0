/// <summary>Where a shadow works; only in towns it doesn't follow the model's bones.</summary>
public enum WorkMode
{
    Barrack = 1,
    Town = 2,
    Dungeon = 3,
}

/// <summary>The shadow on the ground below an actor, as large as the model and the smaller the higher it rises.</summary>
public class ActorShadow : Script
{
    /// <summary>None keeps the material's own.</summary>
    public Texture? tex;

    /// <summary>The shadow material's place in the drawing order.</summary>
    public int depth;
    public float mulScale = 1;

    [Unbuilt] public void SetWorkInfo(BaseActor actor, WorkMode workMode) { }

    [Unbuilt] public void EnableShadow() { }

    [Unbuilt] public void DisableShadow() { }
}
