/// <summary>Where the things of a strip stand, counted from its left end.</summary>
static class StripSlots
{
    public static List<float> Between(float start, float end, float interval)
    {
        List<float> slots = [start];
        var count = interval > 0 ? (int)((end - start) / interval) : 0;
        for (var i = 1; i <= count; i++)
            if (start + i * interval < end) slots.Add(start + i * interval);
        return slots;
    }

    /// <summary>Gives each reward a slot and takes it from the list: the first half of them lies in the first half of the strip.</summary>
    /// <remarks>Without a free slot a reward is left out.</remarks>
    public static List<(float X, int Id)> TakeFor(List<int> rewards, List<float> slots)
    {
        var half = slots.Count / 2;
        List<float> early = slots[..half], late = slots[half..];
        List<(float, int)> taken = [];
        for (var k = 0; k < rewards.Count; k++)
        {
            var pool = k < rewards.Count / 2 ? early : late;
            if (pool.Count == 0) continue;
            var at = Chance.Below(pool.Count);
            taken.Add((pool[at], rewards[k]));
            slots.Remove(pool[at]);
            pool.RemoveAt(at);
        }
        return taken;
    }
}
