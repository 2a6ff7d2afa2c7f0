/*
 * For finds the component and property by name, once, and Make picks the kind of setter from the
 * property's type. From then on Set goes through delegates bound to that one component, without
 * reflection. A float is passed on as it is, a switch is on above one half, and a part is replaced
 * inside the whole value.
 */
using System;
using System.Numerics;
using System.Reflection;
using System.Runtime.CompilerServices;
using Platform.Core;
using Platform.Maths;

namespace Platform.Animation;

/// <summary>Writes a number into a component: a whole member, or one part of a vector or colour. Costs no garbage.</summary>
abstract class MemberSetter
{
    public abstract void Set(float value);

    /// <returns>None when the object has no such component or member.</returns>
    public static MemberSetter? For(SceneObject o, string member)
    {
        var words = member.Split('.');
        if (words is ["Object", "Active"]) return new Switch(o.SetActive);
        if (words.Length < 2) return null;
        foreach (var component in o.Components)
        {
            // The base types count too, so a track can name a base class of the component. The
            // first component that matches decides, even if it lacks the property.
            for (var t = component.GetType(); t != null && t != typeof(Component); t = t.BaseType)
            {
                if (t.Name != words[0]) continue;
                var p = component.GetType().GetProperty(words[1]);
                return p?.SetMethod is null ? null : Make(component, p, words.Length > 2 ? words[2] : "");
            }
        }
        return null;
    }

    static MemberSetter? Make(Component component, PropertyInfo p, string part)
    {
        var type = p.PropertyType;
        if (type == typeof(float)) return new Number(p.SetMethod!.CreateDelegate<Action<float>>(component));
        if (type == typeof(bool)) return new Switch(p.SetMethod!.CreateDelegate<Action<bool>>(component));
        // X and R are 0, Y and G 1, Z and B 2, W and A 3, whichever type the property has.
        // Anything else, also no part at all, gives -1.
        var index = part.Length == 1 ? "XYZW".IndexOf(part[0]) is >= 0 and var i ? i : "RGBA".IndexOf(part[0]) : -1;
        if (index < 0) return null;
        // The limits keep the unchecked write in Part inside the value: Z on a Vector2 gives no
        // setter.
        if (type == typeof(Vector2) && index < 2) return new Part<Vector2>(component, p, index);
        if (type == typeof(Vector3) && index < 3) return new Part<Vector3>(component, p, index);
        if (type == typeof(Vector4)) return new Part<Vector4>(component, p, index);
        return type == typeof(Color) ? new Part<Color>(component, p, index) : null;
    }

    sealed class Number(Action<float> set) : MemberSetter
    {
        public override void Set(float value) => set(value);
    }

    sealed class Switch(Action<bool> set) : MemberSetter
    {
        public override void Set(float value) => set(value > .5f);
    }

    // These types are floats in a row.
    sealed class Part<T>(Component owner, PropertyInfo p, int index) : MemberSetter where T : unmanaged
    {
        readonly Func<T> get = p.GetMethod!.CreateDelegate<Func<T>>(owner);
        readonly Action<T> set = p.SetMethod!.CreateDelegate<Action<T>>(owner);

        public override void Set(float value)
        {
            // Read afresh each time, so the other parts keep what was last set elsewhere.
            var all = get();
            Unsafe.Add(ref Unsafe.As<T, float>(ref all), index) = value;
            set(all);
        }
    }
}
