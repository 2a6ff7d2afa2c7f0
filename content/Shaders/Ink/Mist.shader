@shader Ink/Mist
@queue 2990
@property _Color 1 1 1 1
@property _EffectOpacity 1
@property _Show 1
@property _Seed 0
@property _Ink 1
@property _Upright 0
@property _Drift 0.004
@include Ink/Air
@include Ink/Effect
@pass Main cull=none blend=premultiplied depth=test channels=rgb
@vertex
uniform float _Upright;
out vec2 at; out vec4 tint;

// A square on the ground, or one that faces the camera. Particles come as finished squares.
void main()
{
    vec3 p = toWorld(position);
    if (_Upright > 0.5)
    {
        vec3 middle = toWorld(vec3(0.0)), away = normalize(middle - _CameraPosition), right = normalize(cross(vec3(0.0, 1.0, 0.0), away));
        p = middle + right * position.x * length(turnToWorld(vec3(1.0, 0.0, 0.0))) + cross(away, right) * position.z * length(turnToWorld(vec3(0.0, 0.0, 1.0)));
    }
    at = uv * 2.0 - 1.0;
    tint = color * _Color;
    gl_Position = _ViewProjection * vec4(p, 1.0);
}
@fragment
uniform float _Drift;
in vec2 at; in vec4 tint;
void main()
{
    float drift = _Time * _Drift, n = grainAt( at * vec2(0.22, 0.10) + vec2(_Seed + drift, _Seed * 0.7)).r, fine = grainAt( at * vec2(0.6, 0.25) + vec2(_Seed - drift, _Seed)).r;
    float a = smoothstep(0.38, 0.72, n * 0.75 + fine * 0.3) * smoothstep(1.0, 0.35, abs(at.y)) * smoothstep(1.0, 0.6, abs(at.x));
    result = laid(tint.rgb, a * tint.a);
}
