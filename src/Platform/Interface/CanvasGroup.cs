using Platform.Core;

namespace Platform.Interface;

/// <summary>Opacity and pointer input of an object with everything below it.</summary>
public sealed class CanvasGroup : Component
{
    public float Alpha { get; set => Set(ref field, value); } = 1;
    /// <summary>Off: pointers pass through it and its children.</summary>
    public bool BlocksRaycasts { get; set => Set(ref field, value); } = true;
    /// <summary>Off: the controls below look and act disabled.</summary>
    public bool Interactable
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (Object is null || !IsRunning) return;
            foreach (var control in Object.AllInChildren<Selectable>()) control.ShowState();
        }
    } = true;
    public bool IgnoresParentGroups { get; set => Set(ref field, value); }

    protected internal override void OnEnable() => Mark();
    protected internal override void OnDisable() => Mark();

    /// <summary>All groups from here upwards let controls act.</summary>
    public static bool AllowsInteraction(Transform transform)
    {
        for (var t = transform; t is not null; t = t.Parent)
        {
            if (t.Object.Get<CanvasGroup>() is not { IsRunning: true } group) continue;
            if (!group.Interactable) return false;
            if (group.IgnoresParentGroups) return true;
        }
        return true;
    }

    void Set<T>(ref T field, T value) where T : struct
    {
        if (field.Equals(value)) return;
        field = value;
        if (Object is not null && IsRunning) Mark();
    }

    void Mark() => Canvases.MarkAround(Transform);
}
