/// <summary>Makes a background cover screens of any shape.</summary>
public class UIBGScale : Script
{
    /// <summary>The notch included.</summary>
    public bool IsIPhoneXFullScreen;

    [Unbuilt] protected override void OnStart() { }
}
