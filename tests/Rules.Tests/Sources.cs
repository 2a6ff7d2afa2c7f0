/*
 * Compiles in-memory sources into a library compilation, runs one analyzer over it and hands back
 * that analyzer's diagnostics. Nothing is emitted, because syntax trees and references are all the
 * analyzer needs. An optional extra text reaches the analyzer as an additional file instead of as
 * source.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Threading;
using System.Threading.Tasks;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Diagnostics;
using Microsoft.CodeAnalysis.Text;

namespace Rules.Tests;

/// <summary>Asks one of the house's analyzers about some sources.</summary>
static class Sources
{
    static readonly CSharpParseOptions options = new(LanguageVersion.Preview);

    sealed class Text(string path, string text) : AdditionalText
    {
        public override string Path => path;
        public override SourceText GetText(CancellationToken cancellationToken = default) => SourceText.From(text);
    }

    /// <param name="name">Of the project: its own library isn't looked into.</param>
    public static async Task<IReadOnlyList<Diagnostic>> Ask(DiagnosticAnalyzer analyzer, string name, IEnumerable<(string Path, string Text)> files, (string Path, string Text)? beside = null)
    {
        // The host's own assembly list serves as references. The one named like the project is
        // left out, so that its types come from the given sources alone and are not declared
        // twice.
        var libraries = ((string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")!).Split(Path.PathSeparator)
            .Where(f => Path.GetFileNameWithoutExtension(f) != name).Select(f => MetadataReference.CreateFromFile(f));
        var compilation = CSharpCompilation.Create(name, files.AsParallel().Select(f => CSharpSyntaxTree.ParseText(f.Text, options, f.Path)), libraries,
            new(OutputKind.DynamicallyLinkedLibrary, allowUnsafe: true, nullableContextOptions: NullableContextOptions.Enable));
        // What the compiler doesn't find the analyzer can't see.
        Assert.DoesNotContain(compilation.GetDeclarationDiagnostics(), d => d.Id is "CS0246" or "CS0234");
        // Without a text beside the sources the analyzer gets an empty list of additional files,
        // not null.
        AnalyzerOptions with = new(beside is var (path, text) ? [new Text(path, text)] : []);
        return await compilation.WithAnalyzers([analyzer], with).GetAnalyzerDiagnosticsAsync(TestContext.Current.CancellationToken);
    }
}
