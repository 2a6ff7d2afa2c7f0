/// <summary>Which of the other players and of their heroes show, where there are too many.</summary>
[Unbuilt]
sealed class ShownPlayers(CharacterManager manager)
{
    public readonly CharacterManager manager = manager;
    /// <summary>The local player first, then the others in the order in which they got their place.</summary>
    public readonly List<int> mActorShowList = [];

    public void CheckLimitToShowPC(int id, bool afterRemoval) { }
    public void RemoveShowPC(int id) { }
    public void UpdateShowPCLimit() { }
    public void CheckShownOtherPartner() { }
}
