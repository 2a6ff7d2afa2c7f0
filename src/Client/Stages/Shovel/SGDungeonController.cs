/// <summary>The panel of the shovel game: builds the strip, lets it scroll past and keeps the score.</summary>
public class SGDungeonController : Script
{
    public enum GameState
    {
        NONE = 0,
        START = 1,
        OVER = 2,
    }

    /// <summary>The runner.</summary>
    public SceneObject? PlayerObj;
    /// <summary>Where the strip begins.</summary>
    public float BegionX;

    [NotStored] public GameState curGameState { get; private set; }

    [Unbuilt] public void InitDungeon() => curGameState = GameState.NONE;
    [Unbuilt] public void OnTouchItem(TriggerType type) { }
    [Unbuilt] public void OnGameOver() { }
    [Unbuilt] public void SendRewardMessage() { }
}
