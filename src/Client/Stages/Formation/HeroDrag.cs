using CustomEventSystem;

namespace Formation;

/// <summary>A finger picks a hero up, carries him over the floor, and drops him on a tile or taps him away.</summary>
sealed class HeroDrag(FormationController stage)
{
    const float Reach = 60;
    /// <summary>Seconds up to which a touch is a tap.</summary>
    const float Tap = 0.1f;
    /// <summary>Pixels that a finger may tremble while it taps.</summary>
    const float Tremble = 10;
    const int Nobody = -1;

    readonly List<Hit> hits = [];
    LineUpHero? curSelectHero;
    FormationGrid? curSelectGrid;
    int curFingerId = Nobody;
    float touchDownTime;
    int touchDownFrame;
    Vector3 touchDownPlace;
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
        isNew = true;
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
        var isTapped = touch.Type == TouchType.Up && IsTap(touch);
        // Also in the end: since the last frame the finger has moved on.
        if (!isTapped) Carry(Hero, touch);
        if (touch.Type == TouchType.Up) Drop(Hero, isTapped);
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
        (touchDownFrame, touchDownPlace) = (Time.FrameCount, touch.Position);
        return true;
    }

    // On a slow machine the shortest touch takes longer.
    bool IsTap(TouchMsg touch) => !isNew && Vector3.Distance(touch.Position, touchDownPlace) < Tremble
        && (Time.Now - touchDownTime <= Tap || Time.FrameCount - touchDownFrame == 1);

    void Hold(LineUpHero hero, int finger)
    {
        curSelectHero = hero;
        Light(hero.CurPosIndex);
        (curFingerId, touchDownTime, isNew) = (finger, Time.Now, false);
    }

    void Carry(LineUpHero hero, TouchMsg touch)
    {
        Look(touch, CameraLayer.ACTOR_LAYER);
        var other = isNew ? null : First(hero);
        if (other != null) SwapHero(other);
        else
        {
            Look(touch, CameraLayer.FORMATION_GRID_LAYER);
            var grid = First(curSelectGrid);
            if (grid != null) Aim(hero, grid);
        }
        Look(touch, CameraLayer.TOK_LAYER);
        if (hits.Count > 0) hero.Transform.Position = hits[0].Point with { Y = hero.Transform.Position.Y };
    }

    void Aim(LineUpHero hero, FormationGrid grid)
    {
        if (grid.IsEmpty() || grid.CurHero == hero) Light(grid.PosIndex);
        else if (!isNew) SwapHero(grid.CurHero!);
    }

    void SwapHero(LineUpHero hero)
    {
        var place = hero.CurPosIndex;
        hero.SetParentGrid(stage.positionGrid[Hero!.CurPosIndex]);
        Hero.SetParentGrid(stage.positionGrid[place]);
        Light(place);
    }

    void Drop(LineUpHero hero, bool isTapped)
    {
        isTapped &= stage.GetLineUpHeroCount() > 1;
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
        Unlight();
        curSelectGrid = stage.positionGrid[index];
        curSelectGrid.SetSelectEffect();
    }

    void Unlight()
    {
        if (curSelectGrid != null) curSelectGrid.CancleSelect();
        curSelectGrid = null;
    }

    void Release() => (curSelectHero, curFingerId) = (null, Nobody);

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
