public enum TitleType
{
    Title_PC = 1,
    Title_NPC = 2,
    Title_WorldEmoji = 3,
    /// <summary>The badge, a <see cref="Title_NickName"/>.</summary>
    Title_PCTitle = 4,
}
