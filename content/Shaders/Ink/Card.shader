@shader Ink/Card
@include Ink/Air
@pass Main cull=none
@vertex
uniform vec4 _CardRight, _CardUp;
out vec2 texUv; out float mist;
// uv2: way from the middle of the card, in units.
void main()
{
    vec3 p = position + _CardRight.xyz * uv2.x + _CardUp.xyz * uv2.y;
    texUv = uv;
    mist = mistAt(vec3(position.x, p.y, position.z));
    gl_Position = _ViewProjection * vec4(p, 1.0);
}
@fragment
uniform sampler2D _MainTex; uniform vec4 _MainTex_Size;
in vec2 texUv; in float mist;
void main()
{
    vec4 c = texture(_MainTex, texUv);
    // Where no part was painted.
    if (c.a > 0.5) discard;
    float part = texelFetch(_MainTex, ivec2(texUv * _MainTex_Size.xy), 0).a;
    result = vec4(mix(c.rgb, _MistColor.rgb, mist), mist > 0.6 || part > 0.5 ? 0.0 : part);
}

@pass Plain cull=none
@vertex
uniform vec4 _CardRight, _CardUp;
out vec2 texUv; out float mist;
void main()
{
    vec3 p = position + _CardRight.xyz * uv2.x + _CardUp.xyz * uv2.y;
    texUv = uv;
    mist = mistAt(vec3(position.x, p.y, position.z));
    gl_Position = _ViewProjection * vec4(p, 1.0);
}
@fragment
uniform sampler2D _MainTex;
in vec2 texUv; in float mist;
void main()
{
    vec4 c = texture(_MainTex, texUv);
    if (c.a > 0.5) discard;
    result = vec4(mix(c.rgb, _MistColor.rgb, mist), 0.0);
}

@pass Shadow cull=none blend=maximum depth=off
@vertex
uniform vec4 _ShadowArea;   // as in CharacterShader
out vec2 texUv; out float height;
// It stands upright across the light.
void main()
{
    vec3 p = position + normalize(vec3(_LightDirection.z, 0.0, -_LightDirection.x)) * uv2.x + vec3(0.0, uv2.y, 0.0);
    texUv = uv;
    height = p.y - _ShadowArea.w;
    p -= _LightDirection * (max(height, 0.0) / max(_LightDirection.y, 0.2));
    gl_Position = vec4((p.xz - _ShadowArea.xy) / _ShadowArea.z, 0.5, 1.0);
}
@fragment
uniform sampler2D _MainTex;
in vec2 texUv; in float height;
void main()
{
    if (height < -0.05 || texture(_MainTex, texUv).a > 0.5) discard;
    result = vec4(clamp(1.0 - height / 5.0, 0.12, 1.0), clamp(1.0 - height * 1.4, 0.0, 1.0), 0.0, 1.0);
}
