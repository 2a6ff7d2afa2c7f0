@shader Ink/Veil
@queue 3900
@property _Color 0.955 0.930 0.868 0.85
@property _MainTex_ST 1 1 0 0
@include Ink/Air
@pass Main cull=none blend=premultiplied depth=off channels=rgb
@fragment
// Mist right before the eye: it gathers at the upper and the lower border and drifts.
uniform vec4 _Color;
in vec2 texUv;
void main()
{
    float n = grainAt(texUv * vec2(0.5, 0.35) + vec2(_Time * 0.006, 0.0)).r;
    float a = smoothstep(0.60, 1.25, abs(texUv.y * 2.0 - 1.0) + (n - 0.5) * 0.8) * _Color.a;
    result = vec4(_Color.rgb * a, a);
}
