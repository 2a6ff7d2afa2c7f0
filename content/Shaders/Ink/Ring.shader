@shader Ink/Ring
@queue 3000
@property _Hot 0.85
@property _Halo 0.55
@property _Radius 0.7
@property _Width 0.1
@property _Height 0.03
@property _Spin 0.1
@include Ink/Air
@include Ink/Effect
@pass Main cull=none blend=premultiplied depth=test channels=rgb
@vertex
uniform float _Radius, _Width, _Height;
out vec2 along;
void main()
{
    float angle = position.x * 6.28318, r = _Radius + position.y * _Width;
    along = position.xy;
    gl_Position = _ViewProjection * vec4(toWorld(vec3(cos(angle) * r, _Height, sin(angle) * r)), 1.0);
}
@fragment
// A white-hot thread in a stroke of colour, a breath of it around; the brush presses unevenly round the circle.
uniform float _Hot, _Halo, _Spin;
in vec2 along;
void main()
{
    float x = along.x + _Seed + _Time * _Spin, across = abs(along.y), s = streak(vec2(floor(_Spin) + x * 2.0, along.y * 0.16 + _Seed * 1.7)), q = fract(x);
    float press = (0.55 + 0.45 * sin(3.1416 * smoothstep(0.0, 1.0, q))) * (smoothstep(0.0, 0.03, q) * 0.35 + 0.65), width = 0.36 * press;
    float body = smoothstep(width + 0.07, width - 0.05, across + (s - 0.5) * 0.26 * (1.4 - press)), halo = pow(1.0 - across, 1.7) * _Halo;
    float rim = (across - width - 0.09) / 0.065, line = exp(-rim * rim) * 0.55 * (0.3 + 0.9 * s);
    vec3 c = mix(_Color.rgb, vec3(1.0, 0.995, 0.97), smoothstep(width * 0.75, 0.0, across + (s - 0.5) * 0.12) * _Hot);
    c = mix(ink, c, smoothstep(0.0, 0.5, body));
    float a = max(body, line * _Ink);
    result = (vec4(c * a, a) + vec4(_Color.rgb * halo, halo * 0.75) * (1.0 - a)) * _Color.a * _EffectOpacity * _Show;
}
