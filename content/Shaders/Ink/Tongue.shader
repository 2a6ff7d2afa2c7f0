@shader Ink/Tongue
@queue 3010
@property _Belly 0.6
@property _Sway 0.22
@include Ink/Air
@include Ink/Effect
@pass Main cull=none blend=premultiplied depth=test channels=rgb
@vertex
@include Ink/Square
@fragment
// One short pull of the brush along the flight: pointed at both ends, ink at its edge, colour inside. Belly below 1: thick where it began.
uniform float _Belly, _Sway;
in vec2 at; in vec4 tint;
void main()
{
    float t = at.y * 0.5 + 0.5, x = at.x + _Sway * t * sin(t * 3.6 + _Seed * 9.0 + _Time * 5.0), width = (0.92 - _Sway) * pow(sin(3.1416 * pow(t, _Belly)), 0.9);
    float across = x / max(width, 0.02), s = streak(vec2(t * 0.16 + _Seed, x * 0.2 + _Seed * 3.1)), dry = smoothstep(0.45, 1.0, t) * 0.62;
    float a = smoothstep(1.0, 0.8, abs(across)) * smoothstep(dry - 0.16, dry + 0.06, s + 0.12);
    vec3 c = mix(tint.rgb * mix(0.85, 1.12, s), ink, smoothstep(0.5, 0.85, across * 0.9 + 0.08 + (s - 0.5) * 0.5) * _Ink);
    result = laid(c, a * tint.a);
}
