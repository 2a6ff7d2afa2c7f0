@shader Ink/Ground
@queue 2400
@property _Color 1 1 1 1
@property _Size 20
@include Ink/Air
@pass Main
@fragment
uniform sampler2D _MainTex, _Shadows; uniform vec4 _ShadowArea, _Color; uniform float _Size;
uniform vec4 _PlaceForward;
in vec3 worldPosition;
void main()
{
    vec2 p = worldPosition.xz - _Place.xz;
    if (length(p) > _Place.w + (grainAt(p * 0.04).r - 0.5) * 1.2) discard;
    // The picture turns with the place.
    vec2 q = vec2(p.x * _PlaceForward.y - p.y * _PlaceForward.x, dot(p, _PlaceForward.xy));
    vec3 c = texture(_MainTex, 0.5 - q / _Size).rgb;

    // Shadows end in a wet, uneven border.
    vec2 s = (worldPosition.xz - _ShadowArea.xy) / _ShadowArea.z * 0.5 + 0.5;
    vec4 n = grainAt(p * 0.9);
    s += (vec2(n.r, grainAt(p.yx * 0.8 + 0.3).r) - 0.5) * 0.006;
    const float k = 0.0035;
    vec2 a = texture(_Shadows, s).rg;
    if (_Plain < 0.5) a = (a * 2.0 + texture(_Shadows, s + vec2(k, 0.0)).rg + texture(_Shadows, s - vec2(k, 0.0)).rg
        + texture(_Shadows, s + vec2(0.0, k)).rg + texture(_Shadows, s - vec2(0.0, k)).rg) / 6.0;
    float shade = smoothstep(0.10, 0.42, a.x + (n.r - 0.5) * 0.18) * (0.4 + 0.6 * a.x);
    c = mix(c, c * vec3(0.50, 0.505, 0.56), shade * 0.8) * (1.0 - 0.3 * a.y * a.y);

    float rim = _Place.w - length(p * vec2(0.92, 1.0)) + (grainAt(p * 0.07 + 0.2).r - 0.5) * 4.0;
    float mist = max(smoothstep(1.6, -1.4, rim), smoothstep(0.0, -1.6, worldPosition.y - _Place.y));
    mist = max(mist, smoothstep(_MistReach.x * 1.2, _MistReach.y * 1.2, length(_CameraPosition - worldPosition)) * _MistReach.z);
    result = vec4(mix(c, _MistColor.rgb, mist * 0.92) * _Color.rgb, 0.0);
}

@pass Plain
@fragment
uniform sampler2D _MainTex; uniform vec4 _Color; uniform float _Size; uniform vec4 _PlaceForward;
in vec3 worldPosition;
void main()
{
    vec2 p = worldPosition.xz - _Place.xz;
    float rim = _Place.w - length(p);
    if (rim < 0.0) discard;
    vec2 q = vec2(p.x * _PlaceForward.y - p.y * _PlaceForward.x, dot(p, _PlaceForward.xy));
    float mist = clamp((length(_CameraPosition - worldPosition) / 1.2 - _MistReach.x) / (_MistReach.y - _MistReach.x), 0.0, 1.0) * _MistReach.z;
    vec3 c = mix(texture(_MainTex, 0.5 - q / _Size).rgb, _MistColor.rgb, mist * 0.92);
    // It ends in the colour of the sky's foot.
    result = vec4(mix(c, vec3(0.925, 0.893, 0.820), smoothstep(2.2, 0.1, rim)) * _Color.rgb, 0.0);
}
