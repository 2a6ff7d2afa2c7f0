/*
 * Names the two ways an actor faces; an unset value means right.
 */
namespace Engine;

public enum ActorDirection
{
    Toward_Right = 0,
    Toward_Left = 1,
}
