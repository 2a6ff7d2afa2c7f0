using CustomEventSystem;

namespace Formation;

/// <summary>A finger picks a hero up, carries him over the floor, and drops him on a tile or taps him away.</summary>
sealed class HeroDrag(FormationController stage)
{
    const float Reach = 60;
    /// <summary>Seconds up to which a touch is a tap.</summary>
    const float Tap = 0.1f;
    const int Nobody = -1;

    readonly List<Hit> hits = [];
    LineUpHero? curSelectHero;
    /// <summary>Who stands on the held one's place meanwhile.</summary>
    LineUpHero? passed;
    FormationGrid? curSelectGrid;
    int curFingerId = Nobody;
    float touchDownTime;
    bool isNew;

    public LineUpHero? Hero => curSelectHero.OrNull();

    public bool Holds(LineUpHero hero) => curSelectHero == hero;

    /// <summary>Every frame.</summary>
    public void ProcessInput()
    {
        var isHeld = false;
        var goesOn = stage.isInputSwitch;
        for (var i = 0; i < InputManager.GetTouchCount(); i++)
        {
            InputManager.GetTouchMsg(i, out var touch);
            if (touch == null || curFingerId != Nobody && touch.fingerId != curFingerId) continue;
            if (goesOn) goesOn = Take(touch);
            isHeld |= touch.Type != TouchType.None;
        }
        // Cancelled, or lost with the window's focus.
        if (!isHeld) End();
    }

    /// <summary>The finger comes from elsewhere, with somebody new: on his way nobody makes room.</summary>
    public void Bring(LineUpHero hero, int finger)
    {
        End();
        Hold(hero, finger);
        (isNew, touchDownTime) = (true, float.NegativeInfinity);
    }

    /// <summary>The hero goes back to his tile.</summary>
    public void End()
    {
        if (curFingerId == Nobody) return;
        Unlight();
        if (Hero != null) Hero.SetParentGrid(stage.positionGrid[Hero.CurPosIndex]);
        Release();
    }

    /// <returns>Whether other fingers count as well in this frame.</returns>
    bool Take(TouchMsg touch)
    {
        if (touch.Type == TouchType.Down) return !PickUp(touch);
        if (touch.Type == TouchType.None) return true;
        if (Hero == null) return false;
        if (touch.Type == TouchType.Move) Carry(Hero, touch);
        else Drop(Hero);
        return true;
    }

    bool PickUp(TouchMsg touch)
    {
        End();
        if (InterfaceEvents.IsPointerOver(touch.fingerId)) return false;
        Look(touch, CameraLayer.ACTOR_LAYER);
        var hero = First<LineUpHero>(null);
        if (hero == null) return false;
        Hold(hero, touch.fingerId);
        return true;
    }

    void Hold(LineUpHero hero, int finger)
    {
        curSelectHero = hero;
        Light(hero.CurPosIndex);
        (curFingerId, touchDownTime, isNew) = (finger, Time.Now, false);
    }

    // Whom the hand is over shows only while everybody stands on his own place.
    void Carry(LineUpHero hero, TouchMsg touch)
    {
        var at = hero.Transform.Position;
        var other = passed.OrNull();
        if (other != null) SwapHero(other);
        var home = stage.positionGrid[hero.CurPosIndex];
        hero.SetParentGrid(home);
        // Beside all places a free one stays chosen, but nobody has to make room any more.
        Aim(hero, Below(hero, touch) ?? (other == null ? curSelectGrid : null) ?? home);
        Look(touch, CameraLayer.TOK_LAYER);
        hero.Transform.Position = hits.Count > 0 ? hits[0].Point with { Y = at.Y } : at;
    }

    FormationGrid? Below(LineUpHero hero, TouchMsg touch)
    {
        Look(touch, CameraLayer.ACTOR_LAYER);
        if (!isNew && First(hero) is { } other) return stage.positionGrid[other.CurPosIndex];
        var isHome = First<LineUpHero>(null) != null;
        Look(touch, CameraLayer.FORMATION_GRID_LAYER);
        var grid = First<FormationGrid>(null) ?? (isHome ? stage.positionGrid[hero.CurPosIndex] : null);
        return isNew && grid?.CurHero.OrNull() is { } owner && owner != hero ? null : grid;
    }

    /// <summary>Whoever stands there makes room as long as the hand is over his place.</summary>
    void Aim(LineUpHero hero, FormationGrid grid)
    {
        Light(grid.PosIndex);
        passed = grid.IsEmpty() || grid.CurHero == hero ? null : grid.CurHero;
        if (passed != null) SwapHero(passed);
    }

    void SwapHero(LineUpHero hero)
    {
        var place = hero.CurPosIndex;
        hero.SetParentGrid(stage.positionGrid[Hero!.CurPosIndex]);
        Hero.SetParentGrid(stage.positionGrid[place]);
    }

    void Drop(LineUpHero hero)
    {
        var isTapped = Time.Now - touchDownTime <= Tap && stage.GetLineUpHeroCount() > 1;
        // Somebody new may be taken back to where he came from.
        if (isTapped || isNew && InterfaceEvents.IsPointerOver(curFingerId))
        {
            var id = FormationController.IdOf(hero);
            End();
            stage.RemoveHero(id);
            if (isTapped) EventManager.Dispatch(EventConst.UI_CANCLE_FORMATION_HERO, id);
            return;
        }
        if (curSelectGrid != null)
        {
            stage.positionGrid[hero.CurPosIndex].SetHero(null);
            hero.SetParentGrid(curSelectGrid);
        }
        End();
    }

    void Light(int index)
    {
        if (curSelectGrid == stage.positionGrid[index]) return;
        Unlight();
        curSelectGrid = stage.positionGrid[index];
        curSelectGrid.SetSelectEffect();
    }

    void Unlight()
    {
        if (curSelectGrid != null) curSelectGrid.CancleSelect();
        curSelectGrid = null;
    }

    void Release() => (curSelectHero, passed, curFingerId) = (null, null, Nobody);

    void Look(TouchMsg touch, int layer)
    {
        hits.Clear();
        if (stage.curCamera == null) return;
        var (origin, direction) = stage.curCamera.ScreenToRay(new(touch.Position.X, touch.Position.Y));
        Physics.RayAll(new(origin, direction), Reach, 1 << layer, hits);
    }

    /// <summary>The nearest other one that was hit: the collider lies right below him.</summary>
    T? First<T>(T? but) where T : Component
    {
        foreach (var hit in hits)
        {
            var found = hit.Transform.Parent.OrNull()?.Object.Get<T>();
            if (found != null && found != but) return found;
        }
        return null;
    }
}
