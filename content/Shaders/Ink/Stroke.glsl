@property _Drawn 1
@property _Dry 0
@property _Hot 1
uniform float _Drawn, _Dry, _Hot;
// x from the fresh tip to the tail that runs dry, y across from -1 to 1.
vec4 stroke(vec2 u, vec4 color)
{
    u.x -= 1.0 - _Drawn;
    // Pointed wherever the brush is just now.
    float across = abs(u.y) / max(sqrt(clamp(u.x * 7.0, 0.0, 1.0)), 0.001), fine = streak(vec2(u.x * 0.5 + _Seed * 2.0, u.y * 0.62 + _Seed)), s = streak(vec2(u.x * 0.22 + _Seed, u.y * 0.26 + _Seed * 3.1));
    float both = s * 0.65 + fine * 0.35, dry = smoothstep(0.12, 1.0, u.x) * 0.78 + smoothstep(0.6, 1.0, across) * 0.38 + _Dry * 1.2;
    float a = smoothstep(dry - 0.16, dry + 0.06, both + 0.08) * smoothstep(1.0, 0.95, across) * smoothstep(0.0, 0.02, u.x);
    float edge = smoothstep(0.56, 0.82, u.y * 0.9 + 0.12 + (both - 0.5) * 0.7);
    vec3 c = mix(color.rgb * mix(0.72, 1.10, smoothstep(0.35, 0.65, fine)), ink, edge * _Ink);
    c = mix(c, vec3(1.0, 0.985, 0.93), smoothstep(0.50, 0.66, s) * smoothstep(0.55, 0.10, abs(u.y + 0.18)) * smoothstep(0.75, 0.1, u.x) * _Hot);
    return laid(c, a * color.a);
}
