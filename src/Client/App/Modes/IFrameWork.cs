/// <summary>A mode of the game: it owns a scene and decides what happens there in every frame.</summary>
public class IFrameWork
{
    bool m_isUpdated_Prime;
    bool m_isEnable;

    public virtual string ID => "None";
    public virtual bool IsInBattle() => false;
    public virtual void Process(float deltaTime) { }
    /// <summary>Before the first frame.</summary>
    public virtual void OnPrimeUpdate() { }
    public virtual void BeginScene() { }
    public virtual void EndScene() { }

    [Unbuilt]
    public void OnBeginScene()
    {
        m_isEnable = true;
        BeginScene();
    }

    [Unbuilt]
    public void OnProcess(float deltaTime)
    {
        if (!m_isEnable) return;
        if (!m_isUpdated_Prime)
        {
            m_isUpdated_Prime = true;
            OnPrimeUpdate();
        }
        Process(deltaTime);
    }

    public void OnEndScene() => EndScene();
}
