/// <summary>The layers of each battle mark on the actor.</summary>
[Unbuilt]
sealed class ActorBattleMarks(Actor actor) : ActorSide(actor)
{
    /// <summary>Layers by mark id. A mark that fell to 0 stays.</summary>
    public readonly Dictionary<int, int> battleMarkDict = [];

    public void UpdateBattleMark(int markId, int count) { }
    public void NotificationUIAddMark(int markId, int count) { }
    public void NotificationUIRemoveMark(int markId, int count) { }
    public string GetAllBuffAndMark() => "";
}
