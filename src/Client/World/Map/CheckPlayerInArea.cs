using CustomEventSystem;

/// <summary>Changes the view of the zone camera while the player stands in an area.</summary>
public class CheckPlayerInArea : PlayerArea
{
    /// <summary>What one learns on the square that is seen from far.</summary>
    const int FirstGuide = 450;

    public MainCameraController.MainCameraState cameraState = MainCameraController.MainCameraState.Normal;

    bool isSendGuideStart;

    protected override int State => (int)cameraState;

    protected override void OnInside()
    {
        // The end of a loading ends every guide.
        if (isSendGuideStart || cameraState != MainCameraController.MainCameraState.Pelmoor_Far || PLAYER.mapTransforming) return;
        isSendGuideStart = true;
        EventManager.Dispatch(EventConst.START_GUIDE, FirstGuide);
    }
}
