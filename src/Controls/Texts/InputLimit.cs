/// <summary>Measures names and messages as the game limits them.</summary>
public class InputLimit : Script
{
    public int CharacterLimit;
    public string LimitType = "";
    public InputField? inputField;

    /// <summary>A UTF-16 unit below 256 counts 1, any other 2.</summary>
    [Unbuilt] public static int GetRealLen(string? str) => str?.Length ?? 0;
}
