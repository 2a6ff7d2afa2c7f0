@shader Ink/Shell
@queue 3015
@property _Spin 0.15
@include Ink/Air
@include Ink/Effect
@pass Main cull=none blend=premultiplied depth=test channels=rgb
@vertex
@include Ink/Square
@fragment
// A bubble of strokes: clear in the middle, inked at the rim.
uniform float _Spin;
in vec2 at; in vec4 tint;
void main()
{
    float d = length(at), s = streak(vec2(atan(at.y, at.x) * 0.318 + _Time * _Spin, d * 0.35 + _Seed)), n = texture(_Grain, at * 0.4 + vec2(0.0, _Time * _Spin * 0.5) + _Seed).r;
    float rim = smoothstep(0.70, 0.93, d + (s - 0.5) * 0.10) * smoothstep(0.985, 0.95, d), inside = smoothstep(0.15, 0.95, d) * 0.35 * smoothstep(0.4, 0.7, n) * smoothstep(0.98, 0.94, d);
    vec3 c = mix(tint.rgb, vec3(1.0, 0.995, 0.95), smoothstep(0.86, 0.90, d) * smoothstep(0.94, 0.90, d) * 0.8);
    result = laid(c, max(rim * (0.55 + 0.6 * s), inside) * tint.a);
}
