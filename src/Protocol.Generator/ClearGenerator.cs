/*
 * Writes a second part for each protobuf class in the compilation, with the two methods that
 * IRecord asks for beyond the library's. Records walks the namespaces and nested types, Partial
 * turns one class into source text, and Reset picks the statement that empties one field. All
 * parts go into a single source file.
 */
using System.Collections.Generic;
using System.Linq;
using System.Text;
using Microsoft.CodeAnalysis;

namespace Protocol.Generator;

/// <summary>Makes every record that the protocol compiler wrote an IRecord.</summary>
[Generator]
public sealed class ClearGenerator : IIncrementalGenerator
{
    const string UnknownFields = "_unknownFields";

    public void Initialize(IncrementalGeneratorInitializationContext context) =>
        context.RegisterSourceOutput(context.CompilationProvider, static (output, compilation) =>
        {
            var code = new StringBuilder("#nullable disable\n");
            foreach (var record in Records(compilation.Assembly.GlobalNamespace))
                code.Append(Partial(record));
            output.AddSource("Records.g.cs", code.ToString());
        });

    /// <summary>
    /// A record is yielded before the records nested in it. Types that are no records are searched
    /// as well, since they may merely enclose some.
    /// </summary>
    static IEnumerable<INamedTypeSymbol> Records(INamespaceOrTypeSymbol container) =>
        container.GetMembers().OfType<INamespaceOrTypeSymbol>().SelectMany(member =>
            member is INamedTypeSymbol type && type.GetMembers(UnknownFields).Length > 0 ? Records(type).Prepend(type) : Records(member));

    static string Partial(INamedTypeSymbol record)
    {
        // Constants count as static here, so they drop out along with the parsers.
        var fields = record.GetMembers().OfType<IFieldSymbol>().Where(f => !f.IsStatic && f.Name != UnknownFields).ToList();
        var code = $$"""
            partial class {{record.Name}} : global::Message.IRecord<{{record.Name}}>
            {
                public void Clear()
                {
                    {{string.Join("\n        ", fields.Select(Reset))}}
                }

                public void ForgetUnknownFields()
                {
                    {{UnknownFields}} = null;
                    {{string.Join("\n        ", fields.Where(f => IsRecord(f.Type)).Select(f => $"{f.Name}?.ForgetUnknownFields();"))}}
                }
            }
            """;
        // Wraps from the inside out: for A.B.C the text of C goes into B, then that into A,
        // because a partial class must repeat its enclosing types.
        for (var outer = record.ContainingType; outer != null; outer = outer.ContainingType)
            code = $"partial class {outer.Name}\n{{\n{code}\n}}";
        return $"namespace {record.ContainingNamespace.ToDisplayString()}\n{{\n{code}\n}}\n";
    }

    /// <summary>
    /// Strings become empty because protobuf's generated code expects them never to be null. Lists
    /// and maps are emptied in place, and sub-records stay as objects.
    /// </summary>
    static string Reset(IFieldSymbol field) => field.Type switch
    {
        { SpecialType: SpecialType.System_String } => $"{field.Name} = \"\";",
        { Name: "RepeatedField" or "MapField" } => $"{field.Name}.Clear();",
        var type when IsRecord(type) => $"{field.Name}?.Clear();",
        _ => $"{field.Name} = default;",
    };

    /// <summary>
    /// Known by the field, not by IRecord: a generator doesn't see the interface that its own
    /// output adds.
    /// </summary>
    static bool IsRecord(ITypeSymbol type) => type.GetMembers(UnknownFields).Length > 0;
}
