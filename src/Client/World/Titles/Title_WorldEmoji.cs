/// <summary>A speech bubble; it may outlive the actor by the rest of its show.</summary>
[Unbuilt]
public class Title_WorldEmoji : BaseTitle
{
    public void AddEmoji(int id, bool isVanish) { }
    public void AddStoryPlotEmoji(int id) { }
    public void HideEmoji() { }
    public void Clean() => Objects.Destroy(Object);
}
