@property _Upright 0
uniform float _Upright;
out vec2 at; out vec4 tint; out float aspect;   // length over width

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
    aspect = length(turnToWorld(vec3(0.0, 0.0, 1.0))) / length(turnToWorld(vec3(1.0, 0.0, 0.0)));
    tint = color * _Color;
    gl_Position = _ViewProjection * vec4(p, 1.0);
}
