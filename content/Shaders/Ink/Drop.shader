@shader Ink/Drop
@queue 3010
@include Ink/Air
@include Ink/Effect
@pass Main cull=none blend=premultiplied depth=test channels=rgb
@vertex
@include Ink/Square
@fragment
in vec2 at; in vec4 tint;
void main()
{
    float d = length(at * vec2(1.0, 1.15)) + (texture(_Grain, at * 0.12 + _Seed + tint.a * 0.3).r - 0.5) * 0.5;
    result = laid(tint.rgb, smoothstep(0.72, 0.52, d) * tint.a);
}
