/*
 * Gives names to marks that code refers to by number.
 */
namespace CommonUtility;

public enum MarkType
{
    AngryMark_Griffin = 1,
}
