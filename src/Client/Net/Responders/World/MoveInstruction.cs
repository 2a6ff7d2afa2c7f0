namespace NetWork;

static class MoveInstruction
{
    /// <summary>Lets an actor walk on from where it stands, or its record remember the way until there is an actor.</summary>
    [Unbuilt] public static void RecServerMoveInstruction(int instanceId, float destX, float destY, float speed) { }
}
