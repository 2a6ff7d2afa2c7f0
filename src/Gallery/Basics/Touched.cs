namespace Gallery.Basics;

using System;
using Platform.Core;
using Platform.Collisions;

public sealed class Touched : Script, ITriggerListener
{
    public Action? Call;

    public void OnTriggerEnter(Collider2D other) => Call?.Invoke();
}
