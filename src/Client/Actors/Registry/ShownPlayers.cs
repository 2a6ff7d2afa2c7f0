/// <summary>Which of the other players and of their heroes show, where there are too many.</summary>
sealed class ShownPlayers(CharacterManager manager)
{
    /// <summary>The local player first, then the others in the order in which they got their place.</summary>
    public readonly List<int> mActorShowList = [];

    /// <summary>Those who live in a town, and take no player's place.</summary>
    static bool IsResident(ActorInfo? info) => info is { uid: < 0 };

    public bool Shows(ActorInfo info) => IsResident(info) || mActorShowList.Contains(info.id);

    // Where players fight each other nobody strikes unseen.
    static bool IsFight
    {
        get
        {
            var map = MapManager.Inst;
            return map.PvpType == PvpType.Person || map.IsArenaBattle() || map.IsPlayVideoMap();
        }
    }

    bool IsFull => mActorShowList.Count > SettingConfig.PlayerShownLimit && !IsFight;

    /// <summary>Whether a hero is one of those whom the player doesn't want to see.</summary>
    public static bool IsUnwanted(ActorInfo hero) => !SettingConfig.ShowOtherPartner && !IsFight && !hero.IsOwnActor(PLAYER.CurrentActorInfo);

    /// <param name="afterRemoval">The id has just lost its place, which goes to the next hidden player.</param>
    public void CheckLimitToShowPC(int id, bool afterRemoval)
    {
        if (IsFull) return;
        if (!afterRemoval)
        {
            if (!IsResident(manager.GetActorInfo(id)) && !mActorShowList.Contains(id)) Show(id);
            return;
        }
        foreach (var (next, actor) in manager.ActorList)
        {
            if (next == id || actor == null || !actor.Info.IsPC || Shows(actor.Info) || manager.IsRemoveActor(next)) continue;
            Show(next);
            return;
        }
    }

    public void RemoveShowPC(int id)
    {
        mActorShowList.Remove(id);
        CheckLimitToShowPC(id, true);
    }

    /// <summary>Whoever comes under a new id keeps the place.</summary>
    public void Rename(int id, int newId)
    {
        var place = mActorShowList.IndexOf(id);
        if (place >= 0) mActorShowList[place] = newId;
    }

    public void UpdateShowPCLimit()
    {
        var own = PLAYER.CurrentActorInfo.id;
        foreach (var id in mActorShowList)
        {
            var actor = manager.GetActorById(id);
            if (id != own && actor != null) actor.SetActorActiveByLimit(false);
        }
        mActorShowList.Clear();
        mActorShowList.Add(own);
        foreach (var (id, actor) in manager.ActorList)
        {
            if (IsFull) return;
            if (actor != null && actor.Info.IsPC && !manager.IsRemoveActor(id)) CheckLimitToShowPC(id, false);
        }
    }

    public void CheckShownOtherPartner()
    {
        foreach (var actor in manager.ActorList.Values)
            if (actor != null && actor.Info.IsHero && !actor.Info.IsOwnActor(PLAYER.CurrentActorInfo)) actor.SetActorActiveByLimit(!IsUnwanted(actor.Info));
    }

    void Show(int id)
    {
        mActorShowList.Add(id);
        var actor = manager.GetActorById(id);
        if (actor != null) actor.SetActorActiveByLimit(true);
    }
}
