/// <summary>A soul that stands behind the party, and may be drawn smaller than it is.</summary>
sealed class DrawnSoul : Script
{
    BattleSoulActor soul = null!;
    float height;
    int stoodIn = -1;

    /// <summary>Units beside his hero, as the camera sees it, that leave room for other souls.</summary>
    public float Aside { get; set; }
    /// <summary>The same where he stands, clear of what the place has there.</summary>
    public float Beside { get; set; }
    /// <summary>Units behind the last hero.</summary>
    public float Back { get; set; }
    /// <summary>A share of his own size.</summary>
    public float Size { get; private set; } = 1;
    /// <summary>In the last frame he wasn't there.</summary>
    public bool IsNew => stoodIn < Time.FrameCount - 1;

    /// <returns>Units from his feet to his head, at his own size and as he stretched furthest, so that he doesn't breathe with his movements.</returns>
    public float Height() => height = Math.Max(IsNew ? 0 : height, (soul.GetDummyByName("Dummy_Head").Position.Y - Transform.Position.Y) / Size);

    public void Stand(Vector3 place) => Transform.Position = place with { Y = Transform.Position.Y };

    public void Resize(float size)
    {
        (Size, stoodIn) = (size, Time.FrameCount);
        soul.GetDummyByName("Root").LocalScale = new(size);
    }

    protected override void OnCreate() => soul = Object.Get<BattleSoulActor>()!;
}
