@shader CharacterShader
@property _Color 1 1 1 1
@property _Pigment 1
@property _OutLineWidth 1
@property _OutLineColor 0.125 0.115 0.115 1
@property _HitGlow 1
@property _HitColor 1 1 1 1
@property _HitShare 1
@property _DissolveThreshold 0
@property _Alpha 1
@include Ink/Air
@common
// uv: number of the part; 0 cloth, 1 glowing, 2 rock and wood, 3 skin. uv2: place at rest, so that grain travels along.
uniform float _HitGlow, _HitShare, _DissolveThreshold, _Alpha;   // share 1: all of the body glows, 0: its edge
uniform float _Sight;   // so deep into the picture nothing tall may hide who fights; 0: anything may

float hit() { return clamp((_HitGlow - 1.0) / 1.5, 0.0, 1.0); }

// Burns away along the noise; fading is a finer grain.
bool isGone(vec2 place, vec2 pixel)
{
    return _DissolveThreshold > 0.0 && texture(_Grain, place * 0.6).r < _DissolveThreshold * 0.9 + 0.08
        || _Alpha < 1.0 && fract(52.98 * fract(dot(floor(pixel), vec2(0.0671, 0.00584)))) >= _Alpha;
}

bool isRock(float stuff) { return floor(stuff + 0.5) == 2.0; }

// What is of rock ducks, the deeper the nearer: its planes are too large to be left out one by one, and nobody shall look into it.
vec3 duck(vec3 p, float stuff)
{
    if (!isRock(stuff) || !hides(p, _Sight)) return p;
    float before = 1.0 - depthOf(p) / _Sight;
    p.y -= max(0.0, heightAt(p) - max(0.5, heightAt(_CameraPosition) * before)) * min(before * 5.0, 1.0);
    return p;
}

// Of all else only the undergrowth stays.
bool isInSight(vec3 p, vec2 place, float stuff, float height, float reach)
{
    if (isRock(stuff) || heightAt(p) < height || depthOf(p) >= _Sight * reach) return false;
    float noise = textureLod(_Grain, place * 0.6, 0.0).r;
    return heightAt(p) > height + noise * 0.3 && hides(p, _Sight * reach * (0.8 + noise * 0.2));
}

@pass Main
@vertex
out vec3 worldPosition; out vec3 worldNormal; out vec4 vertexColor; out vec2 part; out vec2 place;
void main()
{
    worldPosition = duck(toWorld(position), uv.y);
    worldNormal = turnToWorld(normal);
    vertexColor = color;
    part = uv;
    place = uv2;
    gl_Position = _ViewProjection * vec4(worldPosition, 1.0);
}
@fragment
uniform sampler2D _MainTex; uniform vec4 _Color, _HitColor; uniform float _Pigment;   // 0: a statue of stone
in vec3 worldPosition; in vec3 worldNormal; in vec4 vertexColor; in vec2 part; in vec2 place;
void main()
{
    if (isGone(place, gl_FragCoord.xy) || isInSight(worldPosition, place, part.y, 0.3, 1.0)) discard;
    vec3 n = normalize(worldNormal), view = normalize(_CameraPosition - worldPosition);
    vec3 stone = vec3(0.55 + 0.45 * dot(vertexColor.rgb, vec3(0.3, 0.59, 0.11)));
    vec3 base = mix(stone, vertexColor.rgb, _Pigment) * _Color.rgb * texture(_MainTex, place).rgb;
    float stuff = floor(part.y + 0.5), wash = grainAt(place * 0.42).r - 0.5;
    bool isSkin = stuff == 3.0;

    // Flat planes in three tones, pigment pooled at the border of the shade.
    float d = dot(n, _LightDirection) + wash * 0.42;
    float lit = smoothstep(0.03, 0.15, d);
    vec3 half_ = base * (isSkin ? vec3(0.87, 0.75, 0.70) : vec3(0.62, 0.635, 0.71)), deep = base * (isSkin ? vec3(0.74, 0.62, 0.58) : vec3(0.42, 0.435, 0.51));
    vec3 c = mix(mix(deep, half_, smoothstep(-0.60, -0.38, d)), base, lit);
    float border = (d - 0.05) / 0.06;
    c *= 1.0 - 0.16 * exp(-border * border);
    // Towards the light a rim of paper is left free.
    c = mix(c, paper, smoothstep(0.64, 0.92, 1.0 - max(dot(n, view), 0.0)) * lit * (stuff == 2.0 ? 0.25 : 0.5));
    c *= 1.0 + wash * 0.22;
    if (stuff == 2.0) c *= 0.776 + 0.4 * grainAt(vec2(place.x * 0.9, place.y * 0.22)).b;
    if (stuff == 1.0) c = base;
    c += base * lamps(worldPosition, n);

    float mist = mistAt(worldPosition);
    c = mix(c, _MistColor.rgb, mist);
    float glow = hit() * mix(smoothstep(0.55, 0.95, 1.0 - abs(dot(n, view))) * 0.8, 1.0, _HitShare);
    c = mix(c, mix(vec3(1.0, 0.985, 0.94), _HitColor.rgb * vec3(0.97, 0.93, 0.86), (1.0 - lit) * 0.75), glow);
    if (_DissolveThreshold > 0.0) c = mix(c, ink, 0.7 * smoothstep(0.1, 0.0, texture(_Grain, place * 0.6).r - _DissolveThreshold * 0.9 - 0.08));
    // The last pass parts neighbours with different numbers by a line.
    result = vec4(c, mist > 0.6 || stuff == 1.0 ? 0.0 : part.x / 255.0);
}

