namespace ZoneServerLib;

/// <summary>A hero's battle soul as it was when the battle was set up.</summary>
public class WuhunManager
{
    public int Level { get; private set; } = 1;
    public int TitalLevel { get; private set; }
    public WuhunState State { get; private set; }

    public void Init(HeroInfo hero)
    {
        Level = hero.Level;
        TitalLevel = hero.TitleLevel;
        State = hero.State;
    }
}
