using Battle;

/// <summary>Plays camera animations: a copy of the main camera rides on an animated object while the main camera rests.</summary>
sealed class CameraShots(BattleCameraController camera)
{
    const string Folder = "Camera/CameraAnim/";

    SceneObject? mainCameraClone, dungeonInitCamera;
    Action? onCameraAnimEnd;
    /// <summary>Also when the copy is gone with the one who carried it.</summary>
    bool hidesControls;

    public bool IsPlaying => mainCameraClone != null;

    public void StartCameraAnim(SceneObject root, int animId, Action? onAnimEnd, bool isForce)
    {
        if (IsPlaying && !isForce) return;
        if (IsPlaying || onCameraAnimEnd != null) EndRunning();
        if (DataListManager.Inst.GetData("CameraAnimation", animId) is not { } row) return;
        var path = Folder + row.Get("anim");
        if (path == Folder || ResManager.Inst.ResLoad(path, typeof(SceneObject)) as SceneObject == null)
        {
            EngineLog.Error($"BattleCameraController: row {animId} of table CameraAnimation has no animation");
            return;
        }
        camera.StopShakes();
        var carrier = OBJ.CreateObject(path, root.Transform, true)!;
        carrier.Name = "ActorCameraAnim";
        var own = mainCameraClone = CopyMain(carrier.Transform);
        var copy = mainCameraClone.Get<Camera>()!;
        (copy.Enabled, copy.Clear) = (true, ClearMode.Sky);
        mainCameraClone.Add<ShotHeading>();
        onCameraAnimEnd = onAnimEnd == null ? StopCameraAnim : () =>
        {
            try { onAnimEnd(); }
            finally
            {
                // The action may have started the next one.
                if (!IsPlaying || mainCameraClone == own) StopCameraAnim();
            }
        };
        camera.cameraAnimDuration = carrier.Get<ClipPlayer>().OrNull()?.Clip.OrNull()?.Length ?? 0;
        camera.mainCamera.Object.SetActive(false);
        hidesControls = true;
        ShowControls(false);
    }

    public void StopCameraAnim()
    {
        if (IsPlaying) RemoveCloneCamera();
        // The copy took the opening view with it that it was to end.
        else if (hidesControls) camera.RecoveryDungeonCamera();
        if (hidesControls) ShowControls(true);
        hidesControls = false;
        camera.mainCamera.Object.SetActive(true);
    }

    public void CheckCameraAnimEnd()
    {
        if (onCameraAnimEnd == null) return;
        camera.cameraAnimDuration -= Time.Delta;
        if (!IsPlaying || camera.cameraAnimDuration <= 0) RunEnd();
    }

    /// <summary>The main camera stays off, and what waits for the end is dropped.</summary>
    public void Forget()
    {
        (onCameraAnimEnd, hidesControls) = (null, false);
        RemoveCloneCamera();
        Objects.Destroy(dungeonInitCamera);
        dungeonInitCamera = null;
    }

    public void SetMonsterCameraStartPosition(int cameraId, int zoneMonId)
    {
        if (IsMissing("ZoneMonster", zoneMonId) || IsMissing("CameraAnimation", cameraId)) return;
        Objects.Destroy(dungeonInitCamera);
        dungeonInitCamera = CopyMain(BattleManager.Inst.GetSceneCameraNode().OrNull()?.Transform);
    }

    void EndRunning()
    {
        try
        {
            RemoveCloneCamera();
            RunEnd();
        }
        catch (Exception e) { EngineLog.Error(e.ToString()); }
        // What the end has started gives way as well.
        if (IsPlaying) StopCameraAnim();
    }

    // Taken out first, since it may start the next one.
    void RunEnd()
    {
        var end = onCameraAnimEnd;
        onCameraAnimEnd = null;
        end?.Invoke();
    }

    public void RemoveCloneCamera()
    {
        if (mainCameraClone == null) return;
        camera.RecoveryLastState(mainCameraClone.Transform);
        Objects.DestroyNow(mainCameraClone.Transform.Parent!.Object);
        mainCameraClone = null;
    }

    SceneObject CopyMain(Transform? parent)
    {
        var copy = Objects.Copy(camera.mainCamera.Object, parent);
        (copy.Transform.LocalPosition, copy.Transform.LocalRotation) = (default, Quaternion.Identity);
        copy.SetActive(true);
        return copy;
    }

    void ShowControls(bool show)
    {
        PLAYER.SetJoyStickEnable(show);
        camera.joystickRotate.OrNull()?.SetJoyStickActive(show);
        UI.ChangeMainUIPos(show, true);
    }

    static bool IsMissing(string table, int id)
    {
        var isMissing = DataListManager.Inst.GetData(table, id) == null;
        if (isMissing) EngineLog.Error($"设置副本初始镜头失败：{table}.xml中找不到配置项：{id}");
        return isMissing;
    }
}
