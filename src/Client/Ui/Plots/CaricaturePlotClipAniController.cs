/// <summary>One picture of a comic strip's page: slides or grows into its place.</summary>
public class CaricaturePlotClipAniController : Script
{
    public bool isMoveAni;
    public float moveAniTime;
    public float moveDelay;
    public Vector3 startPos;
    public Vector3 endPos;
    public bool isScaleAni;
    public float scaleAniTime;
    public float scaleDelay;
    public Vector3 startScale;
    public Vector3 endScale;
    /// <summary>The effect stays when the page is over.</summary>
    public bool isEnableEffect;
    public string effectName = "";
    [NotStored] public SceneObject? contentEffObj;

    SpriteRenderer? contentSprite, bgSprite;
    Transform? normalMask;

    /// <summary>
    /// The page calls this on creation, before its mask slides, so that the picture already stands
    /// at its start. When it both moves and grows, only the position is set here; OnPlayerAni sets
    /// the scale.
    /// </summary>
    public void Init()
    {
        contentSprite = Part("content");
        bgSprite = Part("Bg");
        normalMask = Transform.Find("NormalMask");
        if (contentSprite == null) return;
        if (isMoveAni) contentSprite.Transform.LocalPosition = startPos;
        else if (isScaleAni) contentSprite.Transform.LocalScale = startScale;
    }

    /// <summary>
    /// Move and growth run side by side, each with its own delay: a moveDelay of 0.5 and a
    /// moveAniTime of 1 bring the picture to endPos 1.5 after this call.
    /// </summary>
    public void OnPlayerAni()
    {
        if (normalMask != null) normalMask.Object.SetActive(true);
        if (contentSprite == null) return;
        var picture = contentSprite.Transform;
        if (!string.IsNullOrEmpty(effectName))
        {
            contentEffObj = UI.AddEffect(picture, effectName);
            if (contentEffObj != null) contentEffObj.Transform.LocalScale = Vector3.One;
        }
        if (isMoveAni)
        {
            picture.LocalPosition = startPos;
            picture.MoveTo(endPos, moveAniTime).After(moveDelay);
        }
        if (!isScaleAni) return;
        picture.LocalScale = startScale;
        picture.ScaleTo(endScale, scaleAniTime).After(scaleDelay);
    }

    /// <summary>
    /// Lifts picture and background by the same amount as the page lifts its frame, which keeps
    /// their order among themselves: 12 over 10 becomes 112 over 110. It adds to the present order,
    /// so a second call would lift them again; the page's isEnd prevents that.
    /// </summary>
    public void OnEndPlayer()
    {
        if (contentEffObj != null)
        {
            // An effect that stays has to rise with the picture, or the picture would end up above
            // it.
            if (!isEnableEffect) contentEffObj.SetActive(false);
            else if (contentEffObj.Get<UIDepth>() is { } depth) depth.Order += CaricaturePlotAniController.Raise;
        }
        if (contentSprite != null) contentSprite.SortingOrder += CaricaturePlotAniController.Raise;
        if (bgSprite != null) bgSprite.SortingOrder += CaricaturePlotAniController.Raise;
    }

    SpriteRenderer? Part(string child) => Transform.Find(child).OrNull()?.Object.Get<SpriteRenderer>();
}
