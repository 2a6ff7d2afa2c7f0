using CustomEventSystem;

/// <summary>Plays named rows of sprites on one image and tells by event when each pass begins and ends.</summary>
public class TowerAnim : Script
{
    [Serializable]
    public struct SpriteData
    {
        public string name;
        public Sprite[] sprite;
        /// <summary>Seconds for each sprite.</summary>
        public float aniSpeed;
        /// <summary>Begins with each pass; empty for none.</summary>
        public string effectName;

        // Scripts make objects by constructors only.
        public SpriteData() => (name, sprite, effectName) = ("", [], "");
    }

    public Image? image;
    public List<SpriteData> list = [];
    /// <summary>Seconds of one pass.</summary>
    [NotStored] public float aniTime;

    /// <summary>The next sprite; 0 before a pass.</summary>
    int index;
    float timer, aniSpeed;
    SpriteData temp;
    bool isPlay, isLoop = true;

    /// <param name="name">An unknown one begins the current animation anew.</param>
    public void PlayAnim(string name, bool isLoop)
    {
        var isCut = index != 0 && !this.isLoop;
        // First: whoever is told may begin anew.
        (index, timer) = (0, 0);
        if (isCut) Tell(EventConst.UI_TOWER_ANIM_PLAY_END);
        var found = list.FindIndex(data => data.name == name);
        if (found >= 0)
        {
            temp = list[found];
            aniTime = temp.aniSpeed * Frames.Length;
            // The first sprite shows with the next frame.
            timer = aniSpeed = temp.aniSpeed;
        }
        (index, isPlay, this.isLoop) = (0, true, isLoop);
    }

    /// <param name="speed">Seconds for each sprite, until the next animation.</param>
    public void SetSpeed(float speed) => aniSpeed = speed;
    public void StopAnim() => isPlay = false;

    public void AddEffect(string aniName)
    {
        if (!string.IsNullOrEmpty(aniName) && image != null) UI.AddEffect(image.Transform, aniName);
    }

    protected override void OnUpdate()
    {
        timer += Time.Delta;
        if (!isPlay || timer <= aniSpeed || isLoop && Frames.Length == 0) return;
        var isOver = index >= Frames.Length;
        if (isOver) (index, isPlay) = (0, isLoop);
        if (isPlay) ShowNext();
        timer = 0;
        if (isOver) Tell(EventConst.UI_TOWER_ANIM_PLAY_END);
    }

    Sprite[] Frames => temp.sprite ?? [];

    void ShowNext()
    {
        if (index == 0)
        {
            Tell(EventConst.UI_TOWER_ANIM_PLAY_BEGIN);
            AddEffect(temp.effectName);
        }
        // Whoever was told may have begun another animation.
        if (image != null && index < Frames.Length) image.Sprite = Frames[index];
        index++;
    }

    void Tell(string what) => EventManager.Dispatch(what, temp.name);
}
