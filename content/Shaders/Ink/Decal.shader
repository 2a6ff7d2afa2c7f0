@shader Ink/Decal
@queue 2940
@property _Color 0.30 0.28 0.28 0.34
@property _MainTex_ST 1 1 0 0
@property objsize 1 1 1 0
@include Ink/Air
@pass Main cull=none blend=premultiplied depth=test channels=rgb
@fragment
// Where feet touch the ground: a wash whose soft border keeps its width however large the shadow is.
uniform sampler2D _MainTex; uniform vec4 _Color, objsize;
in vec2 texUv;
void main()
{
    vec2 at = (texUv * 2.0 - 1.0) * 1.7;
    float border = clamp(0.35 * max(objsize.x, objsize.z), 0.2, 0.9), a = smoothstep(1.0, 1.0 - border, length(at) + (grainAt(at * 0.3).r - 0.5) * 0.3) * _Color.a * texture(_MainTex, texUv).a;
    result = vec4(_Color.rgb * a, a);
}
