using CustomEventSystem;

/// <summary>Shows the panel of the actor that the player has touched while the player stays near.</summary>
public class HubTargetController
{
    // Seconds between two looks.
    const float Interval = 0.1f;

    /// <summary>The owner calls <see cref="Process"/> every frame while this is set.</summary>
    public bool enabled;

    Actor mActor = null!;
    List<string>? param;
    string eventType = "";
    float timer;

    public void SetEnable() => timer = 0;

    public void Init(Actor actor, string eventType, List<string>? param) => (mActor, this.eventType, this.param) = (actor, eventType, param);

    public void Process()
    {
        if (PLAYER.hudTargetActor.OrNull()?.GetId() != mActor.GetId())
        {
            End();
            return;
        }
        timer += Time.Delta;
        if (timer < Interval) return;
        timer = 0;
        var player = PLAYER.CurrentActor;
        if (player == null) return;
        // The table holds the square.
        var isNear = Vec2.DisPower(mActor.Position, player.Position) < CFG.TargetHudVisibleDis;
        if (mActor.targetHudVisible)
        {
            if (!isNear) End();
        }
        else if (isNear && param is { Count: > 0 })
        {
            EventManager.Dispatch(eventType, param);
            mActor.targetHudVisible = true;
        }
    }

    public void SetDisable()
    {
        mActor.targetHudVisible = false;
        EventManager.Dispatch(EventConst.HIDE_TARGET_HUD, mActor.GetId());
    }

    void End()
    {
        enabled = false;
        SetDisable();
    }
}
