/// <summary>An effect with a character model of its own.</summary>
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

    const string RimShader = "CharacterShader_Rim_Alpha";

    public ModelFolderEnum folderEnum = ModelFolderEnum.Hero;
    public string modelName = "";
    public AnimClip? anim;

    ClipPlayer? simpleAnimation;
    SceneObject? mObject;
    SkinnedRenderer? bodyRenderer;

    /// <summary>
    /// Null until OnCreate has loaded the model, and also when loading failed or the model has no
    /// skinned renderer.
    /// </summary>
    public SkinnedRenderer? GetBodyRenderer() => bodyRenderer;

    public void StartDissolution(DissolutionEffect.DissolutionType type)
    {
        if (bodyRenderer != null) bodyRenderer.Enabled = true;
    }

    /// <summary>
    /// Only a forward dissolution hides the body at its end; after a reverse one it stays visible.
    /// StartDissolution shows it again, so the next run has something to dissolve.
    /// </summary>
    public void OnEndDissolution(bool isReverse, DissolutionEffect.DissolutionType type)
    {
        if (bodyRenderer != null && !isReverse) bodyRenderer.Enabled = false;
    }

    public void SetRimColorActorShader(SceneObject obj, Color rimColor, float opacity)
    {
        // Without the rim shader the model keeps its materials untouched.
        if (ShaderHelper.Find(RimShader) is not { } rim) return;
        foreach (var renderer in obj.AllInChildren<Renderer>(true))
            foreach (var material in renderer.Materials)
            {
                // The rim shader itself is accepted too, so a second call can recolour materials
                // that the first has already switched. Other shaders are left alone.
                if (material == null || material.Shader.Name is not ("CharacterShader" or RimShader)) continue;
                material.Shader = rim;
                material.Set("_RimColor", rimColor);
                material.Set("_Opacity", opacity);
            }
    }

    protected override void OnCreate()
    {
        // Both a name and a clip are needed. If one is missing, only an error is logged and no
        // model is made.
        if (modelName == "") EngineLog.Error("模型名不能为空");
        else if (anim == null) EngineLog.Error("动画文件不能为空");
        else Load(anim);
    }

    void Load(AnimClip clip)
    {
        // A number outside the enum, such as 0 or 7, falls back to Hero. The member's name becomes
        // part of the path, so renaming a member changes where models are looked for.
        var folder = Enum.IsDefined(folderEnum) ? folderEnum : ModelFolderEnum.Hero;
        var path = ActorModel.PathOf($"{folder}", modelName);
        mObject = OBJ.CreateObject(path, Transform, true);
        if (mObject == null)
        {
            EngineLog.Error($"EffectLoadModel: there is no {path}");
            return;
        }
        bodyRenderer = mObject.GetInChildren<SkinnedRenderer>();
        // The rim look is applied only if the "Model" table has a row for this name with a
        // RimColor. "1,0.5,0" gives a colour of three parts; a text with any count other than
        // three or four gives white.
        if (DataListManager.Inst.GetData("Model", modelName) is { } row && row.Get("RimColor") is { } color)
            SetRimColorActorShader(mObject, ParseColor(color), row.GetFloat("Opacity"));
        if (mObject.Get<AnimController>() is { } animator) animator.Culling = Culling.Always;
        // The clip is both the default and registered under its own name, and it must be set
        // before Play starts it.
        simpleAnimation = mObject.Add<ClipPlayer>();
        simpleAnimation.Clip = clip;
        simpleAnimation.AddClip(clip, clip.Name);
        simpleAnimation.Play();
    }

    /// <summary>"r,g,b" or "r,g,b,a" from 0 to 1.</summary>
    static Color ParseColor(string text) => Array.ConvertAll(text.Split(','), IMCUtil.ToFloat) switch
    {
        [var r, var g, var b] => new(r, g, b),
        [var r, var g, var b, var a] => new(r, g, b, a),
        _ => Color.White,
    };
}
