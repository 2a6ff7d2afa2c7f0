/// <summary>
/// Reads and writes the clipboard's text through the game's window.
/// </summary>
public class ClipboardUtil
{
    public static void SetText(string text) => Screen.Window.Clipboard = text;
    public static string GetText() => Screen.Window.Clipboard;
}
