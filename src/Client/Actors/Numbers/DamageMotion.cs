/*
 * Chooses and starts the motion of one floating number and tells how long it lasts. Play undoes
 * what the last use of the pooled object left, looks which part the template has, text, picture or
 * region, and calls the method for the kind. Those methods set the starting state and hand
 * targets, times and waits to DamageTipsAnimation, which does the moving in later frames. The
 * returned seconds go to DamageTips.DoAnimation, which has the object recycled after them, so they
 * must cover the longest animation started.
 */
using Engine;

/// <summary>How each kind of number moves. Places are in interface units, times in seconds.</summary>
static class DamageMotion
{
    /// <returns>When the number is over; 0 for no such kind.</returns>
    public static float Play(DamageTips tips, DamageTipsAnimation anim, DamageEffectType kind, bool isLeft)
    {
        if (kind is <= DamageEffectType.NONE or > DamageEffectType.BUFF) return 0;
        Reset(tips);
        var (text, image, region) = (tips.damageText, tips.damageImage, tips.regionBuff);
        // DamageTips.OnCreate fills one part at most, so the first that is there decides. A kind
        // that does not fit the part gives 0.
        if (text != null)
            return kind switch
            {
                DamageEffectType.PLAYER_HURT => PlayerHurt(text, anim, isLeft),
                DamageEffectType.PLAYER_CRI => PlayerCri(text, anim, isLeft),
                DamageEffectType.ENEMY_HURT => EnemyHurt(text, anim, isLeft),
                DamageEffectType.ENEMY_CRI => EnemyCri(text, anim, isLeft),
                DamageEffectType.PLAYER_ADD_HP => AddHp(text, anim, 0.4f, 0.3f, 0),
                DamageEffectType.ENEMY_ADD_HP => AddHp(text, anim, 0, 0.4f, 0.3f),
                _ => 0,
            };
        if (image != null)
            return kind switch
            {
                DamageEffectType.PLAYER_MISS or DamageEffectType.PLAYER_IMMUNE => Picture(image, anim, new(0, 20, 0), 200, 0.9f),
                DamageEffectType.ENEMY_MISS or DamageEffectType.ENEMY_IMMUNE => Picture(image, anim, new(-30, 0, 0), 90, 0.5f),
                _ => 0,
            };
        if (region == null) return 0;
        var own = tips.Transform.LocalPosition;
        return kind switch
        {
            >= DamageEffectType.PLAYER_BLEED and <= DamageEffectType.PLAYER_POISON => ContinueHurt(region, anim, -40, 80),
            >= DamageEffectType.ENEMY_BLEED and <= DamageEffectType.ENEMY_POISON => ContinueHurt(region, anim, 50, 150),
            DamageEffectType.UPDATENATURE or DamageEffectType.UPDATEENERGY => Label(region, anim, own + new Vector3(0, 100, 0), 0.5f, 0.2f, 0.5f),
            DamageEffectType.BUFF => Label(region, anim, own - new Vector3(0, 150, 0), 0.9f, 0.6f, 1.1f),
            _ => 0,
        };
    }

    static void Reset(DamageTips tips)
    {
        if (tips.damageText != null)
        {
            tips.damageText.Transform.LocalPosition = default;
            // PlayFadeAnimation starts from the alpha it finds, and the last run may have ended at
            // 0.1. The critical motions set no colour of their own and rely on this.
            tips.damageText.Color = tips.damageText.Color.WithAlpha(1);
        }
        else if (tips.damageImage != null) (tips.damageImage.Transform.LocalPosition, tips.damageImage.Color) = (default, Color.White);
        else if (tips.regionBuff != null) tips.regionBuff.LocalPosition = default;
    }

    static float PlayerHurt(Label text, DamageTipsAnimation anim, bool isLeft)
    {
        var part = text.Transform;
        // Set before the arc begins, because PlayParabolaMove takes the present place as its
        // start.
        part.LocalPosition = new(0, -90, 0);
        text.Color = DamageTips.playerHurtColor;
        anim.PlayParabolaMove(part, new(isLeft ? -80 : 80, 5 + Chance.Below(15), 0), 0.6f, 0.4f);
        ScaleTwice(part, anim, new(1, 1.5f, 1), 0.2f, new(0.7f), 0.1f);
        anim.PlayFadeAnimation(text, 0.1f, 0.6f, 0.3f);
        return 0.9f;
    }

    static float PlayerCri(Label text, DamageTipsAnimation anim, bool isLeft)
    {
        var part = text.Transform;
        (part.LocalPosition, part.LocalScale) = (new(0, -90, 0), Vector3.One);
        // Starting at -90, the arc peaks 40 * 1.4 = 56 higher, at -34, and ends at -50.
        anim.PlayParabolaMove(part, new(isLeft ? -100 : 100, 40, 0), 0.6f, 0.4f);
        ScaleTwice(part, anim, new(1, 1.5f, 1), 0.2f, Vector3.One, 0.1f);
        anim.PlayFadeAnimation(text, 0.1f, 0.6f, 0.3f);
        return 1;
    }

