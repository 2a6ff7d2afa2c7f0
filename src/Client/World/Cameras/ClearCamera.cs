/// <summary>Keeps its object when scenes change.</summary>
public class ClearCamera : Script
{
    protected override void OnStart() => Objects.KeepOverScenes(Object);
}
