/// <summary>A stage for heroes in a scene of its own, which alone can bring it. Closed until a screen opens it.</summary>
public abstract class SceneStage<T> : SingletonCustom<T> where T : SceneStage<T>
{
    /// <summary>Height of the screen for which the backdrop is cut, for a width of 1.</summary>
    const float Wide = 0.5625f;

    /// <summary>Sees the stage; fingers point through it.</summary>
    public Camera? curCamera;
    public SceneObject? heroPoolNode;

    /// <summary>Width of the narrowest picture that holds all places, for a height of 1.</summary>
    protected virtual float Narrowest => 5 / 3f;

    protected Vector3 originScale;
    protected float scaleOffset = 1.4f;
    float opening;
    (int Width, int Height) fitted;

    /// <summary>Fits the backdrop to the screen.</summary>
    public void UpdateOpaSize()
    {
        var opa = Transform.Find("CameraNode/OpaCamera/opa");
        if (opa == null) return;
        if (originScale.X == 0) originScale = opa.LocalScale;
        opa.LocalScale = new Vector3(Screen.Width * Wide / Screen.Height * originScale.X, originScale.Y, 0) * scaleOffset;
    }

    // A second one would paint over the window for ever.
    protected override void OnCreate()
    {
        base.OnCreate();
        if (Inst != this) Discard(this);
    }

    protected override void InitAwake()
    {
        Objects.KeepOverScenes(Object);
        Object.SetActive(false);
        Fit();
    }

    protected override void OnEnable() => Fit();

    protected override void OnUpdate()
    {
        if (fitted != (Screen.Width, Screen.Height)) Fit();
    }

    protected virtual void Fit()
    {
        fitted = (Screen.Width, Screen.Height);
        UpdateOpaSize();
        OpenEye();
    }

    // In a narrower window it opens wider. The backdrop grows with what is seen, and is cut there rather than squeezed.
    void OpenEye()
    {
        if (curCamera == null) return;
        if (opening == 0) opening = curCamera.FieldOfView;
        float shape = Screen.Width / (float)Screen.Height, wider = MathF.Max(1, Narrowest / shape);
        curCamera.FieldOfView = MathF.Atan(MathF.Tan(opening * MathF.PI / 360) * wider) * 360 / MathF.PI;
        var backdrop = Transform.Find("CameraNode/OpaCamera");
        if (backdrop != null) backdrop.LocalScale = new(wider * MathF.Max(1, 1 / (shape * Wide)), wider, 1);
    }

    /// <summary>At the root of the scene. An unknown hero is an empty preview.</summary>
    protected ActorPreview? MakeHero(int heroId, int godId)
    {
        const string Template = "Character/BasePrefab/ActorPreview";
        var template = ResManager.Inst.ResLoad<SceneObject>(Template);
        if (template == null)
        {
            EngineLog.Error($"{Name}: there is no {Template}");
            return null;
        }
        var made = Objects.Copy(template);
        made.Name = $"{heroId}";
        var preview = made.GetInChildren<ActorPreview>(true)!;
        preview.InitHeroActor(heroId, godId, curCamera, false);
        preview.BindShadow();
        return preview;
    }

    /// <summary>Walks through entries like "0,1203,0|3,1011,2". Broken ones cost a line in the log each.</summary>
    /// <param name="take">Gets the place of the entry and its numbers.</param>
    protected void ReadEntries(string? text, int fields, Action<int, int[]> take)
    {
        if (string.IsNullOrEmpty(text)) return;
        var entries = text.Split('|');
        for (var k = 0; k < entries.Length; k++)
        {
            var parts = entries[k].Split(',');
            var numbers = new int[parts.Length];
            var isGood = parts.Length == fields;
            for (var i = 0; i < parts.Length; i++) isGood &= Parse.TryInt(parts[i], out numbers[i]);
            if (isGood) take(k, numbers);
            else EngineLog.Error($"{Name}: '{entries[k]}' of '{text}' is not {fields} numbers");
        }
    }

    // What goes at the end of a frame would still be painted in it.
    protected static void Discard(Component actor)
    {
        actor.Object.SetActive(false);
        Objects.Destroy(actor.Object);
    }
}
