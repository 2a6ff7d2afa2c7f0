/*
 * Places the sheet named Bang at one side of the screen and has the layouts adapt to it. A caller
 * sets the public fields, then calls the method that applies them. Size, side and visibility are
 * applied only while CFG.notchDebug is on, which SetTestState copies from flag. Each of them ends
 * in Adapt, which renews the adapter's size before listeners hear of it.
 */
using System.Linq;
using CustomEventSystem;

/// <summary>Paints a notch over the interface, so that layouts can be tried without such a phone.</summary>
public class NotchController : Script
{
    const float UsualWidth = 130, UsualHeight = 550, LeastHeight = .2f;

    public enum State { Show = 1, Hide = 2 }
    public enum Dir { Left = 1, Right = 2 }

    public bool flag;
    public State state = State.Hide;
    /// <summary>The model whose notch is shown.</summary>
    public string notchMode = "";
    public Dir dir = Dir.Right;
    public float height = UsualHeight;
    public Sprite? sprite;

    readonly Dictionary<string, Data> bangSizeDic = [];
    Image? bang;
    RectTransform? bangRect;

    protected override void OnCreate()
    {
        bangRect = Transform.Find("Bang") as RectTransform;
        bang = bangRect.OrNull()?.Object.Get<Image>();
        ShowBang(false);
    }

    public List<string> GetNotchConfig()
    {
        // Filled on first use and tried again while empty, so a table that arrives later is still
        // found.
        if (bangSizeDic.Count == 0 && DataListManager.Inst.GetDataList("NotchAdapter") is { } table)
            foreach (var row in table.AllData.Values) bangSizeDic[row.Name] = row;
        return [.. bangSizeDic.Keys];
    }

    public void SetNotchSize()
    {
        if (!CFG.notchDebug) return;
        _ = GetNotchConfig();
        // A height below 0.2 counts as not set: 0.1 becomes 550.
        if (height < LeastHeight) height = UsualHeight;
        if (bangRect != null) bangRect.Size = new(bangSizeDic.GetValueOrDefault(notchMode)?.GetFloat("size") ?? UsualWidth, height);
        Adapt();
    }

    public void SetBangDir()
    {
        if (!CFG.notchDebug) return;
        // Pivot and anchors share the middle of one edge, x 1 for right and 0 for left, so
        // position zero sets the sheet flush against it.
        if (bangRect != null && dir is Dir.Left or Dir.Right)
            bangRect!.Pivot = bangRect.AnchorMin = bangRect.AnchorMax = new(dir == Dir.Right ? 1 : 0, .5f);
        if (bangRect != null) bangRect.AnchoredPosition = default;
        Adapt();
    }

    public void SetBangState()
    {
        if (!CFG.notchDebug) return;
        ShowBang(state == State.Show);
        Adapt();
    }

    public void SetTestState()
    {
        CFG.notchDebug = flag;
        if (flag) return;
        ShowBang(false);
        Tell();
    }

    public void SetBangSprite()
    {
        if (bang != null) bang.Sprite = sprite;
    }

    void ShowBang(bool visible) => bang.OrNull()?.Object.SetActive(visible);

    void Adapt()
    {
        UIAdapterUtil.InitAdapterSize();
        Tell();
    }

    /// <summary>
    /// Listeners get only the side, 1 or 2, also when the notch is hidden.
    /// </summary>
    void Tell() => EventManager.Dispatch(EventConst.ON_NOTCH_MASK, (int)dir);
}
