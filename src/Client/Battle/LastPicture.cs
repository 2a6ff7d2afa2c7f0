namespace Battle;

/// <summary>How a won battle is remembered: all look at the player, and the fallen come to their knees and rise.</summary>
[RunOrder(PictureOrder.LastPicture)]
public class LastPicture : Script
{
    /// <summary>Real seconds: until the last blow has been seen.</summary>
    const float Wait = 1.3f;
    /// <summary>Of the clip in which somebody kneels, for one who is hurt; where in it he already kneels, and the way there as a share of it.</summary>
    const float Slowly = .45f, Kneeling = .2f, Rising = .35f;

    float left;
    bool isTaken;

    /// <summary>From then on the fallen are seen again.</summary>
    internal static bool IsBegun => BattleManager.Inst.OrNull()?.Object.Get<LastPicture>() is { Enabled: true };

    public void Begin() => (left, isTaken, Enabled) = (Wait, false, true);

    protected override void OnLateUpdate()
    {
        left -= Time.UnscaledDelta;
        var eye = Camera.Main;
        if (left > 0 || eye == null) return;
        foreach (var hero in CharacterManager.Inst.GetMyHeroActors().Values)
        {
            if (hero == null || !hero.IsCreatedModel()) continue;
            // The view goes on until all have room in it.
            var way = eye.Transform.Position - hero.Transform.Position;
            hero.SetForward(way.X, way.Z);
            if (isTaken) continue;
            if (hero.IsAlive()) hero.PlayAnim("win", true, false);
            else Rise(hero);
        }
        isTaken = true;
    }

    static void Rise(Actor hero)
    {
        if (hero.mAnimator == null) return;
        hero.mAnimator.Speed = Slowly;
        hero.mAnimator.CrossFade("collect", Rising, 0, Kneeling);
    }
}
