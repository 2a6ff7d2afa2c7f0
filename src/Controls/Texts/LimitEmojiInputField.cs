using System.Text.RegularExpressions;

/// <summary>Puts a space in place of each typed character that one of its patterns matches: at first, of emoji and the like.</summary>
public class LimitEmojiInputField : InputField
{
    readonly List<string> patterns = [];

    public void AddPatterns(string pattern) => patterns.Add(pattern);
    public void ClearPatterns() => patterns.Clear();

    public char MyOnValidateInput(string text, int charIndex, char addedChar) => patterns.Count > 0 && BEmoji(addedChar.ToString()) ? ' ' : addedChar;

    public bool BEmoji(string s)
    {
        foreach (var pattern in patterns)
            if (Regex.IsMatch(s, pattern)) return true;
        return false;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        // Private characters, halves of those beyond the basic plane, dingbats.
        patterns.AddRange([@"\p{Co}", @"\p{Cs}", "[\u2702-\u27B0]"]);
        OnValidateInput = MyOnValidateInput;
    }
}
