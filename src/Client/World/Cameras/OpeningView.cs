/// <summary>The view with which a dungeon opens, if it has one.</summary>
sealed class OpeningView(BattleCameraController camera)
{
    /// <summary>The first start of fighting ends it.</summary>
    public bool autoRecoveryDungeonCamera = true;

    /// <summary>
    /// The dungeon's text has the form "id:kind": the id names a row of table "SceneCameraConfig",
    /// the kind decides whether the first fighting ends the view.
    /// </summary>
    public void InitDungeonCameraConfig()
    {
        // A dungeon without such a text is normal and passes silently; a text without a colon is
        // logged below.
        if (DataListManager.Inst.GetData("Dungeon", MapManager.Inst.ZoneID) is not { } row || row.Get("SceneCameraConfig") is not { } text) return;
        var parts = text.Split(':');
        if (parts.Length < 2)
        {
            EngineLog.Error($"副本初始镜头配置错误：DungeonId:{row.ID} SceneCameraConfig:{text}");
            return;
        }
        var kind = (BattleCameraController.SceneInitCamera)IMCUtil.ToInt(parts[1]);
        // A number outside the enum leaves both the flag and the camera as they were.
        if (!Enum.IsDefined(kind)) return;
        autoRecoveryDungeonCamera = kind != BattleCameraController.SceneInitCamera.BORN_CAMERA;
        camera.SetDungeonCameraPosition(IMCUtil.ToInt(parts[0]));
    }

    /// <returns>Whether there is such a view.</returns>
    public bool SetDungeonCameraPosition(int sceneConfigId)
    {
        // Tested before anything is written, so a missing row leaves the camera where it is.
        if (DataListManager.Inst.GetData("SceneCameraConfig", sceneConfigId) is not { } row) return false;
        camera.Transform.Position = new(row.GetFloat("PosX"), row.GetFloat("PosY"), row.GetFloat("PosZ"));
        camera.Transform.EulerAngles = new(row.GetFloat("AngleX"), row.GetFloat("AngleY"), row.GetFloat("AngleZ"));
        return true;
    }
}
