/// <summary>Lays a tint over the whole picture of the world.</summary>
public class OpaCameraController : Singleton<OpaCameraController>
{
    [Unbuilt] protected override void InitAwake() { }
    /// <summary>Takes the tint of the current zone.</summary>
    [Unbuilt] public void SetCameraOpaEffect() { }
    /// <summary>No name: no tint.</summary>
    [Unbuilt] public void SetOpaMaterial(string? opa) { }
    [Unbuilt] public void UpdateOpaSize() { }
    public void SetActive(bool active) => Object.SetActive(active);
}
