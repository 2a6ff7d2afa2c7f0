/*
 * Names the shapes of a splash area; a default 0 is no shape.
 */
namespace CommonUtility;

public enum SplashType
{
    Target = 1,
    Circle = 2,
    Square = 3,
    Pan = 4,
    Cross = 5,
    Map = 6,
}
