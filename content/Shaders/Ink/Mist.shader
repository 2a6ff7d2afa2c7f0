@shader Ink/Mist
@queue 2990
@property _Veil 0.945 0.918 0.855 0.69
@property _Drift 0.004
@include Ink/Air
@include Ink/Effect
@pass Main cull=none blend=premultiplied depth=test channels=rgb
@vertex
@include Ink/Square
@fragment
uniform vec4 _Veil; uniform float _Drift;
in vec2 at; in vec4 tint;
void main()
{
    float drift = _Time * _Drift, n = grainAt(at * vec2(0.22, 0.10) + vec2(_Seed + drift, _Seed * 0.7)).r, fine = grainAt(at * vec2(0.6, 0.25) + vec2(_Seed - drift, _Seed)).r;
    float a = smoothstep(0.38, 0.72, n * 0.75 + fine * 0.3) * smoothstep(1.0, 0.35, abs(at.y)) * smoothstep(1.0, 0.6, abs(at.x)) * step(0.001, _MistReach.y);
    result = laid(tint.rgb * _Veil.rgb, a * tint.a * _Veil.a);
}
