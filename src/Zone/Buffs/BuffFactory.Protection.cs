namespace ZoneServerLib;

public static partial class BuffFactory
{
    static BaseBuff? CreateProtection(FieldObject caster, FieldObject owner, int skillLevel, BuffModel buffModel) =>
        buffModel.BuffType switch
        {
            _ => null,
        };
}
