/*
 * Names AI targets by side; each of my roles is 4 below its counterpart, as MyTank 2 and YourTank
 * 6.
 */
namespace EnumerateUtility;

public enum AIActionTarget
{
    Default = 0,
    MyPlayer = 1,
    MyTank = 2,
    MyArcher = 3,
    MyWarrior = 4,
    YourPlayer = 5,
    YourTank = 6,
    YourArcher = 7,
    YourWarrior = 8,
    AllMyHero = 9,
    AllYourHero = 10,
}
