@shader Ink/Range
@queue 2960
@property _Filled 0
@property _Edges 0
@include Ink/Air
@include Ink/Effect
@pass Main cull=none blend=premultiplied depth=test channels=rgb
@vertex
@include Ink/Square
@fragment
// A warning on the ground: thin wash, a dry brushed border, and from the middle (or from the near end) what is still to come.
uniform float _Filled, _Edges;
in vec2 at; in vec4 tint; in float aspect;
void main()
{
    float d = _Edges > 0.5 ? 1.0 - min(1.0 - abs(at.x), (1.0 - abs(at.y)) * aspect) : length(at), s = streak(at * 0.45 + _Seed), n = texture(_Grain, at * 0.5 + _Seed).r;
    float reached = _Edges > 0.5 ? at.y * 0.5 + 0.5 : length(at);
    float border = smoothstep(0.90 - s * 0.06, 0.94, d) * smoothstep(1.0, 0.985, d) * (0.5 + s), wash = (0.20 + 0.14 * n) * smoothstep(0.99, 0.95, d);
    wash += 0.30 * smoothstep(_Filled + 0.01, _Filled - 0.02, reached + (n - 0.5) * 0.05) * step(0.001, _Filled) * smoothstep(0.99, 0.95, d);
    result = laid(tint.rgb, clamp(max(border, wash), 0.0, 1.0) * tint.a);
}
