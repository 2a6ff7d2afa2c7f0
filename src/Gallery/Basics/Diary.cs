/*
 * Reports its lifecycle calls and the progress of a routine as text through Write, so that a scene
 * can show their order. While Write is null, events are lost without an error.
 */
using System;
using System.Collections;
using Platform.Core;

namespace Gallery.Basics;

/// <summary>Writes down what happens to it.</summary>
public sealed class Diary : Script
{
    public Action<string>? Write;
    /// <summary>
    /// Limits the report to the first update, which would otherwise repeat every frame.
    /// </summary>
    bool updated;

    protected override void OnCreate() => Write?.Invoke("OnCreate");
    protected override void OnEnable() => Write?.Invoke("OnEnable");
    protected override void OnStart() => Write?.Invoke("OnStart");
    protected override void OnDisable() => Write?.Invoke("OnDisable");
    protected override void OnDestroy() => Write?.Invoke("OnDestroy");

    protected override void OnUpdate()
    {
        if (!updated) Write?.Invoke("OnUpdate …");
        updated = true;
    }

    public IEnumerator Count()
    {
        // Waits after the third line too, so the last comes after about 0.9 seconds.
        for (var i = 1; i <= 3; i++)
        {
            Write?.Invoke($"routine {i}");
            yield return new Seconds(0.3f);
        }
        yield return EndOfFrame.Wait;
        Write?.Invoke("end of the frame");
    }
}
