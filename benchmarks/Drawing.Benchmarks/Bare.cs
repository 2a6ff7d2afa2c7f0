/*
 * Draws 200 skinned figures with raylib's own model functions and returns the times of the frames.
 * Run opens the window, lets NewModel fill a mesh, a shader and the bones, and NewAnimation a
 * table of poses that shares those bones. Each frame then poses the one model anew for each figure
 * and draws it at once, so the bone matrices must be updated before each draw. The vertex shader
 * does the skinning on the graphics card.
 */
using System;
using System.Numerics;
using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Drawing.Benchmarks;

/// <summary>The same picture by the library's own models, bones and materials. Its space is right-handed.</summary>
static unsafe class Bare
{
    const int Poses = 42;

    const string Vertex = """
        #version 330
        in vec3 vertexPosition; in vec3 vertexNormal; in vec4 vertexBoneIds; in vec4 vertexBoneWeights;
        uniform mat4 boneMatrices[128]; uniform mat4 mvp; uniform mat4 matModel;
        out vec3 worldNormal;
        void main()
        {
            mat4 m = vertexBoneWeights.x * boneMatrices[int(vertexBoneIds.x)] + vertexBoneWeights.y * boneMatrices[int(vertexBoneIds.y)]
                + vertexBoneWeights.z * boneMatrices[int(vertexBoneIds.z)] + vertexBoneWeights.w * boneMatrices[int(vertexBoneIds.w)];
            worldNormal = mat3(matModel) * mat3(m) * vertexNormal;
            gl_Position = mvp * (m * vec4(vertexPosition, 1.0));
        }
        """;

    const string Fragment = """
        #version 330
        in vec3 worldNormal; uniform vec4 colDiffuse; out vec4 result;
        void main()
        {
            float light = smoothstep(0.02, 0.1, dot(normalize(worldNormal), vec3(-0.5, 0.7, 0.5)));
            result = vec4(colDiffuse.rgb * (0.45 + 0.55 * light), 1.0);
        }
        """;

    // The library's own type has no way to be filled.
    struct Animation
    {
        /// <summary>
        /// The order and size of these fields must match ModelAnimation, because NewAnimation reads
        /// the bytes of this struct as that type.
        /// </summary>
        public int BoneCount, FrameCount;
        public BoneInfo* Bones;
        public Transform** FramePoses;
        public fixed byte Name[32];
    }

    public static Clock Run(Body body)
    {
        InitWindow(1280, 720, "Bare");
        // The window has to be open before NewModel, since uploading a mesh and compiling a shader
        // need its graphics context.
        var model = NewModel(body);
        var run = NewAnimation(model);
        var camera = new Camera3D(new(0, 7, 13), new(0, .5f, -4), Vector3.UnitY, 60, CameraProjection.Perspective);
        var clock = new Clock();
        for (var frame = 0; frame < Clock.Frames; frame++)
        {
            BeginDrawing();
            ClearBackground(Color.White);
            BeginMode3D(camera);
            for (var i = 0; i < Body.Figures; i++)
            {
                var color = Body.Color(i) * 255;
                // Each figure is three poses ahead of the one before, so figure 14 is 42 ahead and
                // runs in step with figure 0.
                UpdateModelAnimationBones(model, run, (frame + i * 3) % Poses);
                // Places are mirrored in Z, because Body.Place is meant for a left-handed space;
                // the camera looks towards negative Z to match.
                DrawModel(model, Body.Place(i) * new Vector3(1, 1, -1), 1, new Color((byte)color.X, (byte)color.Y, (byte)color.Z, (byte)255));
            }
            EndMode3D();
            EndDrawing();
            clock.Next();
        }
        CloseWindow();
        return clock;
    }

    static Model NewModel(Body body)
    {
        var points = body.Points.Length;
        var mesh = new Mesh(points, body.Triangles.Length / 3) { BoneCount = Body.Bones };
        mesh.AllocVertices();
        mesh.AllocNormals();
        mesh.AllocIndices();
        body.Points.CopyTo(mesh.VerticesAs<Vector3>());
        body.Normals.CopyTo(mesh.NormalsAs<Vector3>());
        var indices = mesh.IndicesAs<ushort>();
        // Swapping the second and third corner turns the clockwise triangles counter-clockwise,
        // the side raylib takes as the front; without it culling would show the insides. The
        // indices are ushort, so a body may have at most 65,536 points.
        for (var t = 0; t < indices.Length; t += 3)
            (indices[t], indices[t + 1], indices[t + 2]) = ((ushort)body.Triangles[t], (ushort)body.Triangles[t + 2], (ushort)body.Triangles[t + 1]);
        mesh.BoneIds = New<byte>(points * 4);
        mesh.BoneWeights = New<float>(points * 4);
        mesh.BoneMatrices = New<Matrix4x4>(Body.Bones);
        // A point has four bone slots. Only the first is filled, with the owner at full weight;
        // the other three stay 0, because MemAlloc hands out cleared memory.
        for (var i = 0; i < points; i++) (mesh.BoneIds[i * 4], mesh.BoneWeights[i * 4]) = (body.Owners[i], 1);
        UploadMesh(ref mesh, false);

        var shader = LoadShaderFromMemory(Vertex, Fragment);
        // The library sends the bone matrices only to the location stored here; without it the
        // shader would never get the poses.
        shader.Locs[(int)ShaderLocationIndex.BoneMatrices] = GetShaderLocation(shader, "boneMatrices");
        var model = LoadModelFromMesh(mesh);
        model.Materials[0].Shader = shader;
        model.BoneCount = Body.Bones;
        model.Bones = New<BoneInfo>(Body.Bones);
        model.BindPose = New<Transform>(Body.Bones);
        for (var b = 0; b < Body.Bones; b++)
        {
            // The bones form a simple chain, and the first gets -1, which means no parent.
            model.Bones[b].Parent = b - 1;
            model.BindPose[b] = new() { Translation = Body.Joints[b], Rotation = Quaternion.Identity, Scale = Vector3.One };
        }
        return model;
    }

    static ModelAnimation NewAnimation(in Model model)
    {
        var run = new Animation { BoneCount = Body.Bones, FrameCount = Poses, Bones = model.Bones, FramePoses = (Transform**)New<nint>(Poses) };
        for (var f = 0; f < Poses; f++)
        {
            run.FramePoses[f] = New<Transform>(Body.Bones);
            for (var b = 0; b < Body.Bones; b++)
            {
                // The first three bones, the trunk, stay still. The others swing by up to 0.8
                // radians, each shifted by two radians from the bone before. The sine runs through
                // one full turn in 42 poses, so the last pose leads smoothly back to the first.
                var pitch = b < 3 ? 0 : MathF.Sin(MathF.Tau * f / Poses + b * 2) * .8f;
                run.FramePoses[f][b] = new() { Translation = Body.Joints[b], Rotation = Quaternion.CreateFromYawPitchRoll(0, pitch, 0), Scale = Vector3.One };
            }
        }
        // Copies the struct out as the library's type. Only the pointers are copied; the poses and
        // bones stay where New put them, outside the garbage collector's reach.
        return *(ModelAnimation*)&run;
    }

    static T* New<T>(int count) where T : unmanaged => (T*)MemAlloc((uint)(count * sizeof(T)));
}
