/*
 * Orders a single monster with the delay of the generator's model, ignoring the count the model
 * gives.
 */
namespace ZoneServerLib;

/// <summary>One monster for the one player.</summary>
public sealed class MonsterGenCountEqPlayerCountTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : ManualGenTriHdl(trigger, type, param)
{
    public override void Handle()
    {
        if (Generator is { } generator && FirstThisFps()) generator.GenerateMonstersDelay(1, generator.Model.GenDelay);
    }
}
