/// <summary>Kind of character. 4 stays free: stored scripts compare the numbers.</summary>
public enum ActorType
{
    None = -1,
    PC = 0,
    Monster = 1,
    Hero = 2,
    NPC = 3,
    Goods = 5,
    Pet = 6,
}
