/*
 * Holds the state of one particle, which ParticleSystem advances and ParticleMesh draws.
 */
using System.Numerics;
using Platform.Maths;

namespace Platform.Particles;

struct Particle
{
    public Vector3 Position, Velocity;
    public float Age, Life, Size, Turn, Spin;
    public Color Color;
}
