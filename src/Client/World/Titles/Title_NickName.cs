/// <summary>The badge that a character has earned.</summary>
[Unbuilt]
public class Title_NickName : Script
{
    public void Init(Actor actor) { }
    /// <summary>0 hides it.</summary>
    public void ChangeTitle(int id) { }
    public void ShowTitle(int id) { }
}
