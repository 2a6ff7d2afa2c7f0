namespace Gallery.Basics;

using System;
using Platform.Objects;
using Platform.Physics;

public sealed class Touched : Script, ITriggerListener
{
    public Action? Call;

    public void OnTriggerEnter(Collider2D other) => Call?.Invoke();
}
