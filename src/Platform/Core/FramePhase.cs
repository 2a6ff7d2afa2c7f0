namespace Platform.Core;

/// <summary>The parts of a frame, in their order.</summary>
public enum FramePhase
{
    Input, FixedStep, Update, Routines, Tweens, Animation, LateUpdate, Layout, Rebuild, Cameras, EndOfFrame, Destruction,
}
