/*
 * Warns at build time where the language's own null checks are asked of a field or property that
 * holds an engine object. Initialize registers Look for the four kinds of syntax that can hold
 * such a check. Look finds the value being asked, follows its type up to the engine's base class
 * and reports once per expression, with the replacement written out. No state is kept between
 * calls, so they may run at the same time.
 */
using System.Collections.Immutable;
using System.Linq;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Platform.Analyzer;

/// <summary>
/// A field or property may still hold an engine object that was destroyed. The language's own questions for null see only the
/// reference, so the build refuses them there.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class DestroyedObjects : DiagnosticAnalyzer
{
    const string EngineObject = "Platform.Core.EngineObject";

    static readonly DiagnosticDescriptor rule = new("ENGINE001", "A destroyed object reads as living here",
        "\"{1}\" takes {0} for living after its destruction: write {2}", "Engine", DiagnosticSeverity.Warning, true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => [rule];

    public override void Initialize(AnalysisContext context)
    {
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.EnableConcurrentExecution();
        context.RegisterSyntaxNodeAction(Look, SyntaxKind.ConditionalAccessExpression, SyntaxKind.CoalesceExpression,
            SyntaxKind.CoalesceAssignmentExpression, SyntaxKind.IsPatternExpression);
    }

    static void Look(SyntaxNodeAnalysisContext context)
    {
        // Kinds not caught here end in the null case and are dropped below. BinaryExpressionSyntax
        // needs no check of its operator, as only the coalescing kind is registered. A pattern in
        // braces that names IsDestroyed first in one of its parts is let through, as it asks the
        // right question itself.
        var (asked, sign, advice) = context.Node switch
        {
            ConditionalAccessExpressionSyntax c => (c.Expression, "?.", "{0}.OrNull()?."),
            BinaryExpressionSyntax b => (b.Left, "??", "{0}.OrNull() ??"),
            AssignmentExpressionSyntax a => (a.Left, "??=", "{0} = {0}.OrNull() ?? ..."),
            IsPatternExpressionSyntax { Pattern: ConstantPatternSyntax p } i when IsNull(p) => (i.Expression, "is null", "{0} == null"),
            IsPatternExpressionSyntax { Pattern: UnaryPatternSyntax { Pattern: ConstantPatternSyntax p } } i when IsNull(p) =>
                (i.Expression, "is not null", "{0} != null"),
            IsPatternExpressionSyntax { Pattern: RecursivePatternSyntax { Type: null, PositionalPatternClause: null } p } i
                when p.PropertyPatternClause?.Subpatterns.Any(s => s.ToString().StartsWith("IsDestroyed")) != true => (i.Expression, "is { }", "{0}.OrNull() is {{ }}"),
            _ => (null, "", ""),
        };
        // Brackets and the postfix "!" hide the symbol: "(target!)?.Name" is judged as "target".
        while (asked is ParenthesizedExpressionSyntax or PostfixUnaryExpressionSyntax)
            asked = asked is ParenthesizedExpressionSyntax inner ? inner.Expression : ((PostfixUnaryExpressionSyntax)asked).Operand;
        // Locals, parameters and results of methods are let through.
        if (asked is null || context.SemanticModel.GetSymbolInfo(asked, context.CancellationToken).Symbol is not { Kind: SymbolKind.Field or SymbolKind.Property }) return;
        for (var type = context.SemanticModel.GetTypeInfo(asked, context.CancellationToken).Type; type is not null; type = type.BaseType)
        {
            // The short name is compared first, as it spares building the full name for each base
            // type.
            if (type.Name != "EngineObject" || type.ToDisplayString() != EngineObject) continue;
            context.ReportDiagnostic(Diagnostic.Create(rule, context.Node.GetLocation(), asked, sign, string.Format(advice, asked)));
            return;
        }
    }

    static bool IsNull(ConstantPatternSyntax pattern) => pattern.Expression.IsKind(SyntaxKind.NullLiteralExpression);
}
