/*
 * Keeps values in three parallel arrays: slot i of ids, vectors and objects belongs to one id, and
 * only the first count slots are valid. Each Set goes through Place, which finds the slot of an id
 * or adds one at the end, while reading starts with Find, where a negative answer means the id is
 * absent. Slots are given up only all together, by Clear, so a slot number from Find holds until
 * then.
 */
using System;
using System.Numerics;
using Platform.Maths;

namespace Platform.Graphics;

/// <summary>Shader values by name: those of a material, of one renderer, or of the whole picture.</summary>
public sealed class PropertyBlock
{
    int[] ids = [];
    Vector4[] vectors = [];
    // A texture, or a matrix in a box of its own that is written again and again.
    object?[] objects = [];
    int count;

    public bool IsEmpty => count == 0;

    public void Set(string name, float v) => Set(ShaderProperty.Id(name), v);
    public void Set(string name, Color v) => Set(ShaderProperty.Id(name), v);
    public void Set(string name, Vector4 v) => Set(ShaderProperty.Id(name), v);
    public void Set(string name, in Matrix4x4 v) => Set(ShaderProperty.Id(name), v);
    public void Set(string name, Texture? v) => Set(ShaderProperty.Id(name), v);

    public void Set(int id, float v) => Set(id, new Vector4(v, 0, 0, 0));
    public void Set(int id, Color v) => Set(id, v.ToVector());
    public void Set(int id, Vector4 v)
    {
        var i = Place(id);
        vectors[i] = v;
    }

    public void Set(int id, Texture? v)
    {
        var i = Place(id);
        objects[i] = v;
    }

    public void Set(int id, in Matrix4x4 v)
    {
        var i = Place(id);
        if (objects[i] is MatrixBox box) box.Value = v;
        else objects[i] = new MatrixBox { Value = v };
    }

    public float GetFloat(string name) => GetVector(name).X;
    public Color GetColor(string name) => Color.From(GetVector(name));
    public Vector4 GetVector(string name) => Find(ShaderProperty.Id(name)) is >= 0 and var i ? vectors[i] : default;
    public Texture? GetTexture(string name) => Find(ShaderProperty.Id(name)) is >= 0 and var i ? objects[i] as Texture : null;
    public bool Has(string name) => Find(ShaderProperty.Id(name)) >= 0;

    public void Clear()
    {
        // The references must go, or old textures would stay alive and show up in a reused slot.
        // Ids and vectors can stay, since Place writes both anew.
        Array.Clear(objects, 0, count);
        count = 0;
    }

    public void CopyTo(PropertyBlock other)
    {
        other.Clear();
        for (var i = 0; i < count; i++)
        {
            // Set by value, so that the other block gets a box of its own; with a shared box, a
            // later Set here would change the copy too.
            if (objects[i] is MatrixBox box) other.Set(ids[i], box.Value);
            else
            {
                var to = other.Place(ids[i]);
                other.vectors[to] = vectors[i];
                other.objects[to] = objects[i];
            }
        }
    }

    internal float GetFloat(int id) => Find(id) is >= 0 and var i ? vectors[i].X : 0;
    internal int Find(int id) => ids.AsSpan(0, count).IndexOf(id);
    internal ref readonly Vector4 Vector(int place) => ref vectors[place];
    internal Texture? Texture(int place) => objects[place] as Texture;
    /// <summary>
    /// Throws if the slot holds no matrix, so the caller must know the kind.
    /// </summary>
    internal ref readonly Matrix4x4 Matrix(int place) => ref ((MatrixBox)objects[place]!).Value;

    int Place(int id)
    {
        var i = Find(id);
        if (i >= 0) return i;
        if (count == ids.Length)
        {
            // Room goes 0, 4, 8, 16; the three arrays grow together to stay in step.
            var size = Math.Max(4, count * 2);
            Array.Resize(ref ids, size);
            Array.Resize(ref vectors, size);
            Array.Resize(ref objects, size);
        }
        ids[count] = id;
        vectors[count] = default;
        return count++;
    }

    sealed class MatrixBox { public Matrix4x4 Value = Matrix4x4.Identity; }
}
