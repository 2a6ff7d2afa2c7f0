/// <summary>Shakes an element of the interface around its place, ever less.</summary>
public class UIShake : Script
{
    /// <summary>Seconds over which the shake would fade.</summary>
    public float duration = 1;
    public Vector3 maxOffset = new(0.05f, 0, 0);

    float trauma;
    Vector3 originalPos;
    Vector3 shakePos;
    bool isInShake, isMoved;
    SeenScreen screen;

    /// <param name="time">Seconds, of which the shake takes two thirds; without any there is none.</param>
    public void PlayShake(float time, Vector3 strength)
    {
        if (!(time > 0)) return;
        (isInShake, duration, maxOffset, trauma) = (true, time, strength, time);
    }

    /// <summary>The element keeps its last offset.</summary>
    public void StopShake() => (isInShake, duration, maxOffset) = (false, 1, new Vector3(0.05f, 0, 0));

    protected override void OnStart()
    {
        (originalPos, shakePos) = (Transform.LocalPosition, default);
        screen.IsNew();
    }

    protected override void OnUpdate()
    {
        // The layout follows a new window at the end of the frame.
        if (screen.IsNew())
        {
            isMoved = true;
            return;
        }
        if (isMoved) (originalPos, isMoved) = (Transform.LocalPosition - shakePos, false);
        if (!isInShake) return;
        if (trauma < 0) (trauma, isInShake) = (0, false);
        else trauma -= 1.5f * Time.Delta;
        var k = trauma / duration * (trauma / duration);
        shakePos.X = k * maxOffset.X * Chance.Between(-1f, 1f);
        shakePos.Y = k * maxOffset.Y * Chance.Between(-1f, 1f);
        Transform.LocalPosition = originalPos + shakePos;
    }
}