    static float EnemyHurt(Label text, DamageTipsAnimation anim, bool isLeft)
    {
        var part = text.Transform;
        Scatter(part, isLeft);
        var scale = part.LocalScale;
        // Begins squashed, then stretches to 2 and settles at 1. X and Z keep the scale read
        // above, which is why it is read before this line.
        part.LocalScale = scale with { Y = 0.3f };
        text.Color = Color.White;
        anim.PlayParabolaMove(part, new(isLeft ? -100 : 100, 40 + Chance.Below(20), 0), 0.6f, 0.3f);
        ScaleTwice(part, anim, scale with { Y = 2 }, 0.2f, scale with { Y = 1 }, 0.1f);
        anim.PlayFadeAnimation(text, 0.1f, 0.55f, 0.35f);
        return 0.9f;
    }

    static float EnemyCri(Label text, DamageTipsAnimation anim, bool isLeft)
    {
        var part = text.Transform;
        // Comes before the move, whose end is counted from the scattered place.
        Scatter(part, isLeft);
        part.LocalScale = default;
        anim.PlayLocalMove(part, part.LocalPosition + new Vector3(0, 80 + Chance.Below(40), 0), 0.2f);
        // The callback runs when the growth is over, after 0.2 seconds. The fade then waits 0.2
        // and takes 0.2, so the text is gone at about 0.6, within the 1 second returned.
        anim.PlayScaleAnimation(part, new(1.4f), 0.2f, 0, () =>
        {
            anim.PlayScaleAnimation(part, Vector3.One, 0.05f);
            part.ShakePosition(0.2f, new(10, 10, 0), 50).After(0.05f);
            anim.PlayFadeAnimation(text, 0, 0.2f, 0.2f);
        });
        return 1;
    }

    static float AddHp(Label text, DamageTipsAnimation anim, float alpha, float fade, float delay)
    {
        text.Color = DamageTips.actorCureColor;
        anim.PlayLocalMove(text.Transform, new(0, 100, 0), 0.7f);
        // For players the text sinks to 0.4 within 0.3 seconds and stays so until it is recycled;
        // for enemies it waits 0.3 and reaches 0 at 0.7.
        anim.PlayFadeAnimation(text, alpha, fade, delay);
        return 0.7f;
    }

    static float Picture(Image image, DamageTipsAnimation anim, Vector3 from, float rise, float time)
    {
        image.Transform.LocalPosition = from;
        anim.PlayLocalMove(image.Transform, from + new Vector3(0, rise, 0), time);
        // With the word beside it.
        var group = image.Object.Get<CanvasGroup>();
        if (group == null) anim.PlayFadeAnimation(image, 0, time);
        else
        {
            // Reset does not touch the group, and the last run may have left it at 0.
            group.Alpha = 1;
            anim.PlayFadeAnimation(group, 0, time);
        }
        return time;
    }

    static float ContinueHurt(Transform region, DamageTipsAnimation anim, float from, float to)
    {
        (region.LocalScale, region.LocalPosition) = (default, new(0, from, 0));
        Label(region, anim, new(0, to, 0), 0.5f, 0.2f, 0.5f);
        var group = region.Object.Get<CanvasGroup>();
        if (group == null) return 0.5f;
        group.Alpha = 1;
        anim.PlayFadeAnimation(group, 0, 0.5f);
        return 0.5f;
    }

    static float Label(Transform region, DamageTipsAnimation anim, Vector3 to, float time, float growth, float life)
    {
        anim.PlayLocalMove(region, to, time);
        // For a buff the scaling ends with the move, at 0.6 + 0.3 = 0.9 seconds, and for the rest
        // of its 1.1 it stands still.
        ScaleTwice(region, anim, new(1.2f), growth, Vector3.One, 0.3f);
        return life;
    }

    /// <summary>
    /// Scaling has a single clock, so the second step has to start from the completion of the
    /// first; begun together, it would replace it.
    /// </summary>
    static void ScaleTwice(Transform part, DamageTipsAnimation anim, Vector3 first, float firstTime, Vector3 then, float thenTime) =>
        anim.PlayScaleAnimation(part, first, firstTime, 0, () => anim.PlayScaleAnimation(part, then, thenTime));

    // So that many at once don't lie on one another. A shot of the camera shrinks the whole node, so the canvas tells what a unit is.
    static void Scatter(Transform part, bool isLeft) =>
        part.LocalPosition += new Vector3(isLeft ? -4 + Chance.Below(4) : Chance.Below(5), Chance.Between(-1, 2), 0) / 10 / UGUIRoot.Inst.Transform.WorldScale;
}
