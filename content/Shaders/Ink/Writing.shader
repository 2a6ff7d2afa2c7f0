@shader Ink/Writing
@queue 2960
@property _MainTex_ST 1 1 0 0
@property _Color 0.125 0.115 0.115 1
@property _Show 1
@property _Glow 0
@include Ink/Air
@pass Main cull=none blend=premultiplied depth=test channels=rgb
@fragment
// Signs that a brush writes from above. Fresh ink shines, then it dries.
uniform sampler2D _MainTex; uniform vec4 _Color; uniform float _Show, _Glow;
uniform float _Sight;   // what stands so near before a fight is gone, and its signs with it
in vec2 texUv; in vec3 worldPosition;
void main()
{
    if (heightAt(worldPosition) > 0.6 && hides(worldPosition, _Sight)) discard;
    float there = smoothstep(-0.08, 0.08, _Show * 1.2 - 0.1 - (1.0 - texUv.y) + (grainAt(texUv * 0.6).r - 0.5) * 0.12);
    float a = texture(_MainTex, texUv).a * there * _Color.a * (0.8 + 0.35 * grainAt(texUv * vec2(1.4, 0.5)).b), around = 0.0;
    for (int i = 0; i < 8; i++) around += texture(_MainTex, texUv + vec2(cos(float(i) * 0.785), 0.5 * sin(float(i) * 0.785)) * 0.07).a * 0.125;
    vec3 c = mix(_Color.rgb, vec3(0.85, 0.42, 0.08), _Glow * 0.75);
    float shine = around * there * _Glow * 0.85 * (1.0 - a);
    c = mix(c, _MistColor.rgb, mistAt(worldPosition) * (1.0 - _Glow));
    result = vec4(c * a + vec3(1.0, 0.80, 0.38) * shine, min(1.0, a + shine));
}
