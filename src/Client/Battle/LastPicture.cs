namespace Battle;

/// <summary>How a won battle is remembered: all look at the player, and the fallen come to their knees and rise.</summary>
public class LastPicture : Script
{
    /// <summary>Real seconds: until the last blow has been seen.</summary>
    const float Wait = 1.3f;
    /// <summary>Of the clip in which somebody kneels, for one who is hurt; where in it he already kneels, and the way there as a share of it.</summary>
    const float Slowly = .45f, Kneeling = .2f, Rising = .35f;

    float left;

    public void Begin() => (left, Enabled) = (Wait, true);

    protected override void OnUpdate()
    {
        left -= Time.UnscaledDelta;
        if (left > 0) return;
        Enabled = false;
        var eye = Camera.Main;
        if (eye == null) return;
        foreach (var hero in CharacterManager.Inst.GetMyHeroActors().Values)
        {
            if (hero == null || !hero.IsCreatedModel()) continue;
            var way = eye.Transform.Position - hero.Transform.Position;
            hero.SetForward(way.X, way.Z);
            if (hero.IsAlive()) hero.PlayAnim("win", true, false);
            else Rise(hero);
        }
    }

    static void Rise(Actor hero)
    {
        if (hero.mAnimator == null) return;
        hero.mAnimator.Speed = Slowly;
        hero.mAnimator.CrossFade("collect", Rising, 0, Kneeling);
    }
}
