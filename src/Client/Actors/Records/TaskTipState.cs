/// <summary>What a character has to say about a task.</summary>
public enum TaskTipState
{
    REMOVE_TASK = -1,
    NO_TASK = 0,
    ACCEPT_TASK = 1,
    DOING_TASK = 2,
    COMPLETE_TASK = 3,
}
