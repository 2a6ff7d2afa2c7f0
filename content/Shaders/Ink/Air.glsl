// What all that stands in the painted world shares.
uniform sampler2D _Grain;   // soft noise, paper fibres, streaks of bristles
uniform float _Plain;       // 1: the picture must come quickly, grain is left out
uniform vec4 _Place;        // middle of the ground and its radius
uniform vec4 _MistColor;
uniform vec4 _MistReach;    // distance where it begins, where it is full, its share there
const vec3 paper = vec3(0.955, 0.92, 0.84);
const vec3 ink = vec3(0.125, 0.115, 0.115);

// Without a graphics card a sample takes its time even where nobody uses it; only what is known before drawing begins leaves it out.
vec4 grainAt(vec2 p, bool isPlain) { return isPlain ? vec4(0.5) : texture(_Grain, p); }
vec4 grainAt(vec2 p) { return grainAt(p, _Plain > 0.5); }

// Above the ground of the place. Heroes on the stage of a menu stand below it, or before no place at all: they have none.
float heightAt(vec3 p) { return _MistReach.y > 0.0 && _CameraPosition.y > _Place.y ? p.y - _Place.y : 100.0; }

// Along the view, as who fights is measured, too: a circle around the eye would cut open what stands at the sides of a wide picture.
float depthOf(vec3 p) { return max(0.0, (_ViewProjection * vec4(p, 1.0)).w); }

// Who stands so deep in the picture. What is low there hides only the ground before him.
bool hides(vec3 p, float sight)
{
    float deep = depthOf(p);
    return deep < sight && heightAt(p) * sight > heightAt(_CameraPosition) * (sight - deep);
}

float mistAt(vec3 p)
{
    float far = _MistReach.y > 0.0 ? smoothstep(_MistReach.x, _MistReach.y, length(_CameraPosition - p)) * _MistReach.z : 0.0;
    return max(smoothstep(0.05, -1.9, heightAt(p)), far);
}
