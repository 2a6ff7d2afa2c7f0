/*
 * Runs the DestroyedObjects analyzer over a small class with one line swapped in, and checks which
 * null questions it reports.
 */
using System.Linq;
using System.Threading.Tasks;
using Platform.Analyzer;

namespace Rules.Tests;

public class DestroyedObjectTests
{
    /// <summary>
    /// The second value is the operator that the report must name, or null for none. Parameters,
    /// strings, type tests, == and anything behind OrNull pass.
    /// </summary>
    [Theory]
    [InlineData("_ = part?.Name", "?.")]
    [InlineData("_ = Part ?? other", "??")]
    [InlineData("part ??= other", "??=")]
    [InlineData("_ = this.part is null", "is null")]
    [InlineData("_ = Part is not null", "is not null")]
    [InlineData("_ = part is { Name: \"\" }", "is { }")]
    [InlineData("_ = part.OrNull()?.Name", null)]
    [InlineData("_ = part == null", null)]
    [InlineData("_ = part is { IsDestroyed: false }", null)]
    [InlineData("_ = part is Camera", null)]
    [InlineData("_ = other?.Name", null)]
    [InlineData("_ = text ?? text?.Trim()", null)]
    public async Task Questions_that_miss_a_destroyed_object_are_refused_on_fields_and_properties(string line, string? refused)
    {
        // The sample offers a field, a property and a parameter of the same type, so the cases
        // differ only in where the value comes from.
        var found = await Sources.Ask(new DestroyedObjects(), "Sample", [("Sample.cs", $$"""
            using Platform.Core;
            using Platform.Graphics;
            class Sample
            {
                Component? part;
                string? text;
                Component? Part { get; set; }
                void Ask(Component? other) { {{line}}; }
            }
            """)]);
        var told = found.Select(d => d.GetMessage()).ToList();
        if (refused is null) Assert.Empty(told);
        else Assert.StartsWith($"\"{refused}\" takes", Assert.Single(told));
    }
}
