@shader CharacterShader_Rim_Alpha
@queue 2600
@property _RimColor 0.18 0.616 0.525 1
@property _Opacity 1
@property _EffectOpacity 1
@property _OutLineWidth 1
@property _Fade 0.5 1.9 0 0
@property _HitGlow 1
@property _HitColor 1 1 1 1
@include Ink/Air
@common
// A spirit: pale inside, colour at the rim, dissolving towards the ground between the two heights of _Fade.
uniform vec4 _RimColor, _Fade; uniform float _Opacity, _EffectOpacity;

float shown(vec3 p, vec2 place)
{
    float soft = (texture(_Grain, place * 0.3).r - 0.5) * 1.6 + (texture(_Grain, place * vec2(0.5, 0.35)).b - 0.5) * 0.6;
    return smoothstep(_Fade.x, _Fade.y, heightAt(p) + soft) * _Opacity * _EffectOpacity;
}

// Depth first, so that no inner parts shine through. What has dissolved covers nothing.
@pass Main channels=none
@vertex
out vec3 worldPosition; out vec2 place;
void main()
{
    worldPosition = toWorld(position);
    place = uv2;
    gl_Position = _ViewProjection * vec4(worldPosition, 1.0);
}
@fragment
in vec3 worldPosition; in vec2 place;
void main()
{
    if (shown(worldPosition, place) < 0.02) discard;
    result = vec4(0.0);
}

@pass Main blend=premultiplied depth=test channels=rgb
@vertex
out vec3 worldPosition; out vec3 worldNormal; out vec4 vertexColor; out vec2 place;
void main()
{
    worldPosition = toWorld(position);
    worldNormal = turnToWorld(normal);
    vertexColor = color;
    place = uv2;
    gl_Position = _ViewProjection * vec4(worldPosition, 1.0);
}
@fragment
uniform vec4 _HitColor; uniform float _HitGlow;
in vec3 worldPosition; in vec3 worldNormal; in vec4 vertexColor; in vec2 place;
void main()
{
    vec3 n = normalize(worldNormal), tint = _RimColor.rgb;
    float rim = 1.0 - abs(dot(n, normalize(_CameraPosition - worldPosition)));
    float d = dot(n, _LightDirection) + (texture(_Grain, place * 0.3).r - 0.5) * 0.5;
    vec3 c = vertexColor.rgb;
    c *= mix(vec3(1.03), tint * 1.25 + 0.1, mix(0.55, 0.24, smoothstep(-0.05, 0.2, d)));
    c = mix(c, tint, smoothstep(0.5, 0.95, rim) * 0.75) + 0.05;
    c = mix(c, _HitColor.rgb, clamp((_HitGlow - 1.0) / 3.0, 0.0, 1.0));
    float a = mix(0.8, 0.97, smoothstep(0.2, 0.8, rim)) * shown(worldPosition, place);
    result = vec4(c * a, a);
}

@pass Outline cull=front blend=premultiplied depth=test channels=rgb if=_OutLineWidth
@vertex
uniform float _OutLineWidth;
out vec3 worldPosition; out vec2 place; out float pressure;
void main()
{
    worldPosition = toWorld(position);
    place = uv2;
    vec4 p = _ViewProjection * vec4(worldPosition, 1.0);
    vec2 way = (_ViewProjection * vec4(turnToWorld(tangent.xyz), 0.0)).xy * vec2(_Screen.x * _Screen.w, 1.0);
    pressure = abs(tangent.w) * (0.35 + 1.25 * textureLod(_Grain, uv2 * 0.55, 0.0).r);
    p.xy += normalize(way + 1e-6) * vec2(_Screen.y * _Screen.z, 1.0) * 2.6 * _OutLineWidth * pressure * clamp(12.0 / p.w, 0.55, 1.6) / 360.0 * p.w;
    p.z += 0.0006 * p.w;
    gl_Position = p;
}
@fragment
in vec3 worldPosition; in vec2 place; in float pressure;
void main()
{
    if (pressure < 0.05) discard;
    float a = shown(worldPosition, place) * 0.9;
    result = vec4(mix(_RimColor.rgb * 0.42, ink, 0.35) * a, a);
}
