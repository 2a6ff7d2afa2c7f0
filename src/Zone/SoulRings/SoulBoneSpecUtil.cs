namespace ZoneServerLib;

/// <summary>Applies what soul bones bring, once and for the whole battle.</summary>
public static class SoulBoneSpecUtil
{
    public static void DoEffect(List<SoulBoneSpecModel> specs, FieldObject obj) => throw new NotImplementedException();

    public static void DoEffect(SoulBoneSpecModel model, FieldObject? owner) => throw new NotImplementedException();
}
