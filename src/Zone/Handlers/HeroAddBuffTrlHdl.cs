/*
 * Searches a circle of 999 around the owner for allies and gives a buff to the one with the
 * configured hero id.
 */
namespace ZoneServerLib;

/// <summary>For one hero among the owner's allies.</summary>
public sealed class HeroAddBuffTrlHdl : BaseTriHdl
{
    const float Everywhere = 999;

    readonly int heroId;
    readonly int buffId;

    public HeroAddBuffTrlHdl(BaseTrigger trigger, TriggerHandlerType type, string param) : base(trigger, type, param)
    {
        const string failed = "in hero add buff tri hdl: invalid param failed, invalid ";
        // Fields after the second are ignored. The checks stop at the first failure, so a bad hero
        // id leaves buffId at 0.
        if (param.Split(':') is not [var hero, var buff, ..]) Log.Warn(failed + "handler param {0}", param);
        else if (!Parse.TryInt(hero, out heroId)) Log.Warn(failed + "hero Id {0}", heroId);
        else if (!Parse.TryInt(buff, out buffId)) Log.Warn(failed + "buff Id {0}", buffId);
    }

    public override void Handle()
    {
        if (Owner is not { } owner || !FirstThisFps()) return;
        var allies = new List<FieldObject>();
        owner.GetAllyInSplash(owner, SplashType.Circle, owner.Position, Vec2.zero, Everywhere, 0, 0, allies, MaxFound);
        // Find returns the first match or null, and either is handed to GiveBuff.
        GiveBuff(allies.Find(ally => ally.GetHeroId() == heroId), buffId, owner);
    }
}
