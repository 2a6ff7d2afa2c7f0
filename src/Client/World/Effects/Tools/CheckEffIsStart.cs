/// <summary>Watches which parts of an effect show within three seconds.</summary>
[Unbuilt]
public class CheckEffIsStart : Script
{
    /// <summary>What the copy was made from.</summary>
    public SceneObject? obj;

    public bool IsAllStart { get; private set; }
}
