using System.Numerics;

namespace Platform.Devices;

public enum LocationStatus { Stopped, Starting, Running, Failed }

/// <summary>Where the device is. A desktop has none and says that its user has not enabled it.</summary>
public class LocationService
{
    public static LocationService Current { get; set; } = new();

    public virtual bool IsEnabledByUser => false;
    public virtual LocationStatus Status => LocationStatus.Stopped;
    /// <summary>Longitude and latitude in degrees.</summary>
    public virtual Vector2 LastPosition => default;

    /// <param name="accuracy">Wanted, in metres.</param>
    /// <param name="distance">Metres to move before the position is renewed.</param>
    public virtual void Start(float accuracy, float distance) { }
    public virtual void Stop() { }
}
