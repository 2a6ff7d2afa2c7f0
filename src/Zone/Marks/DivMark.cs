using System.Linq;

namespace ZoneServerLib;

/// <summary>A mark to which each fighter adds once; with each decay one of them is forgotten and may add again.</summary>
public class DivMark(MarkModel model) : Mark(model)
{
    /// <summary>When each giver is due to be forgotten. The first one due in the order of the table goes first.</summary>
    readonly Dictionary<int, DateTime> markValidTime = [];

    public override bool Add(int instanceId, int count)
    {
        if (Locked) return false;
        if (markValidTime.ContainsKey(instanceId))
        {
            markValidTime[instanceId] = BaseApi.now;
            return false;
        }
        markValidTime.Add(instanceId, BaseApi.now.AddSeconds(Model.TimeToLive));
        return base.Add(instanceId, count);
    }

    public override void Update(float dt)
    {
        if (!Decay(dt) || markValidTime.Count == 0) return;
        var due = markValidTime.FirstOrDefault(giver => giver.Value <= BaseApi.now).Key;
        markValidTime.Remove(due != 0 ? due : markValidTime.First().Key);
    }
}
