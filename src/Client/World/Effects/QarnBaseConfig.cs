namespace QarnEffect;

/// <summary>Settings that only the makers of effects use.</summary>
public class QarnBaseConfig : Component
{
    public float delayTime;
    public float duration;
    public bool loop;
    public Renderer? render;
    public int sortingOrder;
    public bool editorLoop;
    public float editorLoopTime;
    public float editorStartTime;
}
