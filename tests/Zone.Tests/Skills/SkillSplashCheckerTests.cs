/*
 * Tests which target positions fall inside each splash shape. A row gives the shape and the
 * target's position, while the geometry passed to the checker stays fixed at range 4, pan 1 and
 * width 2.
 */
namespace Zone.Tests.Skills;

public class SkillSplashCheckerTests : ZoneTest
{
    readonly Fighter caster = new();
    readonly Fighter target = new();

    [Theory]
    [InlineData(SplashType.Circle, 4.9f, 0, true)]
    [InlineData(SplashType.Circle, 5, 0, false)] // exactly at range and both radii
    [InlineData(SplashType.Square, 3, 0.9f, true)]
    [InlineData(SplashType.Square, 3, 2.5f, false)]
    [InlineData(SplashType.Square, -1.5f, 0, false)]
    [InlineData(SplashType.Pan, 2, 1.9f, true)]
    [InlineData(SplashType.Pan, 2, 2.1f, false)]
    [InlineData(SplashType.Map, 100, 100, true)]
    [InlineData(SplashType.Cross, 0, 0, false)]
    [InlineData(SplashType.Target, 0, 0, false)]
    public void Areas(SplashType splashType, float x, float y, bool inside)
    {
        target.SetInstanceId(2);
        target.SetPosition(new Vec2(x, y));
        Rect? polygon = null;
        bool Test(int withoutId, bool alive) => SkillSplashChecker.CheckTargetInSplash(caster, target, splashType,
            Vec2.zero, new Vec2(3, 0), range: 4, pan: 1, width: 2, withoutId, alive, ref polygon);
        // Id -1 matches nobody and 2 is the target's own id, so the second call must fail wherever
        // the target stands. The third asks for a target that is not alive, which a living one
        // never satisfies.
        Assert.Equal((inside, false, false), (Test(-1, true), Test(2, true), Test(-1, false)));
    }
}
