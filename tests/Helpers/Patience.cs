using System;
using System.Collections.Generic;
using System.Linq;
using System.Runtime.CompilerServices;
using System.Threading;
using Xunit;

namespace Helpers;

public static class Patience
{
    const int MostErrors = 5;

    /// <summary>Takes steps until something holds. In vain, it names what it waited for and the last errors of the log.</summary>
    /// <param name="most">Steps after which it gives up; without it a minute, which a busy machine may need for what works outside the game.</param>
    /// <param name="state">What else tells where it hangs.</param>
    public static void Until(Func<bool> holds, Action step, int most = 0, Func<string>? state = null, [CallerArgumentExpression(nameof(holds))] string wish = "")
    {
        var end = Environment.TickCount64 + 60_000;
        for (var steps = 0; !holds(); steps++)
        {
            if (most > 0 ? steps >= most : Environment.TickCount64 >= end)
                throw new TimeoutException(string.Join('\n', [$"after {steps} steps still not {Plain(wish)}", .. state == null ? [] : new[] { state() }, .. Errors()]));
            step();
            if (most == 0) Thread.Yield();
        }
    }

    static string Plain(string wish) => wish[(wish.IndexOf("=>", StringComparison.Ordinal) is var arrow and >= 0 ? arrow + 2 : 0)..].TrimStart();

    static IEnumerable<string> Errors() =>
        // Those that follow come in every frame, and would hide their cause.
        (TestContext.Current.TestOutputHelper?.Output ?? "").Split('\n').Where(static line => line.StartsWith("Error: ", StringComparison.Ordinal)).Distinct().TakeLast(MostErrors);
}
