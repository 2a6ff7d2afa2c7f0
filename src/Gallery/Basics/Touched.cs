/*
 * Hands a trigger's entry event to the callback set in Call.
 */
using System;
using Platform.Collisions;
using Platform.Core;

namespace Gallery.Basics;

public sealed class Touched : Script, ITriggerListener
{
    public Action? Call;

    public void OnTriggerEnter(Collider2D other) => Call?.Invoke();
}
