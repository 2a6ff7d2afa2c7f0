/// <summary>A list that opens above all else and closes with a click beside it. Its entries stand in the template.</summary>
public class CustomDropdown : Script
{
    // Of the click catcher, so that it covers any screen.
    const float MaskSize = 10000;

    static CustomDropdown? lastOpen;

    /// <summary>A click on an entry closes the list.</summary>
    public bool isSelectAndHide = true;
    public SceneObject? dropdownPanel;
    /// <summary>Opens and closes with a short move.</summary>
    public bool IsUIAnimation;
    /// <summary>Gets the index of the chosen entry.</summary>
    public Action<int>? onValueChanged;
    public Action? onHide;

    readonly List<CustomDropdownItem> options = [];
    readonly DropdownMove move = new();
    SceneObject? maskRect;
    UIDepth mDepth = null!;
    /// <summary>Relative to the panel: closed and open.</summary>
    int mOrder = 1, maxOrder = 29;
    int curSelectedIndex = -1;
    /// <summary>The listener is just being told of it.</summary>
    int choice = -1;
    /// <summary>Asked for before the entries were known.</summary>
    int delaySetIndex = -1;

    /// <returns>False when no list is open.</returns>
    public static bool CloseOpen()
    {
        if (lastOpen == null || !lastOpen.IsRunning || !lastOpen.maskRect!.ActiveSelf) return false;
        lastOpen.OnClickMask();
        return true;
    }

    public void ChangeVisible()
    {
        if (dropdownPanel != null) SetVisible(!dropdownPanel.ActiveSelf, true);
    }

    /// <summary>Collects the entries again.</summary>
    public void UpdateDropdownOption()
    {
        options.Clear();
        if (dropdownPanel == null) return;
        foreach (var item in dropdownPanel.AllInChildren<CustomDropdownItem>(true))
        {
            if (!item.isActiveItem) continue;
            item.index = options.Count;
            item.onOptionSelected = OnOptionSelected;
            options.Add(item);
        }
    }

    public void ResetCurSelect()
    {
        Option(curSelectedIndex)?.OnUnselect();
        curSelectedIndex = -1;
    }

    public void SetCurSelected(int index)
    {
        if (index < 0) return;
        if (options.Count > 0) OnOptionSelected(index, false);
        else delaySetIndex = index;
    }

    public void SetVisible(bool isVisible, bool isClick)
    {
        if (dropdownPanel == null || maskRect == null) return;
        if (isVisible)
        {
            lastOpen = this;
            maskRect.SetActive(true);
            dropdownPanel.SetActive(true);
            OnShowAnimDone();
        }
        else
        {
            if (onHide != null)
            {
                if (isClick) Play("UI_general_manu");
                onHide();
            }
            OnHideAnimDone();
        }
        OnSetDepth(isVisible ? maxOrder : mOrder);
    }

    public void OnOptionSelected(int index, bool isClick)
    {
        if (index == (choice < 0 ? curSelectedIndex : choice))
        {
            SetVisible(false, isClick);
            return;
        }
        var stays = Tell(index);
        if (options.Count == 0) return;
        if (stays)
        {
            if (index != curSelectedIndex) Option(curSelectedIndex)?.OnUnselect();
            curSelectedIndex = index;
            Option(index)?.OnSelect();
        }
        if (!isClick || !isSelectAndHide) return;
        SetVisible(false, true);
        Play("UI_general_pitchonbox");
    }

    public void SetItemActive(bool state)
    {
        foreach (var option in options)
            if (option != null) option.Object.SetActive(state);
    }

    public void OnSetDepth(int order) => mDepth.Order = order;

    protected override void OnCreate()
    {
        CreateMask();
        TakeDepth();
        UpdateDropdownOption();
        if (delaySetIndex >= 0)
        {
            var index = delaySetIndex;
            delaySetIndex = -1;
            SetCurSelected(index);
        }
    }

    /// <returns>False when the listener has made a choice of its own, which stays.</returns>
    bool Tell(int index)
    {
        choice = index;
        try
        {
            onValueChanged?.Invoke(index);
            return choice == index;
        }
        finally
        {
            choice = -1;
        }
    }

    void OnClickMask() => SetVisible(false, true);

    void CreateMask()
    {
        maskRect = SceneObject.Create<RectTransform>("_DropDownMask", Transform);
        maskRect.Layer = Layers.Number("UI");
        maskRect.Transform.SetAsFirstSibling();
        ((RectTransform)maskRect.Transform).Place(new Vector2(0.5f), default, new Vector2(MaskSize));
        maskRect.Add<NoDrawingRayCast>();
        UIEventListener.Get(maskRect).onClick = _ => OnClickMask();
        maskRect.SetActive(false);
    }

    void TakeDepth()
    {
        var depth = Object.Get<UIDepth>();
        if (depth != null) mOrder = depth.order;
        mDepth = Object.GetOrAdd<UIDepth>();
        if (depth == null) mDepth.Order = mOrder;
        // Its own canvas would be deaf without.
        Object.GetOrAdd<CanvasHits>();
    }

    // These two begin the moves, whatever their names say.
    void OnShowAnimDone()
    {
        EndMove();
        if (!IsUIAnimation) return;
        SetItemActive(false);
        move.Open(dropdownPanel!, () => SetItemActive(true));
    }

    void OnHideAnimDone()
    {
        EndMove();
        if (!IsUIAnimation)
        {
            Hide();
            return;
        }
        SetItemActive(false);
        move.Close(dropdownPanel!, () =>
        {
            Hide();
            SetItemActive(true);
        });
    }

    void EndMove()
    {
        if (move.End(dropdownPanel!)) SetItemActive(true);
    }

    void Hide()
    {
        dropdownPanel!.SetActive(false);
        maskRect!.SetActive(false);
    }

    CustomDropdownItem? Option(int index) => index >= 0 && index < options.Count ? options[index].OrNull() : null;

    static void Play(string cue)
    {
        if (SoundManager.Inst != null) SoundManager.Inst.PlayCue(cue);
    }
}
