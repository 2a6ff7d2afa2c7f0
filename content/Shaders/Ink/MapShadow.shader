@shader Ink/MapShadow
@property _Color 0.50 0.505 0.56 1
@pass Main blend=multiply depth=test channels=rgb
@fragment
// Darkens the ground of a map wherever the shadow camera saw anything before its clear background.
uniform sampler2D _ShadowTex; uniform vec4 _ShadowTex_Size, _Color; uniform mat4 ShadowMatrix;
in vec3 worldPosition; in vec3 worldNormal;

float seen(vec2 at)
{
    vec3 c = texture(_ShadowTex, at).rgb;
    return step(0.02, max(c.r, max(c.g, c.b)));
}

void main()
{
    vec4 p = ShadowMatrix * vec4(worldPosition, 1.0);
    vec3 q = p.xyz / p.w;
    if (p.w <= 0.0 || any(greaterThan(abs(q), vec3(1.0))) || dot(worldNormal, _LightDirection) <= 0.0) discard;
    vec2 at = q.xy * 0.5 + 0.5, k = _ShadowTex_Size.zw * 2.0;
    float shade = (seen(at) * 2.0 + seen(at + vec2(k.x, 0.0)) + seen(at - vec2(k.x, 0.0)) + seen(at + vec2(0.0, k.y)) + seen(at - vec2(0.0, k.y))) / 6.0;
    result = vec4(mix(vec3(1.0), _Color.rgb, shade * 0.8), 1.0);
}
