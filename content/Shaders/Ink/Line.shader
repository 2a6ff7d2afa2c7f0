@shader Ink/Line
@queue 3000
@property _Line 2 0.2 0 0.25
@include Ink/Air
@include Ink/Effect
@include Ink/Stroke
@pass Main cull=none blend=premultiplied depth=test channels=rgb
@vertex
// Runs back from the object: length, half the width, how high it bends, pressure at the ends.
uniform vec4 _Line;
out vec2 along;
vec3 at(float t) { return toWorld(vec3(0.0, _Line.z * 4.0 * t * (1.0 - t), -_Line.x * t)); }
void main()
{
    float t = position.x, width = _Line.y * (_Line.w * 0.4 + pow(sin(3.1416 * pow(clamp(t, 0.001, 0.999), 0.5)), 0.8));
    vec3 p = at(t), side = normalize(cross(at(t + 0.01) - at(t - 0.01), _CameraPosition - p));
    along = position.xy;
    gl_Position = _ViewProjection * vec4(p + side * position.y * width, 1.0);
}
@fragment
in vec2 along;
void main() { result = stroke(along, _Color); }
