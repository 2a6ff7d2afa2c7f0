/// <summary>Scales a canvas by the screen's width where the screen is narrower than the design, else by its height.</summary>
public class KibUIScale : Script
{
    protected override void OnStart()
    {
        var scaler = Object.Get<CanvasScaler>();
        if (scaler == null) return;
        var design = scaler.ReferenceResolution;
        scaler.WidthOrHeight = (float)Screen.Width / Screen.Height < design.X / design.Y ? 0 : 1;
    }
}
