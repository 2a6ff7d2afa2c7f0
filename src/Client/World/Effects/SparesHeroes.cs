/// <summary>Before the dissolution on the same object: a fallen hero lies where he fell, since after a victory he rises.</summary>
public class SparesHeroes : Script
{
    protected override void OnEnable()
    {
        if (Object.Get<DissolutionEffect>() is { } dissolution) dissolution.Enabled = Object.GetInParents<HeroActor>() == null;
    }
}
