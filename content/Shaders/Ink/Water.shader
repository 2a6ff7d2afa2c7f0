@shader Ink/Water
@queue 2910
@property _MainTex_ST 1 1 0 0
@property _Color 1 1 1 1
@property _Shallow 0.68 0.71 0.67 1
@property _Depth 0.36 0.42 0.41 1
@property _Rings 0
@include Ink/Air
@pass Main blend=premultiplied depth=test channels=rgb
@fragment
// Paper light in the middle, ink at the shore, ripples that the wind drives along.
uniform vec4 _Color, _Shallow, _Depth; uniform float _Rings;   // 1: fish rise here
in vec2 texUv; in vec3 worldPosition;

// One ring in each square of water: it widens, fades, and comes back somewhere else.
float ring(vec2 p)
{
    vec2 cell = floor(p);
    float chance = fract(sin(dot(cell, vec2(12.99, 78.23))) * 4375.85), age = _Time * 0.24 + chance, round_ = floor(age);
    age -= round_;
    vec2 middle = 0.36 + 0.28 * fract(vec2(chance * 7.3, chance * 13.7) + round_ * vec2(0.37, 0.61));
    float d = length(p - cell - middle), wide = age * 0.36;
    return (smoothstep(0.035, 0.0, abs(d - wide)) + 0.6 * smoothstep(0.025, 0.0, abs(d - wide * 0.6))) * (1.0 - age) * smoothstep(0.0, 0.06, age);
}

void main()
{
    vec2 at = texUv * 2.0 - 1.0, p = worldPosition.xz;
    float d = length(at) + (texture(_Grain, p * 0.11).r - 0.5) * 0.16, slow = _Time * 0.017;
    float wave = texture(_Grain, vec2(p.x * 0.10 + slow, p.y * 0.5 - slow)).r, fine = texture(_Grain, vec2(p.x * 0.18 - slow, p.y * 0.9)).b;
    vec3 c = mix(_Shallow.rgb, _Depth.rgb, smoothstep(0.35, 0.95, d) * 0.8 + (wave - 0.5) * 0.5);
    c = mix(c, paper, smoothstep(0.60, 0.72, wave * 0.6 + fine * 0.45) * 0.75);
    if (_Rings > 0.0) c = mix(c, paper, ring(p * 0.6) * 0.8);
    c = mix(c, _MistColor.rgb, mistAt(worldPosition));
    float a = smoothstep(0.99, 0.94, d) * 0.95;
    result = vec4(c * _Color.rgb * a, a);
}
