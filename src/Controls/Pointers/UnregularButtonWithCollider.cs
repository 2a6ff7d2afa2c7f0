/// <summary>A button whose hit area is the polygon of the collider beside it.</summary>
public class UnregularButtonWithCollider : Script
{
    [Unbuilt] public bool CheckClickPoint(Vector2 position) => false;
}
