/// <summary>An effect with a character model of its own.</summary>
[Unbuilt]
public class EffectLoadModel : Script
{
    /// <summary>The names are those of the folders.</summary>
    public enum ModelFolderEnum
    {
        Hero = 1,
        Monster = 2,
        Soul = 3,
        Player = 4,
    }

    public ModelFolderEnum folderEnum = ModelFolderEnum.Hero;
    public string modelName = "";
    public AnimClip? anim;

    public SkinnedRenderer? GetBodyRenderer() => null;
    public void StartDissolution(DissolutionEffect.DissolutionType type) { }
    public void OnEndDissolution(bool isReverse, DissolutionEffect.DissolutionType type) { }
    public void SetRimColorActorShader(SceneObject obj, Color rimColor, float opacity) { }
}
