@property _Color 1 1 1 1
@property _EffectOpacity 1
@property _Show 1
@property _Seed 0
@property _Ink 1
// What strokes, rings and blots share. Ink first, colour second, light last.
uniform vec4 _Color; uniform float _EffectOpacity, _Show, _Seed, _Ink;
float streak(vec2 u) { return texture(_Grain, u).b; }
// Premultiplied, so that ink covers and light shines on the same paper.
vec4 laid(vec3 c, float a) { return vec4(c * a, a) * _EffectOpacity * _Show; }
