/*
 * Separates main, branch and hidden tasks; 0 is none of them.
 */
namespace EnumerateUtility;

public enum TaskMainType
{
    Main = 1,
    Branch = 2,
    Hide = 3,
}
