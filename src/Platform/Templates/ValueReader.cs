/*
 * Sets members of components and records from template nodes, with the member's type deciding how
 * the text is understood. ReadMember finds the member and either replaces its value through Read
 * or, where it cannot be set, changes the existing object through Fill. Read and Fill call each
 * other down through lists and records, while Scalar covers what fits on one line. Failures are
 * thrown; TemplateReader catches them for each field of a component, so one bad value inside a
 * record ends the reading of that whole field.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Numerics;
using System.Reflection;
using System.Text.RegularExpressions;
using Platform.Core;

namespace Platform.Templates;

/// <summary>
/// Values by the type of their field. Lists stand on one line with commas or on lines of their own that begin with "-";
/// records have their fields on deeper lines; a text may stand in quotation marks, with \n and \" inside; "none" is null.
/// </summary>
sealed class ValueReader(ReferenceReader references)
{
    public void ReadMember(object owner, TextNode node)
    {
        var member = StoredMembers.Find(owner.GetType(), node.Key) ?? throw new TemplateError($"{owner.GetType().Name} has no such field");
        if (member.CanWrite) member.Set(owner, Read(node, member.Type));
        else Fill(member.Get(owner) ?? throw new TemplateError("cannot be set"), node);
    }

    object? Read(TextNode node, Type type)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        // Compared before quotation marks are taken off, so "none" inside them stays a text.
        if (node.Value == "none" && !type.IsValueType) return null;
        if (typeof(EngineObject).IsAssignableFrom(type)) return references.Read(Unquote(node.Value ?? throw new TemplateError("a reference is missing")), type);
        if (type.IsArray || ValueKinds.IsList(type)) return ReadList(node, type);
        // Null from Scalar means that the type has no one-line form; the node is then read as a
        // record.
        if (node.Children.Count == 0 && node.Value is not null && Scalar(node.Value, type) is { } scalar) return scalar;
        // Must come before CreateInstance, as a string has no constructor without parameters.
        if (type == typeof(string)) return "";
        if (type.IsPrimitive || type.IsEnum) throw new TemplateError("a value is missing");
        var record = Activator.CreateInstance(type) ?? throw new TemplateError($"{type.Name} cannot be written in a template");
        Fill(record, node);
        return record;
    }

    /// <summary>None when the type has no form on one line.</summary>
    public static object? Scalar(string text, Type type)
    {
        var invariant = CultureInfo.InvariantCulture;
        if (type == typeof(string)) return Unquote(text);
        if (type == typeof(bool)) return bool.TryParse(text, out var flag) ? flag : throw new TemplateError($"\"{text}\" is neither true nor false");
        if (type.IsEnum) return Enum.TryParse(type, text, true, out var value) ? value : throw new TemplateError($"\"{text}\" is no {type.Name}");
        if (type.IsPrimitive)
        {
            // Only the format error is reworded. 300 for a byte throws an OverflowException, which
            // passes on to TemplateReader.Try with its own message.
            try { return Convert.ChangeType(text, type, invariant); }
            catch (FormatException) { throw new TemplateError($"\"{text}\" is no number"); }
        }
        // Degrees are what a person writes.
        if (type == typeof(Quaternion) && text.Split(',') is { Length: 3 } angles)
            return Angles.FromEuler(new(float.Parse(angles[0], invariant), float.Parse(angles[1], invariant), float.Parse(angles[2], invariant)));
        // Without DoNotWrapExceptions an error inside Parse would arrive as a
        // TargetInvocationException, and the log would not show the real reason.
        return FromNumbers(text, type) ?? type.GetMethod("Parse", BindingFlags.Static | BindingFlags.Public, [typeof(string)])
            ?.Invoke(null, BindingFlags.DoNotWrapExceptions, null, [text], null);
    }

    // "1, 2, 3" for whatever is made of so many numbers: vectors, colours, rectangles.
    static object? FromNumbers(string text, Type type)
    {
        var parts = text.Split(',', StringSplitOptions.TrimEntries);
        // The first part decides: if it is no number, null sends the caller on to Parse; if it is
        // one, a count that fits no constructor is an error.
        if (!type.IsValueType || !double.TryParse(parts[0], CultureInfo.InvariantCulture, out _)) return null;
        foreach (var constructor in type.GetConstructors())
        {
            var parameters = constructor.GetParameters();
            // Two numbers also fit a constructor with three parameters if the third has a default,
            // which is then passed explicitly because Invoke wants every argument.
            if (parameters.Length < parts.Length || !parameters.All(p => p.ParameterType.IsPrimitive)
                || parameters.Skip(parts.Length).Any(p => !p.HasDefaultValue)) continue;
            return constructor.Invoke([.. parameters.Select((p, i) => i < parts.Length ? Scalar(parts[i], p.ParameterType) : p.DefaultValue)]);
        }
        throw new TemplateError($"{type.Name} does not take {parts.Length} numbers");
    }

    object ReadList(TextNode node, Type type)
    {
        var item = type.IsArray ? type.GetElementType()! : type.GetGenericArguments()[0];
        // Parts of a one-line list become item nodes with the line of their parent, so both forms
        // go through the same Read.
        var nodes = node.Value is null ? node.Children : TextParser.Split(node.Value).Select(part => new TextNode(node.Line, TextParser.ItemKey, part));
        List<object?> values = [.. nodes.Select(n => n.Key == TextParser.ItemKey ? Read(n, item) : throw new TemplateError($"line {n.Line}: an item begins with \"-\""))];
        var list = type.IsArray ? Array.CreateInstance(item, values.Count) : (IList)Activator.CreateInstance(type)!;
        for (var i = 0; i < values.Count; i++)
            if (type.IsArray) list[i] = values[i];
            else list.Add(values[i]);
        return list;
    }

    /// <summary>
    /// Changes the target in place; the order of the cases matters. A type whose single stored
    /// member cannot be set hands the node on to that member, so a wrapper is written like the
    /// thing it wraps.
    /// </summary>
    void Fill(object target, TextNode node)
    {
        if (target is IList list)
        {
            list.Clear();
            foreach (var value in (IList)ReadList(node, target.GetType())) list.Add(value);
        }
        else if (target is Connection connection) Connect(connection, node.Value ?? throw new TemplateError("a method is missing"));
        else if (node.Value is not null && StoredMembers.Of(target.GetType()) is [{ CanWrite: false } only]) Fill(only.Get(target)!, node);
        else
        {
            // "- Field: value" opens a record in a list.
            if (node.Value is not null) ReadMember(target, TextParser.ParseLine(node.Line, node.Value));
            foreach (var field in node.Children) ReadMember(target, field);
        }
    }

    // "@Panel:LoginPanel.Close"
    void Connect(Connection connection, string text)
    {
        var dot = text.LastIndexOf('.');
        if (dot < 0 || !text.Contains(':')) throw new TemplateError($"\"{text}\" is not of the form @object:Component.Method");
        connection.Target = (Component)references.Read(text[..dot], typeof(Component));
        connection.Method = text[(dot + 1)..];
        // Looked up while reading, so that a misspelt method is reported with its line.
        if (MethodTable.Find(connection.Target.GetType(), connection.Method, 0) is null && MethodTable.Find(connection.Target.GetType(), connection.Method, 1) is null)
            throw new TemplateError($"{connection.Target.GetType().Name} has no method {connection.Method}");
    }

    /// <summary>
    /// Without both marks the text comes back as it is, backslashes included. Between them \n and
    /// \t are translated, and before any other sign the backslash just goes.
    /// </summary>
    static string Unquote(string text) =>
        text.Length < 2 || text[0] != '"' || text[^1] != '"' ? text
        : Regex.Replace(text[1..^1], @"\\(.)", m => m.Groups[1].Value switch { "n" => "\n", "t" => "\t", string c => c });
}
