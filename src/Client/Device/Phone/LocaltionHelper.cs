using System.Collections;

/// <summary>Finds out once where the player is.</summary>
public class LocaltionHelper : Singleton<LocaltionHelper>
{
    // Metres, and seconds to wait for the first answer.
    const float Accuracy = 600;
    const int Patience = 20;

    public enum LocaltionState { SUCCESS = 0, SERVICE_NOT_OPEN = 1, TIME_OUT = 2, FAILED = 3 }

    bool isSettingGPS;
    Action<int, float, float>? callback;

    static LocationService Service => LocationService.Current;

    /// <param name="callback">Gets the <see cref="LocaltionState"/>, longitude and latitude. Who asks during an attempt gets no answer.</param>
    public void GetLocation(Action<int, float, float>? callback)
    {
        if (isSettingGPS) return;
        this.callback = callback;
        updateGps();
    }

    public void updateGps() => Run(Find());
    public void StopGPS() => Service.Stop();

    IEnumerator Find()
    {
        isSettingGPS = true;
        if (!Service.IsEnabledByUser)
        {
            Report(LocaltionState.SERVICE_NOT_OPEN);
            yield break;
        }
        Service.Start(Accuracy, Accuracy);
        var left = Patience;
        for (; Service.Status == LocationStatus.Starting && left > 0; left--) yield return new Seconds(1);
        Report(left == 0 ? LocaltionState.TIME_OUT : Service.Status == LocationStatus.Failed ? LocaltionState.FAILED : LocaltionState.SUCCESS);
    }

    void Report(LocaltionState state)
    {
        var place = state == LocaltionState.SUCCESS ? Service.LastPosition : default;
        try { callback?.Invoke((int)state, place.X, place.Y); }
        finally
        {
            isSettingGPS = false;
            StopGPS();
        }
    }
}
