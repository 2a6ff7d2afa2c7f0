/// <summary>Finds out once where the player is.</summary>
public class LocaltionHelper : Singleton<LocaltionHelper>
{
    public enum LocaltionState { SUCCESS = 0, SERVICE_NOT_OPEN = 1, TIME_OUT = 2, FAILED = 3 }

    /// <param name="callback">Gets the <see cref="LocaltionState"/>, longitude and latitude.</param>
    [Unbuilt] public void GetLocation(Action<int, float, float>? callback) => callback?.Invoke((int)LocaltionState.SERVICE_NOT_OPEN, 0, 0);
    [Unbuilt] public void updateGps() { }
    public void StopGPS() => LocationService.Current.Stop();
}
