/*
 * Forms a question can take, with None for an unset one.
 */
namespace EnumerateUtility.Questionnaire;

public enum QuestionType
{
    None = 0,
    Normal = 1,
    Jump = 2,
    Pictrue = 3,
    Multi = 4,
    Matrix = 5,
    Input = 6,
    Telephone = 7,
}
