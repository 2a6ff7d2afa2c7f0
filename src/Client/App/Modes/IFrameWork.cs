/// <summary>A mode of the game: it owns a scene and decides what happens there in every frame.</summary>
/// <remarks>It can end before it began, and inside its own frame: whoever raises an event there looks at <see cref="IsOver"/> afterwards.</remarks>
public class IFrameWork
{
    bool m_isUpdated_Prime;
    bool m_isEnable;

    public virtual string ID => "None";
    protected bool IsOver => !m_isEnable;

    public virtual bool IsInBattle() => false;
    public virtual void Process(float deltaTime) { }
    /// <summary>Before the first frame.</summary>
    public virtual void OnPrimeUpdate() { }
    public virtual void BeginScene() { }
    public virtual void EndScene() { }

    public void OnBeginScene()
    {
        m_isEnable = true;
        BeginScene();
        if (!IsOver) ShowWorld(false);
    }

    public void OnProcess(float deltaTime)
    {
        if (IsOver) return;
        if (!m_isUpdated_Prime)
        {
            ShowWorld(true);
            m_isUpdated_Prime = true;
            OnPrimeUpdate();
        }
        if (Screen.Input.WentDown(Key.Escape) && EscapeKey.LeavesGame()) SDKUtil.Inst.GameQuit();
        if (!IsOver) Process(deltaTime);
    }

    public void OnEndScene()
    {
        m_isEnable = false;
        EndScene();
    }

    /// <summary>Takes the steps of a beginning, until one of them leads elsewhere.</summary>
    protected void Begin(params ReadOnlySpan<Action> steps)
    {
        foreach (var step in steps)
            if (!IsOver) Guard.Run(step, ID);
    }

    /// <summary>Where its template stands.</summary>
    protected static SceneObject? Make(string path)
    {
        var made = OBJ.CreateObject(path, null, true);
        if (made == null) EngineLog.Error($"there is no template {path}");
        return made;
    }

    static void ShowWorld(bool on)
    {
        var camera = CameraController.Inst.CurCamera;
        if (camera != null) camera.SetActiveCameras(on);
    }
}
