// What all that stands in the painted world shares.
uniform sampler2D _Grain;   // soft noise, paper fibres, streaks of bristles
uniform float _Plain;       // 1: the picture must come quickly, grain is left out
uniform vec4 _Place;        // middle of the ground and its radius
uniform vec4 _MistColor;
uniform vec4 _MistReach;    // distance where it begins, where it is full, its share there
const vec3 paper = vec3(0.955, 0.92, 0.84);
const vec3 ink = vec3(0.125, 0.115, 0.115);

vec4 grainAt(vec2 p) { return _Plain > 0.5 ? vec4(0.5) : texture(_Grain, p); }

float mistAt(vec3 p)
{
    if (_MistReach.y <= 0.0) return 0.0;   // on a stage without a place
    float below = smoothstep(0.05, -1.9, p.y - _Place.y), far = smoothstep(_MistReach.x, _MistReach.y, length(_CameraPosition - p)) * _MistReach.z;
    return max(below, far);
}
