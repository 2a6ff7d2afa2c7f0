namespace Today;

/// <summary>Keeps all who still fight in the picture, and comes nearer when they stand close.</summary>
sealed class FightCamera : Script
{
    const float Near = 10, Far = 14, Opening = 18, Down = 28, LookHeight = 1;
    // The portraits cover the lower edge.
    const float LowEdge = 0.7f;

    public Stage Stage = null!;
    /// <summary>Where the player looks beside the fight, 0 to 1.</summary>
    public Vector2 Way;

    Vector3 middle = new(10, LookHeight, 10);
    float distance;
    int shown;

    protected override void OnLateUpdate()
    {
        if (shown != Stage.Round) (shown, distance) = (Stage.Round, Opening);
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        foreach (var fighter in Stage.Actors)
        {
            if (fighter.Info.IsDead) continue;
            // Who is about to be born waits high above.
            Vector3 at = new(fighter.Position.x, 0, fighter.Position.y);
            (low, high) = (Vector3.Min(low, at), Vector3.Max(high, at));
        }
        if (low.X <= high.X)
        {
            var soft = 1 - MathF.Exp(-1.6f * Time.UnscaledDelta);
            middle = Vector3.Lerp(middle, (low + high) / 2 + new Vector3(0, LookHeight, LowEdge), soft);
            // Depth shows at half its length; the boss needs room above.
            var wanted = MathF.Max(high.X - low.X, (high.Z - low.Z) * 1.2f) * 0.9f + (Stage.Boss != null ? 6 : 4.4f);
            distance = float.Lerp(distance, Math.Clamp(wanted, Near, Far), soft);
        }
        float down = (Down - Way.Y * 14) * MathF.PI / 180, round = Way.X * 0.7f;
        Transform.Position = middle + new Vector3(MathF.Cos(down) * MathF.Sin(round), MathF.Sin(down), MathF.Cos(down) * MathF.Cos(round)) * distance;
        Transform.LookAt(middle);
    }
}
