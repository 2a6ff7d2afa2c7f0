/*
 * Reports code in one folder that names a class in a folder on a higher floor, and folders that
 * have no floor. When a compilation starts, the text file is looked up among the additional files;
 * without it nothing is checked. Otherwise a House reads the floors and exceptions, and its Look
 * then runs for each plain or generic name in the code. Look compares the folder of the name with
 * the folders where its symbol is declared.
 */
using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Collections.Immutable;
using System.IO;
using System.Linq;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Platform.Analyzer;

/// <summary>
/// The folders beside a file "Floors.txt" lie on floors: down is free, up is not. The file names the floors from the ground up,
/// then the exceptions, as in "Low -> Tower".
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class Floors : DiagnosticAnalyzer
{
    public const string FileName = "Floors.txt", Arrow = " -> ";

    static readonly DiagnosticDescriptor rule = new("FLOOR001", "A folder must not know a class above it",
        "{0} must not know {1}, which lies above it in {2}: raise an event of the hub, or own an interface that the start fills; "
            + "if scripts, tables or servers know what calls up by its name, add this line to Floors.txt: {0}" + Arrow + "{1}",
        "Floors", DiagnosticSeverity.Warning, true);
    static readonly DiagnosticDescriptor unknown = new("FLOOR002", "A folder has no floor", "{0} has no floor: name it in Floors.txt",
        "Floors", DiagnosticSeverity.Warning, true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => [rule, unknown];

    public override void Initialize(AnalysisContext context)
    {
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.EnableConcurrentExecution();
        // A new House for each compilation keeps reports of an earlier one from silencing those of
        // the next.
        context.RegisterCompilationStartAction(static start =>
        {
            if (start.Options.AdditionalFiles.FirstOrDefault(f => Path.GetFileName(f.Path) == FileName) is not { } file) return;
            House house = new(Path.GetDirectoryName(file.Path)!, file.GetText(start.CancellationToken)!.Lines.Select(l => l.ToString().Trim()));
            start.RegisterSyntaxNodeAction(house.Look, SyntaxKind.IdentifierName, SyntaxKind.GenericName);
        });
    }

    sealed class House
    {
        readonly string root;
        /// <summary>
        /// Filled only in the constructor, before Look is registered, so the concurrent calls read
        /// it without a lock.
        /// </summary>
        readonly Dictionary<string, int> floors = [];
        // One report for each, however often it is drawn.
        readonly ConcurrentDictionary<string, bool> known = new();

        public House(string root, IEnumerable<string> lines)
        {
            // The closing separator keeps a neighbour such as "srcOld" from passing for "src".
            this.root = root + Path.DirectorySeparatorChar;
            var floor = 0;
            foreach (var line in lines)
            {
                if (line.Length == 0 || line[0] == '#') continue;
                // An exception is entered as if it had been reported already, so its text must
                // equal the key that Look builds: folder, arrow, class name.
                if (line.Contains(Arrow)) known[line] = true;
                else foreach (var folder in line.Split([' '], StringSplitOptions.RemoveEmptyEntries)) floors[folder] = floor;
                // Lines "Low", "Mid Side", "Tower" give 0, 1, 1, 2. Exceptions count up, too, but
                // only the order matters, so gaps do no harm.
                floor++;
            }
        }

        public void Look(SyntaxNodeAnalysisContext context)
        {
            if (FolderOf(context.Node.SyntaxTree) is not { } from) return;
            if (!floors.TryGetValue(from, out var low))
            {
                if (known.TryAdd(from, true)) context.ReportDiagnostic(Diagnostic.Create(unknown, context.Node.GetLocation(), from));
                return;
            }
            if (context.SemanticModel.GetSymbolInfo((SimpleNameSyntax)context.Node, context.CancellationToken).Symbol is not { } symbol) return;
            // Namespaces have no containing type and end here.
            if ((symbol as INamedTypeSymbol ?? symbol.ContainingType) is not { } type) return;
            // Parts of one class may lie in several folders: a member counts where it stands.
            var homes = symbol.OriginalDefinition.DeclaringSyntaxReferences;
            if (homes.IsEmpty) homes = type.OriginalDefinition.DeclaringSyntaxReferences;
            string? above = null;
            foreach (var home in homes)
            {
                // One home that is level, lower, without a floor or outside the folders is enough
                // to allow the name.
                if (FolderOf(home.SyntaxTree) is not { } to || !floors.TryGetValue(to, out var high) || high <= low) return;
                above = to;
            }
            // TryAdd lets just one of several threads report a pair.
            if (above is null || !known.TryAdd(from + Arrow + type.Name, true)) return;
            context.ReportDiagnostic(Diagnostic.Create(rule, context.Node.GetLocation(), from, type.Name, above));
        }

        /// <summary>None for files beside the folders, such as the one that starts all parts: they see everything.</summary>
        string? FolderOf(SyntaxTree tree)
        {
            if (!tree.FilePath.StartsWith(root, StringComparison.Ordinal)) return null;
            // With the root "/game/src/", "/game/src/Low/Deep/A.cs" gives "Low": only the first
            // folder counts.
            var end = tree.FilePath.IndexOf(Path.DirectorySeparatorChar, root.Length);
            return end < 0 ? null : tree.FilePath.Substring(root.Length, end - root.Length);
        }
    }
}
