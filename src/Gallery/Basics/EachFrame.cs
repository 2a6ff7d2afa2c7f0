using System;
using Platform.Core;

namespace Gallery.Basics;

/// <summary>Refreshes what a scene shows, after everything else has moved.</summary>
public sealed class EachFrame : Script
{
    public Action? Show;

    protected override void OnLateUpdate() => Show?.Invoke();
}
