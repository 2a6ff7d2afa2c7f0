/*
 * Holds the GLSL pieces that ShaderText joins in front of a pass's own text: Vertex, then Rigid or
 * Boned, then the common text and the stage; or Fragment, the common text and the stage. The order
 * matters, as GLSL wants things declared before use. Rigid and Boned define the same two
 * functions, toWorld and turnToWorld, so one vertex stage compiles for both kinds of mesh.
 */
namespace Platform.Graphics;

/// <summary>
/// What every shader text can use without declaring it. Matrices stand left of the vector. A stage that a pass leaves
/// out is the plain one below.
/// </summary>
static class ShaderPrelude
{
    /// <summary>
    /// Each bone takes three vectors, so the 384 written out in Boned is 128 * 3 and must change
    /// with this. Bone 5 reads entries 15, 16 and 17.
    /// </summary>
    public const int MaxBones = 128;

    /// <summary>
    /// Leads both stages because #version must come before all other code. The empty line at the
    /// end of a piece gives the line break that keeps the next piece off its last line.
    /// </summary>
    const string Both = """
        #version 330 core
        uniform mat4 _ViewProjection;
        uniform vec3 _CameraPosition;
        uniform vec3 _LightDirection;
        uniform vec4 _LightColor;
        uniform vec4 _AmbientColor;
        uniform vec4 _Screen;
        uniform float _Time;

        """;

    public const string Vertex = Both + """
        layout(location = 0) in vec3 position;
        layout(location = 1) in vec2 uv;
        layout(location = 2) in vec3 normal;
        layout(location = 3) in vec4 color;
        layout(location = 4) in vec4 tangent;
        layout(location = 5) in vec2 uv2;
        layout(location = 6) in vec4 bones;
        layout(location = 7) in vec4 weights;
        uniform mat4 _World;

        """;

    /// <summary>
    /// A point gets w = 1 and is moved; a direction passes only through the 3x3 part, so it is
    /// turned and scaled but not moved, and its length is not set back to 1.
    /// </summary>
    public const string Rigid = """
        vec3 toWorld(vec3 p) { return (_World * vec4(p, 1.0)).xyz; }
        vec3 turnToWorld(vec3 n) { return mat3(_World) * n; }

        """;

    // Apart, since reckoning bones costs most cards more than all the rest, even where nobody uses the result.
    public const string Boned = """
        uniform vec4 _Bones[384];
        mat3x4 bone(float number)
        {
            int b = int(number) * 3;
            return mat3x4(_Bones[b], _Bones[b + 1], _Bones[b + 2]);
        }
        mat3x4 bonePose()
        {
            return weights.x * bone(bones.x) + weights.y * bone(bones.y) + weights.z * bone(bones.z) + weights.w * bone(bones.w);
        }
        vec3 toWorld(vec3 p) { return vec4(p, 1.0) * bonePose(); }
        vec3 turnToWorld(vec3 n) { return vec4(n, 0.0) * bonePose(); }

        """;

    /// <summary>
    /// In lamp, place.w is the reach and light falls with the square of the share left: at half the
    /// reach 0.5 * 0.5 = 0.25. A surface side-on to the lamp gets half of that, 0.125, and one
    /// turned away gets none. This counts on n having length 1.
    /// </summary>
    public const string Fragment = Both + """
        layout(location = 0) out vec4 result;
        uniform vec4 _LampPlace0, _LampPlace1, _LampPlace2, _LampPlace3, _LampColor0, _LampColor1, _LampColor2, _LampColor3;
        vec3 lamp(vec4 place, vec4 color, vec3 p, vec3 n)
        {
            vec3 way = place.xyz - p;
            float share = clamp(1.0 - length(way) / place.w, 0.0, 1.0);
            return color.rgb * share * share * max(dot(normalize(way), n) * 0.5 + 0.5, 0.0);
        }
        vec3 lamps(vec3 p, vec3 n)
        {
            return lamp(_LampPlace0, _LampColor0, p, n) + lamp(_LampPlace1, _LampColor1, p, n)
                + lamp(_LampPlace2, _LampColor2, p, n) + lamp(_LampPlace3, _LampColor3, p, n);
        }

        """;

    /// <summary>
    /// A fragment stage written for this one must declare its inputs under these same names.
    /// </summary>
    public const string PlainVertex = """
        uniform vec4 _MainTex_ST;
        out vec3 worldPosition; out vec3 worldNormal; out vec2 texUv; out vec4 vertexColor;
        void main()
        {
            worldPosition = toWorld(position);
            worldNormal = turnToWorld(normal);
            texUv = uv * _MainTex_ST.xy + _MainTex_ST.zw;
            vertexColor = color;
            gl_Position = _ViewProjection * vec4(worldPosition, 1.0);
        }
        """;

    /// <summary>
    /// The result is premultiplied. With _MainTex_Premultiplied at 0, a texel of 0.8 with alpha 0.5
    /// becomes 0.4, and a white tint of alpha 0.5 makes that 0.2 with alpha 0.25. At 1 the texel is
    /// taken as it is, and at 2 its alpha counts as 1.
    /// </summary>
    public const string PlainFragment = """
        uniform sampler2D _MainTex; uniform vec4 _Color; uniform float _MainTex_Premultiplied;
        in vec2 texUv; in vec4 vertexColor;
        void main()
        {
            vec4 t = texture(_MainTex, texUv), c = vertexColor * _Color;
            if (_MainTex_Premultiplied < 0.5) t.rgb *= t.a;
            else if (_MainTex_Premultiplied > 1.5) t.a = 1.0;
            result = vec4(t.rgb * c.rgb * c.a, t.a * c.a);
        }
        """;
}
