namespace ZoneServerLib;

public partial class DungeonMap
{
    public override void OnPlayerEnter(PlayerChar? player, bool reEnter) => throw new NotImplementedException();

    public override void OnPlayerLeave(PlayerChar player, bool cache) => throw new NotImplementedException();

    public override bool CanEnter() => throw new NotImplementedException();

    public override void OnPlayerMapLoadingDone(PlayerChar player) => throw new NotImplementedException();

    public virtual Vec2 CalcBeginPos() => throw new NotImplementedException();

    public Vec2 OldCalcBeginPos() => throw new NotImplementedException();

    public void KickPlayer() => throw new NotImplementedException();

    public void SetKickPlayerDelayTime(float seconds) => throw new NotImplementedException();
}
