@shader Ink/Sky
@property _Sun 0.565 0.805 0.15 0
@property _Turn 0 0 0 0
@property _Color 1 1 1 1
@include Ink/Air
@common
// Strength of ink on four ridges, far to near: three in the colours of the upper half, one in the lower half. The least
// value above 0 says "here is mountain".
uniform sampler2D _Ridges; uniform vec4 _Sun, _Turn, _Color;
const vec3 inks[4] = vec3[](vec3(0.42, 0.48, 0.52), vec3(0.28, 0.34, 0.375), vec3(0.17, 0.205, 0.225), vec3(0.09, 0.10, 0.11));

vec4 skyAt(vec2 texUv, bool isPlain)
{
    vec2 q = vec2(texUv.x, 1.0 - texUv.y + _Turn.y), sun = vec2(0.0, 1.0 - _Sun.y);
    // A wider window shows more of the same ridges.
    float aspect = _Screen.x * _Screen.w, wide = aspect / 1.778;
    sun.x = 0.5 + (_Sun.x - 0.5 - _Turn.x / 0.55) / wide;
    vec3 high = vec3(0.955, 0.930, 0.868), low = vec3(0.925, 0.893, 0.820), c = mix(high, low, smoothstep(0.0, 0.3, q.y));
    if (q.y > 0.62) return vec4(low * _Color.rgb, 0.0);

    // The sun is bare paper; ink is washed around it.
    float n = grainAt(q * vec2(1.4, 0.8), isPlain).r, soft = grainAt(q * vec2(0.7, 0.5) + 0.3, isPlain).r;
    float d = length((q - sun) * vec2(aspect, 1.0));
    c = mix(c, vec3(0.50, 0.53, 0.54), smoothstep(0.62, 0.14, d + (soft - 0.5) * 0.34) * 0.62 * (0.75 + 0.5 * n));
    c = mix(c, vec3(0.995, 0.975, 0.925), smoothstep(_Sun.z + 0.0025, _Sun.z - 0.0015, d + (n - 0.5) * 0.004));

    // Ridges dip in front of it, and near ones move more than far ones.
    float dip = (q.x - sun.x) * wide / 0.13, y = q.y / 0.37 + 0.04 - 0.17 * exp(-dip * dip);
    // A whole turn brings each ridge back to where it was.
    float sway = 0.045 * sin(_Turn.x * 6.28318 / 3.0);
    for (int i = 0; i < 4; i++)
    {
        if (y > 0.0 && y < 1.0)
        {
            float u = (q.x - 0.5) * 0.55 * wide + 0.319 + float(i) * 0.10 + _Turn.x + (float(i) - 1.5) * sway;
            vec3 three = textureLod(_Ridges, vec2(fract(u), 1.0 - (clamp(y, 0.004, 0.996) + (i == 3 ? 1.0 : 0.0)) * 0.5), 0.0).rgb;
            // The foot of a ridge melts into the mist.
            float v = i == 1 ? three.g : i == 2 ? three.b : three.r, foot = smoothstep(1.0, 0.7, y);
            c = mix(c, mix(low, high, 0.35) * 1.02, smoothstep(0.012, 0.05, v) * 0.88 * foot);
            c = mix(c, inks[i], max(0.0, v - 0.06) / 0.94 * foot);
        }
        float m = grainAt(vec2(q.x * 0.8 + float(i) * 0.31 + _Turn.x, q.y * 2.6 + float(i) * 0.17), isPlain).r;
        c = mix(c, low * 1.03, 0.34 * smoothstep(0.46, 0.78, m) * smoothstep(0.06 + 0.03 * float(i), 0.26, q.y));
    }
    return vec4(c * _Color.rgb, 0.0);
}

@pass Main cull=none depth=off
@vertex
@include Ink/Sheet
@fragment
in vec2 texUv;
void main() { result = skyAt(texUv, false); }

@pass Plain cull=none depth=off
@vertex
@include Ink/Sheet
@fragment
in vec2 texUv;
void main() { result = skyAt(texUv, true); }
