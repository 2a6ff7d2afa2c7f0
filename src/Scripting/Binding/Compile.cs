/*
 * Builds callbacks out of expression trees for methods, constructors, properties and fields.
 * Method, Getter and Setter each put together a body that reads arguments with LuaState.Read, uses
 * the member, pushes results with LuaState.Push and ends with the number of values pushed; Build
 * makes the callback from it. Getter and Setter return null for a member that can't be read or
 * written. Spans can't be kept by scripts, so Copied and Whole swap them for strings and arrays on
 * the way in and out.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Linq.Expressions;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Scripting.Binding;

/// <summary>Turns members into callbacks that read their arguments straight from the script's stack.</summary>
static class Compile
{
    /// <summary>
    /// GetMethod searches by name alone here, so a second non-public instance overload of Read,
    /// Push, Target or ReadRest would make it throw AmbiguousMatchException.
    /// </summary>
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.NonPublic;
    /// <summary>
    /// Expression trees know parameters by identity, not by name: the bodies and the lambda in
    /// Build must use these same two objects.
    /// </summary>
    static readonly ParameterExpression state = Expression.Parameter(typeof(LuaState), "state"), l = Expression.Parameter(typeof(nint), "l");
    static readonly MethodInfo read = typeof(LuaState).GetMethod(nameof(LuaState.Read), Own)!;
    static readonly MethodInfo push = typeof(LuaState).GetMethod(nameof(LuaState.Push), Own)!;
    static readonly MethodInfo target = typeof(LuaState).GetMethod(nameof(LuaState.Target), Own)!;
    static readonly MethodInfo isAbsent = typeof(LuaState).GetMethod(nameof(LuaState.IsAbsent), BindingFlags.Static | BindingFlags.NonPublic)!;
    static readonly MethodInfo readRest = typeof(LuaState).GetMethod(nameof(LuaState.ReadRest), Own)!;

    public static Callback Method(MethodBase method)
    {
        var parameters = method.GetParameters();
        var variables = new List<ParameterExpression>();
        var steps = new List<Expression>();
        var arguments = new Expression[parameters.Length];
        // An instance method has its object at stack position 1 and its arguments from 2 on;
        // static methods and constructors begin at 1.
        var first = method.IsStatic || method.IsConstructor ? 1 : 2;
        var results = new List<Expression>();

        for (var i = 0; i < parameters.Length; i++)
        {
            var parameter = parameters[i];
            var type = parameter.ParameterType;
            if (!type.IsByRef)
            {
                arguments[i] = Argument(parameter, type, first + i);
                continue;
            }
            // A by-ref parameter needs a place to refer to, so it gets a variable that is filled
            // before the call and can be pushed after it.
            var variable = Expression.Variable(type.GetElementType()!);
            variables.Add(variable);
            // An out parameter isn't read but still takes up its position: in a static F(a, out b,
            // c), c is read from 3.
            if (!parameter.IsOut) steps.Add(Expression.Assign(variable, Argument(parameter, variable.Type, first + i)));
            if (!parameter.IsIn) results.Add(variable);
            arguments[i] = variable;
        }

        var call = method is ConstructorInfo constructor
            ? (Expression)Expression.New(constructor, arguments)
            : Expression.Call(method.IsStatic ? null : Target(method.DeclaringType!), (MethodInfo)method, arguments);
        call = Whole(call);
        if (call.Type == typeof(void)) steps.Add(call);
        else
        {
            var result = Expression.Variable(call.Type);
            variables.Add(result);
            steps.Add(Expression.Assign(result, call));
            // The return value goes ahead of the ref and out values: a bool TryGet(key, out int
            // value) pushes the bool, then the int, and returns 2.
            results.Insert(0, result);
        }
        foreach (var result in results) steps.Add(Push(result));
        steps.Add(Expression.Constant(results.Count));
        return Build(Expression.Block(variables, steps), parameters.Any(p => p.ParameterType.IsByRefLike) || method is MethodInfo { ReturnType.IsByRefLike: true });
    }

    public static Callback? Getter(MemberInfo member)
    {
        if (member is PropertyInfo property && property.GetGetMethod() == null) return null;
        // A constant has no storage to read at run time, so its value is put into the expression
        // itself.
        var value = member is FieldInfo { IsLiteral: true } constant
            ? (Expression)Expression.Constant(constant.GetValue(null), constant.FieldType)
            : Whole(Access(member));
        // Asks for the member's own type, because Whole has already turned a span into an array,
        // though the body still handles the span.
        return Build(Expression.Block(Push(value), Expression.Constant(1)), TypeOf(member).IsByRefLike);
    }

    /// <summary>
    /// Reads the new value from position 2, for static members too, and pushes nothing.
    /// </summary>
    public static Callback? Setter(MemberInfo member)
    {
        if (member is PropertyInfo property ? !IsWritable(property) : ((FieldInfo)member).IsInitOnly || ((FieldInfo)member).IsLiteral) return null;
        var place = Access(member);
        return Build(Expression.Block(Expression.Assign(place, Read(place.Type, 2)), Expression.Constant(0)), place.Type.IsByRefLike);
    }

    // What only an initializer may set is fixed, but a value is the script's own copy.
    static bool IsWritable(PropertyInfo property) => property.GetSetMethod() is { } set
        && (property.DeclaringType!.IsValueType || !set.ReturnParameter.GetRequiredCustomModifiers().Contains(typeof(IsExternalInit)));

    // The interpreter of expressions keeps values as objects, which a span cannot be.
    static Callback Build(Expression body, bool hasSpans)
    {
        var lambda = Expression.Lambda<Callback>(body, state, l);
        return hasSpans ? lambda.Compile() : new LateCompiled(lambda).Call;
    }

    static Type TypeOf(MemberInfo member) => member is PropertyInfo property ? property.PropertyType : ((FieldInfo)member).FieldType;

    static MemberExpression Access(MemberInfo member)
    {
        // GetAccessors lists only public accessors and would be empty without one; Getter and
        // Setter have made sure of one before they come here.
        var isStatic = member is PropertyInfo property ? property.GetAccessors()[0].IsStatic : ((FieldInfo)member).IsStatic;
        return Expression.MakeMemberAccess(isStatic ? null : Target(member.DeclaringType!), member);
    }

    // A value is changed in place, inside the box that the script holds.
    static Expression Target(Type type) => type.IsValueType
        ? Expression.Unbox(Expression.Call(state, target.MakeGenericMethod(typeof(object)), l), type)
        : Expression.Call(state, target.MakeGenericMethod(type), l);

    static Expression Argument(ParameterInfo parameter, Type type, int index)
    {
        // Comes before the default value, since an open parameter takes everything from its
        // position on. Its type must come down to an array: a params ReadOnlySpan<int> is read as
        // int[] and converted, while a params List<int> has no element type here and throws.
        if (IsOpen(parameter))
        {
            var element = Copied(type).GetElementType() ?? throw new ScriptArgumentException($"scripts cannot fill a {type.Name}");
            return As(type, Expression.Call(state, readRest.MakeGenericMethod(element), l, Expression.Constant(index)));
        }
        if (!parameter.HasDefaultValue) return Read(type, index);
        // A null default also stands for the default of a struct, which a null constant couldn't
        // express. Other defaults are converted, as an int constant is for an int? parameter.
        var missing = parameter.DefaultValue == null ? (Expression)Expression.Default(type) : Expression.Convert(Expression.Constant(parameter.DefaultValue), type);
        // Only the chosen branch is evaluated, so an absent argument is never read.
        return Expression.Condition(Expression.Call(isAbsent, l, Expression.Constant(index)), missing, Read(type, index));
    }

    public static bool IsOpen(ParameterInfo parameter) =>
        parameter.IsDefined(typeof(ParamArrayAttribute)) || parameter.IsDefined(typeof(ParamCollectionAttribute));

    /// <summary>The type in which a read-only span comes from scripts; others are their own.</summary>
    public static Type Copied(Type type) => !type.IsGenericType || type.GetGenericTypeDefinition() != typeof(ReadOnlySpan<>) ? type
        : type == typeof(ReadOnlySpan<char>) ? typeof(string) : type.GenericTypeArguments[0].MakeArrayType();

    /// <summary>
    /// Reads the type that Copied names and converts it back: a ReadOnlySpan&lt;char&gt; is read as
    /// a string, which has an implicit conversion to it.
    /// </summary>
    static Expression Read(Type type, int index) =>
        As(type, Expression.Call(state, read.MakeGenericMethod(Copied(type)), l, Expression.Constant(index)));

    static Expression As(Type type, Expression value) => value.Type == type ? value : Expression.Convert(value, type);

    /// <summary>Scripts keep what they get, so a span becomes an array.</summary>
    static Expression Whole(Expression value) => value.Type.IsByRefLike ? Expression.Call(value, "ToArray", null) : value;

    /// <summary>
    /// Closes Push over the static type of the expression, so an int goes through Push&lt;int&gt;
    /// and not through object.
    /// </summary>
    static Expression Push(Expression value) => Expression.Call(state, push.MakeGenericMethod(value.Type), l, value);
}
