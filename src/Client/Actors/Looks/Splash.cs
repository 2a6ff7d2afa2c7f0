/// <summary>What a hit throws up: drawn small when another hit of the moment is louder.</summary>
public sealed class Splash : Script
{
    const float Quiet = 0.45f;

    public void SetLoud(bool isLoud) => Transform.Child(0).LocalScale = new(isLoud ? 1 : Quiet);

    // The next one begins at its own size.
    protected override void OnDisable() => SetLoud(true);
}
