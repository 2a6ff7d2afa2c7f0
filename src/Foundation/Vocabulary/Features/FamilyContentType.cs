/*
 * Separates a family's declaration from its notice; 0 is neither.
 */
namespace EnumerateUtility;

public enum FamilyContentType
{
    Declaration = 1,
    Notice = 2,
}
