namespace Platform.Particles;

using System.Numerics;
using Platform.Graphics;

struct Particle
{
    public Vector3 Position, Velocity;
    public float Age, Life, Size, Turn, Spin;
    public Color Color;
}
