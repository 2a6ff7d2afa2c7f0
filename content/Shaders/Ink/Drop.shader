@shader Ink/Drop
@queue 3010
@property _Color 1 1 1 1
@property _EffectOpacity 1
@property _Show 1
@property _Seed 0
@property _Ink 1
@property _Upright 0
@include Ink/Air
@include Ink/Effect
@pass Main cull=none blend=premultiplied depth=test channels=rgb
@vertex
uniform float _Upright;
out vec2 at; out vec4 tint;

// A square on the ground, or one that faces the camera. Particles come as finished squares.
void main()
{
    vec3 p = toWorld(position);
    if (_Upright > 0.5)
    {
        vec3 middle = toWorld(vec3(0.0)), away = normalize(middle - _CameraPosition), right = normalize(cross(vec3(0.0, 1.0, 0.0), away));
        p = middle + right * position.x * length(turnToWorld(vec3(1.0, 0.0, 0.0))) + cross(away, right) * position.z * length(turnToWorld(vec3(0.0, 0.0, 1.0)));
    }
    at = uv * 2.0 - 1.0;
    tint = color * _Color;
    gl_Position = _ViewProjection * vec4(p, 1.0);
}
@fragment
in vec2 at; in vec4 tint;
void main()
{
    float d = length(at * vec2(1.0, 1.15)) + (texture(_Grain, at * 0.12 + _Seed + tint.a * 0.3).r - 0.5) * 0.5;
    result = laid(tint.rgb, smoothstep(0.72, 0.52, d) * tint.a);
}
