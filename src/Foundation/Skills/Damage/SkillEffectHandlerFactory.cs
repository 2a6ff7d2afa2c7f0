using System.Collections.Generic;

namespace ServerShared;

public static class SkillEffectHandlerFactory
{
    static readonly Dictionary<string, DefaultSkillEffectHandler> handlerList = [];

    /// <summary>One handler, and so one reused result, for each effect name.</summary>
    public static DefaultSkillEffectHandler GetSkillEffectHandler(string name)
    {
        if (!handlerList.TryGetValue(name, out var handler))
            handlerList.Add(name, handler = new DefaultSkillEffectHandler());
        return handler;
    }
}
