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
    }

    public Image? image;
    public List<SpriteData> list = [];
    /// <summary>Seconds of one pass.</summary>
    [NotStored] public float aniTime;

    [Unbuilt] public void PlayAnim(string name, bool isLoop) { }
    /// <param name="speed">Seconds for each sprite, until the next animation.</param>
    [Unbuilt] public void SetSpeed(float speed) { }
    [Unbuilt] public void StopAnim() { }
    [Unbuilt] public void AddEffect(string aniName) { }
}
