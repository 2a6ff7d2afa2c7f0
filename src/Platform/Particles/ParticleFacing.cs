namespace Platform.Particles;

/// <summary>To the camera, to the camera but drawn out along the flight, or flat on the ground.</summary>
public enum ParticleFacing : byte { Camera, Flight, Ground }
