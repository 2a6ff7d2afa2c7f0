namespace Platform.Interface;

/// <summary>Places and sizes its children.</summary>
public interface ILayoutController
{
    void SetLayoutHorizontal();
    void SetLayoutVertical();
}

/// <summary>Sizes its own rectangle instead of its children's.</summary>
public interface ILayoutSelfController : ILayoutController;
