namespace NetWork;

static class MoveInstruction
{
    /// <summary>Lets an actor walk on from where it stands, or its record remember the way until there is an actor.</summary>
    /// <param name="speed">0 for one that stands.</param>
    public static void RecServerMoveInstruction(int instanceId, float destX, float destY, float speed)
    {
        if (speed == 0) return;
        var actor = CharacterManager.Inst.GetActorById(instanceId);
        if (actor == null)
        {
            CharacterManager.Inst.GetActorInfo(instanceId)?.UpdateDestPosValue(destX, destY, speed);
            return;
        }
        actor.SetSpeed(speed);
        actor.SetupMovement(actor.Position.x, actor.Position.y, destX, destY);
    }
}
