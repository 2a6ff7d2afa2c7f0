@shader Ink/Backdrop
@property _MainTex_ST 1 1 0 0
@include Ink/Air
@pass Main cull=none
@fragment
// A painted picture behind everything; it is no part of any figure.
uniform sampler2D _MainTex;
in vec2 texUv;
void main() { result = vec4(texture(_MainTex, texUv).rgb, 0.0); }
