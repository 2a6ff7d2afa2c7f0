/// <summary>Measures names and messages as the game limits them.</summary>
public class InputLimit : Script
{
    public int CharacterLimit;
    public string LimitType = "";
    public InputField? inputField;

    /// <summary>A UTF-16 unit below 256 counts 1, any other 2.</summary>
    public static int GetRealLen(string? str)
    {
        var length = 0;
        foreach (var unit in str ?? "") length += unit < 256 ? 1 : 2;
        return length;
    }
}
