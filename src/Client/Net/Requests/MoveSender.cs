namespace NetWork;

/// <summary>Tells the server where the player's character is heading: a few times a second, path corners at once.</summary>
[Unbuilt]
sealed class MoveSender
{
    /// <summary>Least seconds between two reports.</summary>
    public float Interval { get; set; } = 0.2f;

    public void Move(Vector3 hitPoint) { }

    /// <summary>Goes out with the next frame, however near and soon it is.</summary>
    public void UpdateBattleMoveLastPoint(float x, float y) { }

    /// <param name="deltaTime">Seconds.</param>
    public void Process(float deltaTime) { }

    /// <summary>Counts the current point as sent.</summary>
    public void StopSendMoveMsg() { }

    public void ReqStopMove() { }

    public void ResetPoint() { }
}
