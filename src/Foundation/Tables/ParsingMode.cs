namespace DataProperty;

public enum ParsingMode
{
    None = 0,
    OutQuote = 1,
    InQuote = 2,
}
