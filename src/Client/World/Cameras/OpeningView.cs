/// <summary>The view with which a dungeon opens, if it has one.</summary>
sealed class OpeningView(BattleCameraController camera)
{
    /// <summary>The first start of fighting ends it.</summary>
    public bool autoRecoveryDungeonCamera = true;

    /// <returns>Whether the camera was placed.</returns>
    public bool InitDungeonCameraConfig()
    {
        if (DataListManager.Inst.GetData("Dungeon", MapManager.Inst.ZoneID) is not { } row || row.Get("SceneCameraConfig") is not { } text) return false;
        var parts = text.Split(':');
        if (parts.Length < 2)
        {
            EngineLog.Error($"副本初始镜头配置错误：DungeonId:{row.ID} SceneCameraConfig:{text}");
            return false;
        }
        var kind = (BattleCameraController.SceneInitCamera)IMCUtil.ToInt(parts[1]);
        if (!Enum.IsDefined(kind)) return false;
        autoRecoveryDungeonCamera = kind != BattleCameraController.SceneInitCamera.BORN_CAMERA;
        return SetDungeonCameraPosition(IMCUtil.ToInt(parts[0]));
    }

    bool SetDungeonCameraPosition(int sceneConfigId)
    {
        if (DataListManager.Inst.GetData("SceneCameraConfig", sceneConfigId) is not { } row) return false;
        camera.Transform.Position = new(row.GetFloat("PosX"), row.GetFloat("PosY"), row.GetFloat("PosZ"));
        camera.Transform.EulerAngles = new(row.GetFloat("AngleX"), row.GetFloat("AngleY"), row.GetFloat("AngleZ"));
        return true;
    }
}
