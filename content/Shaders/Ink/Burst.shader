@shader Ink/Burst
@queue 3020
@property _Drawn 1
@include Ink/Air
@include Ink/Effect
@pass Main cull=none blend=premultiplied depth=test channels=rgb
@vertex
@include Ink/Square
@fragment
// Pointed strokes fly out of a white core; some of them are ink.
uniform float _Drawn;
in vec2 at; in vec4 tint;
const float count = 13.0;
void main()
{
    float angle = atan(at.y, at.x) / 6.28318 + 0.5, d = length(at) / max(_Drawn, 0.05), a = 0.0;
    vec3 c = tint.rgb;
    for (int k = 0; k < 2; k++)
    {
        float s = angle * count + _Seed * 7.0 + float(k) * 0.5, h = fract(sin((mod(floor(s), count) + float(k) * 17.0 + _Seed) * 127.1) * 43758.5);
        float reach = 0.38 + 0.62 * h * h, width = (0.20 + 0.16 * h) * max(0.0, 1.0 - d / reach);
        float inside = smoothstep(width + 0.03, width - 0.01, abs(fract(s) - 0.5) * d * 2.2);
        if (inside > a) { a = inside; c = h > 0.62 && _Ink > 0.0 ? ink : tint.rgb; }
    }
    float s = streak(vec2(d * 0.3 + _Seed, angle * 6.0)), core = smoothstep(0.30, 0.17, d + (s - 0.5) * 0.12), rim = smoothstep(0.40, 0.30, d + (s - 0.5) * 0.16);
    a *= smoothstep(0.05, 0.35, s + 0.35 - d * 0.45);
    c = mix(mix(c, tint.rgb, rim), vec3(1.0, 0.985, 0.93), core);
    result = laid(c, max(a, rim) * tint.a);
}
