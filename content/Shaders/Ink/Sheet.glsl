out vec2 texUv;

// A sheet over the whole picture.
void main() { texUv = uv; gl_Position = vec4(position, 1.0); }
