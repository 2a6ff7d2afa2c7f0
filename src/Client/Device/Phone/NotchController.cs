/// <summary>Paints a notch over the interface, so that layouts can be tried without such a phone.</summary>
public class NotchController : Script
{
    public enum State { Show = 1, Hide = 2 }
    public enum Dir { Left = 1, Right = 2 }

    public bool flag;
    public State state = State.Hide;
    /// <summary>The model whose notch is shown.</summary>
    public string notchMode = "";
    public Dir dir = Dir.Right;
    public float height = 550;
    public Sprite? sprite;

    [Unbuilt] public List<string> GetNotchConfig() => [];
    [Unbuilt] public void SetNotchSize() { }
    [Unbuilt] public void SetBangDir() { }
    [Unbuilt] public void SetBangState() { }
    [Unbuilt] public void SetTestState() { }
    [Unbuilt] public void SetBangSprite() { }
}
