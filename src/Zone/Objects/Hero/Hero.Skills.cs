namespace ZoneServerLib;

public partial class Hero
{
    public override void InitAI() => throw new NotImplementedException();

    public override void BindSkills() => throw new NotImplementedException();

    public override void BindSoulRingSkills() => throw new NotImplementedException();

    public override void BindSoulBoneSkills() => throw new NotImplementedException();
}
