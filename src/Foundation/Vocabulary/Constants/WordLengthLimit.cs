/*
 * Sets minimum and maximum sizes for entered text, without checking any text itself. The values
 * are read at run time, unlike constants, so they cannot serve as case labels or attribute
 * arguments.
 */
namespace EnumerateUtility;

/// <summary>Length limits of texts that players enter.</summary>
public static class WordLengthLimit
{
    public static readonly int CharNameLenLimit = 14;
    public static readonly int ApplyFriendInputLimit = 20;
    public static readonly int SignatureSize = 50;
    public static readonly int WNum_SIZE = 15;
    public static readonly int QNum_SIZE = 15;
    /// <summary>
    /// Forms a pair with the next limit, giving a range of 10 to 100.
    /// </summary>
    public static readonly int BadGameJudgeInputLimitLow = 10;
    public static readonly int BadGameJudgeInputLimitHigh = 100;
    /// <summary>
    /// Must stay below CommentMaxLen, or no comment length could satisfy both.
    /// </summary>
    public static readonly int CommentMinLen = 8;
    public static readonly int CommentMaxLen = 50;
    public static readonly int HeroQueueNameLimit = 12;
    public static readonly int QuestionnaireInput = 200;
    public static readonly int QuestionOptionInput = 30;
    public static readonly int QuestionnaireTelephoneInput = 20;
    public static readonly int ReportLimit = 50;
    public static readonly int GameComment = 2000;
}
