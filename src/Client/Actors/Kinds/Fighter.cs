using Engine;

/// <summary>Whoever can fight: with skills, and with souls that move along.</summary>
public abstract class Fighter : Actor
{
    public override void StartFighting()
    {
        base.StartFighting();
        InitSkillManager();
    }

    public override void PlayAnimDelay(string name, float delay, AnimStart? start, AnimDone? done, AnimDone? breakDone)
    {
        base.PlayAnimDelay(name, delay, start, done, breakDone);
        PlaySoulAnimDelay(name, delay, null, null, null);
    }
}
