/// <summary>Puts a space in place of each typed character that one of its patterns matches: at first, of emoji and the like.</summary>
public class LimitEmojiInputField : InputField
{
    [Unbuilt] public void AddPatterns(string pattern) { }
    [Unbuilt] public void ClearPatterns() { }
    [Unbuilt] public char MyOnValidateInput(string text, int charIndex, char addedChar) => addedChar;
    [Unbuilt] public bool BEmoji(string s) => false;
}
