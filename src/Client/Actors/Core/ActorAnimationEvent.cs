/// <summary>Stands on the model of the local player's own actor and makes its steps heard.</summary>
public class ActorAnimationEvent : Script
{
    public Actor? actor;

    /// <summary>Called by the clips "run" and "arun" with their name.</summary>
    public void OnRunAnimStart(string animId)
    {
        if (animId is "run" or "arun" && actor != null && actor.IsMyActor) SoundManager.Inst.PlayCue("FT_run_conc");
    }
}
