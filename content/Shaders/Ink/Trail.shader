@shader Ink/Trail
@queue 3000
@property _MainTex_ST 1 1 0 0
@include Ink/Air
@include Ink/Effect
@include Ink/Stroke
@pass Main cull=none blend=premultiplied depth=test channels=rgb
@fragment
in vec2 texUv; in vec4 vertexColor;
void main() { result = stroke(vec2(texUv.x, texUv.y * 2.0 - 1.0), _Color * vertexColor); }