@pass Plain
@vertex
// Light and mist are reckoned at the corners.
uniform vec4 _Color, _HitColor; uniform float _Pigment;
out vec3 bright; out vec3 dark; out float light; out float lost;
void main()
{
    vec3 p = duck(toWorld(position), uv.y), n = normalize(turnToWorld(normal));
    vec3 stone = vec3(0.55 + 0.45 * dot(color.rgb, vec3(0.3, 0.59, 0.11)));
    vec3 base = mix(stone, color.rgb, _Pigment) * _Color.rgb;
    float stuff = floor(uv.y + 0.5), mist = mistAt(p);
    float edge = smoothstep(0.55, 0.95, 1.0 - abs(dot(n, normalize(_CameraPosition - p)))) * 0.8;
    float glow = hit() * mix(edge, 1.0, _HitShare);
    light = stuff == 1.0 ? 1.0 : dot(n, _LightDirection);
    dark = base * (stuff == 3.0 ? vec3(0.81, 0.69, 0.64) : vec3(0.55, 0.565, 0.64));
    bright = mix(mix(base, vec3(1.0, 0.985, 0.94), glow), _MistColor.rgb, mist);
    dark = mix(mix(dark, _HitColor.rgb * vec3(0.97, 0.93, 0.86), glow), _MistColor.rgb, mist);
    bool isLost = isInSight(p, uv2, stuff, 0.3, 1.0) || _DissolveThreshold > 0.0 && textureLod(_Grain, uv2 * 0.6, 0.0).r < _DissolveThreshold * 0.9 + 0.08;
    // A corner alone that went elsewhere would pull its triangle across the picture.
    lost = isLost ? 1.0 : 0.0;
    gl_Position = _Alpha < 0.5 ? vec4(2.0, 2.0, 2.0, 1.0) : _ViewProjection * vec4(p, 1.0);
}
@fragment
in vec3 bright; in vec3 dark; in float light; in float lost;
void main()
{
    if (lost > 0.01) discard;
    result = vec4(mix(dark, bright, smoothstep(0.03, 0.12, light)), 0.0);
}

@pass Outline cull=front if=_OutLineWidth
@vertex
uniform float _OutLineWidth;
out vec3 worldPosition; out vec4 vertexColor; out vec2 place; out float pressure; out float stuff;

vec2 onScreen(vec4 p) { return p.xy / p.w * vec2(_Screen.x * _Screen.w, 1.0); }

// Swells away from the light, thins out towards it; the hand presses unevenly.
void main()
{
    worldPosition = duck(toWorld(position), uv.y);
    vertexColor = color;
    place = uv2;
    stuff = uv.y;
    vec4 p = _ViewProjection * vec4(worldPosition, 1.0);
    vec2 here = onScreen(p), way = onScreen(_ViewProjection * vec4(worldPosition + turnToWorld(tangent.xyz) * 0.05, 1.0)) - here;
    vec2 light = onScreen(_ViewProjection * vec4(worldPosition + _LightDirection * 0.5, 1.0)) - here;
    way = length(way) > 1e-6 ? normalize(way) : vec2(0.0);
    float away = 0.5 - 0.5 * dot(way, normalize(light + 1e-6)), noise = textureLod(_Grain, uv2 * 0.55, 0.0).r;
    pressure = abs(tangent.w) * (0.40 + 1.15 * away * away) * (0.35 + 1.25 * noise);
    // In pixels of a picture 720 high, a little thicker near by.
    float width = 2.9 * _OutLineWidth * (1.0 + 0.2 * hit() * _HitShare) * clamp(12.0 / p.w, 0.55, 1.6) * pressure;
    p.xy += way * vec2(_Screen.y * _Screen.z, 1.0) * width / 360.0 * p.w;
    p.z += 0.0006 * p.w;
    gl_Position = p;
}
@fragment
uniform vec4 _OutLineColor;
in vec3 worldPosition; in vec4 vertexColor; in vec2 place; in float pressure; in float stuff;
void main()
{
    // Through what has given way one would see the back of its line.
    if (pressure < 0.02 || isGone(place, gl_FragCoord.xy) || isInSight(worldPosition, place, stuff, 0.15, 1.06)) discard;
    // A light touch leaves gaps.
    if (pressure < 0.55 && texture(_Grain, gl_FragCoord.xy * _Screen.w * 2.3).b > 0.35 + pressure * 1.3) discard;
    vec3 c = mix(mix(_OutLineColor.rgb, vertexColor.rgb * 0.35, 0.35), vec3(0.27, 0.16, 0.08), hit() * _HitShare);
    result = vec4(mix(c, _MistColor.rgb, mistAt(worldPosition)), 0.0);
}

@pass Shadow cull=none blend=maximum depth=off
@vertex
uniform vec4 _ShadowArea;   // middle x and z, half its side, height of the ground
out float height;

// Everything lies down on the ground along the light.
void main()
{
    vec3 p = toWorld(position);
    height = p.y - _ShadowArea.w;
    p -= _LightDirection * (max(height, 0.0) / max(_LightDirection.y, 0.2));
    gl_Position = vec4((p.xz - _ShadowArea.xy) / _ShadowArea.z, 0.5, 1.0);
}
@fragment
in float height;
void main()
{
    if (height < -0.05) discard;
    result = vec4(clamp(1.0 - height / 5.0, 0.12, 1.0), clamp(1.0 - height * 1.4, 0.0, 1.0), 0.0, 1.0);
}
