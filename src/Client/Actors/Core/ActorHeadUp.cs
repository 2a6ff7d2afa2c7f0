/// <summary>What floats over the head: titles, life bar and target mark. Each is made when first needed and then kept.</summary>
sealed class ActorHeadUp(Actor actor) : ActorSide(actor)
{
    /// <summary>
    /// May be called again at will. If Create gives nothing, the field stays null and the next call
    /// tries once more.
    /// </summary>
    public void CreateTitleManager()
    {
        if (actor.mTitleManager != null) return;
        actor.mTitleManager = Create<TitleManager>(TitleManager.ActorTitleNode);
        UpdateTitlePosition();
    }

    /// <summary>
    /// Brings whatever exists to the actor's place. Each creation ends with this call, so a new
    /// piece does not wait for the next movement to be placed.
    /// </summary>
    public void UpdateTitlePosition()
    {
        var position = actor.Transform.Position;
        if (actor.mTitleManager != null) actor.mTitleManager.BindPosition(position);
        if (actor.lifeBar != null) actor.lifeBar.BindPosition(position);
        if (actor.targetMark != null) actor.targetMark.BindPosition(position);
    }

    /// <summary>
    /// Switches off the life bar alone; title and mark stay. The bar is kept, so UpdateLifeBar goes
    /// on writing to it.
    /// </summary>
    public void HideActorTitle()
    {
        if (actor.lifeBar != null) actor.lifeBar.Object.SetActive(false);
    }

    public void UpdatePCActorName(string name)
    {
        // Stored first, because CreateTitle is given only the kind of title, and stored even when
        // there is no title manager yet.
        Info.name = name;
        if (actor.mTitleManager != null) actor.mTitleManager.CreateTitle(TitleType.Title_PC);
    }

    public void ShowWorldEmoji(int id, bool isVanish)
    {
        if (actor.mTitleManager == null) return;
        // The emoji's title is created before ShowEmoji is asked to fill it.
        actor.mTitleManager.CreateTitle(TitleType.Title_WorldEmoji);
        actor.mTitleManager.ShowEmoji(id, isVanish);
    }

    public void HideWorldEmoji()
    {
        if (actor.mTitleManager != null) actor.mTitleManager.HideEmoji();
    }

    public void ShowWorldTitle()
    {
        if (actor.mTitleManager != null) actor.mTitleManager.CreateTitle(TitleType.Title_PCTitle);
    }

    public void GetHpFromPool()
    {
        // ActorBuffs asks for the bar with each buff that shows one, so an existing bar is left
        // alone.
        if (actor.lifeBar != null) return;
        actor.lifeBar = Create<LifeBar>(TitleManager.ActorTitleNode);
        UpdateTitlePosition();
    }

    public void UpdateLifeBar()
    {
        if (actor.lifeBar == null) return;
        // Health and shield come from Info, which must hold the new values before this is called.
        actor.lifeBar.UpdateHp(Info.hp, Info.maxHp);
        actor.lifeBar.UpdateShieldHp(Info.shieldHp, Info.shieldMaxHp);
    }

    public void ShowTargetImage()
    {
        GetMarkFromPool();
        // Still null if there is no UI root or no template, so the check is needed even right
        // after the making.
        if (actor.targetMark != null) actor.targetMark.ShowTargetImage();
    }

    public void HideTargetImage()
    {
        // Hiding never makes a mark, unlike the two methods that show one.
        if (actor.targetMark != null) actor.targetMark.HideTargetImage();
    }

    public void ShowCanAttackImage(bool canAttack)
    {
        GetMarkFromPool();
        if (actor.targetMark != null) actor.targetMark.ShowCanAttack(canAttack);
    }

    public void Destroy()
    {
        // The title manager takes itself down, while bar and mark go with their scene objects. The
        // fields are then cleared so that a later request makes new ones instead of using
        // destroyed ones.
        if (actor.mTitleManager != null) actor.mTitleManager.DestroyTitle();
        if (actor.lifeBar != null) Objects.Destroy(actor.lifeBar.Object);
        if (actor.targetMark != null) Objects.Destroy(actor.targetMark.Object);
        (actor.mTitleManager, actor.lifeBar, actor.targetMark) = (null, null, null);
    }

    void GetMarkFromPool()
    {
        if (actor.targetMark != null) return;
        // The mark hangs under the UI root's container, not under the node that titles and life
        // bars share.
        actor.targetMark = Create<TargetMark>(UGUIRoot.Inst.OrNull()?.RootContainer);
        UpdateTitlePosition();
    }

    // Without an interface nothing floats anywhere.
    T? Create<T>(RectTransform? node) where T : BaseTitle
    {
        if (node == null) return null;
        // The class name is also the template's name: LifeBar is made from
        // "UI/Widget/PlayerHud/LifeBar". Renaming a class without its template breaks this.
        var title = OBJ.CreateObject("UI/Widget/PlayerHud/" + typeof(T).Name, node, true).OrNull()?.Get<T>();
        if (title == null) EngineLog.Error($"There is no template UI/Widget/PlayerHud/{typeof(T).Name} with its title");
        else title.Init(actor, actor.modelData?.GetFloat("title_offset_x") ?? 0, actor.modelData?.GetFloat("title_offset_y") ?? 0);
        return title;
    }
}
