@shader Ink/Paper
@property _InnerLines 0.7
@include Ink/Air
@pass Main cull=none depth=off
@vertex
@include Ink/Sheet
@fragment
uniform sampler2D _MainTex; uniform vec4 _MainTex_Size; uniform float _InnerLines;
in vec2 texUv;

float partAt(vec2 p) { return floor(texture(_MainTex, (floor(p) + 0.5) * _MainTex_Size.zw).a * 255.0 + 0.5); }
bool differ(float a, float b) { return a > 0.5 && b > 0.5 && abs(a - b) > 0.5; }

void main()
{
    float aspect = _MainTex_Size.x * _MainTex_Size.w, fine = _MainTex_Size.y * _Screen.w;
    // The hand trembles by one pixel.
    vec2 p = texUv * _MainTex_Size.xy + (texture(_Grain, texUv * vec2(2.08, 1.17)).rg - 0.5) * 1.3 * fine;
    vec3 c = vec3(0.0);
    float line = 0.0;
    for (int i = 0; i < 4; i++)
    {
        vec2 q = p + (vec2(i & 1, i >> 1) - 0.5) * max(1.0, fine * 0.5);
        c += texture(_MainTex, q * _MainTex_Size.zw).rgb * 0.25;
        float here = partAt(q);
        if (differ(here, partAt(q + vec2(fine, 0.0))) || differ(here, partAt(q + vec2(0.0, fine)))) line += 0.25;
    }
    c = mix(c, c * vec3(0.30, 0.29, 0.31), line * _InnerLines * smoothstep(0.25, 0.6, texture(_Grain, texUv * vec2(aspect, 1.0) * 2.1).r + 0.12));

    // Fibres, grey corners, then a little more light, depth and pigment.
    c *= 0.968 + 0.064 * texture(_Grain, texUv * vec2(aspect, 1.0) * 1.406).g;
    vec2 k = (texUv - 0.5) * vec2(1.0, 0.9);
    c = mix(c, c * vec3(0.66, 0.63, 0.60), smoothstep(0.20, 0.52, dot(k, k)) * 0.75);
    c = clamp(c * 1.045, 0.0, 1.0);
    c = mix(c, c * c * (3.0 - 2.0 * c), 0.22);
    result = vec4(mix(vec3(dot(c, vec3(0.3, 0.59, 0.11))), c, 1.08), 1.0);
}
