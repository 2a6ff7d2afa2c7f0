/*
 * Stands in for a trigger read from the tables: the constructor writes a row of its own, reads it
 * back and starts the trigger from it. Tests then send messages through the owner or call Update,
 * and look at Fired or at the notes.
 */
namespace Zone.Tests.Triggers;

/// <summary>Hears one kind of message, and keeps what it noted unless it is ready to fire.</summary>
sealed class TestTrigger : BaseTrigger
{
    public int Fired { get; private set; }

    public TestTrigger(FieldObject owner, TriggerMessageType message = TriggerMessageType.None, string columns = "", bool ready = false)
        : base(owner, owner)
    {
        // Fills in only what the caller left out, as an attribute given twice would not be valid
        // XML. With TriggerCondition_1 given, five others are added.
        for (var slot = 1; slot <= 3; slot++)
            foreach (var column in new[] { $"TriggerCondition_{slot}", $"HandlerType_{slot}" })
                if (!columns.Contains(column)) columns += $" {column}='0'";
        DataProperty.DataListManager.Inst.Parse("", $"""
            <idspace id='TestTrigger'><t id='1' MessageType='{(int)message}' ConditionCombine='2' Probability='10000'
                HandleFrequence='2' CoolDowns='0' EffectiveTime='{(ready ? 0 : 999)}' {columns}/></idspace>
            """);
        // Every trigger uses the same table and id, so its row must be read before another is
        // made.
        Init(new(DataProperty.DataListManager.Inst.GetData("TestTrigger", 1)!));
    }

    public object? Note(string key) => TryGetParam(key, out var value) ? value : null;

    public BaseTriCon Ask(TriggerCondition condition, string param = "") =>
        TriggerConditionFactory.CreateTriggerCondition(this, condition, param);

    public override void Handle()
    {
        Fired++;
        base.Handle();
    }
}
