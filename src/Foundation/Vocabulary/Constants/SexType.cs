/*
 * Numbers the sexes; IsMale is false for every value but 1, including 0.
 */
namespace CommonUtility;

public static class SexType
{
    public const int Male = 1;
    public const int Famale = 2;

    public static bool IsMale(int sex) => sex == Male;
}
