using Engine;

/// <summary>The weight of blows: the struck one flinches; a great blow holds time, pushes the camera and throws dust.</summary>
static class Impact
{
    /// <summary>Share of all life that makes a blow a great one; of the greatest bodies nobody takes so much.</summary>
    const float Great = .1f, GreatToHuge = .022f;
    /// <summary>Seconds between two great blows.</summary>
    const float Rest = 1.6f;
    /// <summary>Seconds in which a common strike meets all foes.</summary>
    const float Together = .3f;
    /// <summary>Row of table "CameraShakeConfig_DL".</summary>
    const int Shake = 1;

    static float last = -Rest;

    static Impact() => Statics.Reset(typeof(Impact));

    /// <summary>The strike of a combined skill meets all foes at once and is always a great one; no record tells of each blow.</summary>
    public static void StrikeAll(Actor striker)
    {
        foreach (var actor in CharacterManager.Inst.ActorList.Values)
            if (actor is MonsterActor { Info.IsDead: false }) Strike(actor, striker, 1, true);
    }

    public static void Strike(Actor struck, Actor? striker, long damage, bool isCommon = false)
    {
        if (damage <= 0 || striker == null || !struck.IsCreatedModel() || !struck.Object.ActiveInHierarchy) return;
        var way = (struck.Transform.Position - striker.Transform.Position) with { Y = 0 };
        if (way.LengthSquared() < 1e-4f) return;
        way = Vector3.Normalize(way);
        var isHuge = struck.IsHuge;
        var share = (float)damage / Math.Max(1, struck.GetMaxHp()) / (isHuge ? GreatToHuge : Great);
        if (isCommon)
        {
            share = Math.Max(share, 1);
            Splash(struck, striker);
        }
        var chest = struck.GetDummyByName("Dummy_Hit").Parent;
        if (chest != null && struck.GetDummyByName("Dummy_Hit") != struck.Transform)
            struck.Object.GetOrAdd<Flinch>().Take(chest, way, Math.Clamp(share, .25f, 1) * (isHuge ? .4f : 1));
        if (share < 1 || !struck.Info.IsMonster || Time.RealNow - last < (isCommon ? Together : Rest)) return;
        last = Time.RealNow;
        CharacterManager.Inst.Object.GetOrAdd<Hold>().Begin();
        CameraController.Inst.OrNull()?.BattleCamera.OrNull()?.BeginShake(CameraShakeType.FIXED, Shake);
        if (SceneEffects.Find("Dust") is not { } row) return;
        var dust = SceneEffects.Play(row, null);
        if (dust != null) dust.Transform.Position = struck.Transform.Position;
    }

    // No skill stands behind a common strike that could name its effect.
    static void Splash(Actor struck, Actor striker)
    {
        if (SettingConfig.IsDarken && SettingConfig.DarkenEffectHiden) return;
        var splash = EffectFactory.GetEffect("hit", striker);
        splash.SetTarget(struck);
        splash.Start();
    }

    /// <summary>Whoever falls looks at him who felled him, and so falls away from the stroke.</summary>
    public static void Fell(Actor fallen)
    {
        var last = fallen.Object.Get<Flinch>();
        if (last != null && !fallen.IsHuge) fallen.SetForward(-last.Way.X, -last.Way.Z);
    }
}
