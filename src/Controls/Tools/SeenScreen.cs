/// <summary>Kept by whoever measures something on the screen: tells when the window has changed since.</summary>
public struct SeenScreen
{
    int width, height;

    /// <summary>True once after each change, and the first time.</summary>
    public bool IsNew()
    {
        if (width == Screen.Width && height == Screen.Height) return false;
        (width, height) = (Screen.Width, Screen.Height);
        return true;
    }
}
