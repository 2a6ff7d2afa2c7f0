@shader Ink/Blot
@queue 2950
@include Ink/Air
@include Ink/Effect
@pass Main cull=none blend=premultiplied depth=test channels=rgb
@vertex
@include Ink/Square
@fragment
// Wet colour with a feathered rim where the pigment gathers.
in vec2 at; in vec4 tint;
void main()
{
    float d = length(at), e = d + (texture(_Grain, at * 0.35 + _Seed).r - 0.5) * 0.55 + (texture(_Grain, at * 1.1 + _Seed * 2.0).r - 0.5) * 0.16;
    float rim = (e - 0.70) / 0.06, a = smoothstep(0.78, 0.30, e) * 0.75 + exp(-rim * rim) * 0.30 * _Ink;
    result = laid(tint.rgb, a * smoothstep(1.0, 0.86, d) * tint.a);
}
