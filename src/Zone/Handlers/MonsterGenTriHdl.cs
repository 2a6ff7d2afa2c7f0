/*
 * Orders as many monsters as the generator's model says, with the model's delay, once a frame.
 */
namespace ZoneServerLib;

public sealed class MonsterGenTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : ManualGenTriHdl(trigger, type, param)
{
    public override void Handle()
    {
        if (Generator is { } generator && FirstThisFps())
            generator.GenerateMonstersDelay(generator.Model.GenCount, generator.Model.GenDelay);
    }
}
