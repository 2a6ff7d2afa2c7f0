namespace Platform.Particles;

/// <summary>
/// Where particles begin and which way they go: Point and Cone forward (a cone spreads by its angle), Sphere and Circle
/// outwards (a circle lies flat), Box forward from anywhere inside.
/// </summary>
public enum EmitterShape : byte { Point, Cone, Sphere, Circle, Box }
