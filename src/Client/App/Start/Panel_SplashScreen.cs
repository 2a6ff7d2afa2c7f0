/// <summary>The logo before a film, with the first music.</summary>
public class Panel_SplashScreen : Script
{
    Action? onSplashFinish;

    public void ShowSplashScreen(Action? onSplashFinish) => this.onSplashFinish = onSplashFinish;

    [Unbuilt] public void StartFadeOut() { }

    public void OnSplashFinish() => onSplashFinish?.Invoke();

    [Unbuilt] protected override void OnStart() => OnSplashFinish();
}
