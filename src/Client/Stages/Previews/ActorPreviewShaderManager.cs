/// <summary>Outline, rim and ground shadow of a previewed hero and of its souls.</summary>
public class ActorPreviewShaderManager : Script
{
    [Unbuilt] public void InitPreview(SceneObject? rootObj, Camera? camera) { }
    [Unbuilt] public void UpdateOutline(SceneObject? obj, float outlineSize, Color outlineColor) { }
    [Unbuilt] public void SetRimColorActorShader(SceneObject? obj, Color rimColor, float opacity) { }
    [Unbuilt] public void BindShadow() { }
}
