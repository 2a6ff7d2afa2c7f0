/// <summary>Presents drawn heroes one after another, each with the release of its battle soul.</summary>
public class CardActorPreviewTool : Script
{
    public RawImage? targetImage;
    /// <summary>Degrees for each pixel.</summary>
    public float angleYDelta = 0.5f;
    /// <summary>Where the slide begins.</summary>
    public float moveNodeOffset;

    /// <param name="param">Hero ids joined by "|".</param>
    [Unbuilt] public void ShowCardActors(string? param) { }
    [Unbuilt] public void ShowComposeCard(int heroId) { }
    /// <summary>Puts the souls away and ends a show that isn't playing any more.</summary>
    [Unbuilt] public void CloseSeq() { }
    /// <summary>Clears the stage for the next show.</summary>
    [Unbuilt] public void ResetActor() { }

    [Unbuilt] public void SetCameraDistance(float z) { }
    [Unbuilt] public void SetCameraPos(float y) { }

    /// <summary>Lets drags turn the hero.</summary>
    [Unbuilt] public void UseActorRotate() { }
}
