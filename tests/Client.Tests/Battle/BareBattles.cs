/*
 * Steps a BareBattle by ClientBattle.Frame until a condition holds, giving up after Longest steps
 * and passing on the condition's source text.
 */
using System.Runtime.CompilerServices;
using Battle;
using Helpers;
using Runner;

namespace Client.Tests;

static class BareBattles
{
    /// <summary>Steps; no battle needs so many.</summary>
    public const int Longest = 300 * 30;

    public static void Until(this BareBattle battle, Func<bool> holds, [CallerArgumentExpression(nameof(holds))] string wish = "") =>
        Patience.Until(holds, () => battle.Step(ClientBattle.Frame), Longest, wish: wish);
}
