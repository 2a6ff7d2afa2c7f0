@shader Ink/Arc
@queue 3000
@property _Arc 0 120 1 0.3
@property _Grow 0
@include Ink/Air
@include Ink/Effect
@include Ink/Stroke
@pass Main cull=none blend=premultiplied depth=test channels=rgb
@vertex
// Angles where the tip and the tail stand, radius, half the greatest width.
uniform vec4 _Arc; uniform float _Grow;
out vec2 along;
void main()
{
    float t = position.x, angle = radians(mix(_Arc.x, _Arc.y, t)), width = _Arc.w * (0.02 + pow(sin(3.1416 * pow(t, 0.6)), 0.8));
    along = position.xy;
    float r = _Arc.z * (1.0 + _Grow * t) + position.y * width;
    gl_Position = _ViewProjection * vec4(toWorld(vec3(cos(angle), sin(angle), 0.0) * r), 1.0);
}
@fragment
in vec2 along;
void main() { result = stroke(along, _Color); }
