/*
 * Tracks a push figure from NotOpen, the default 0, to Finished.
 */
namespace CommonUtility;

public enum PushFigureStatus
{
    NotOpen = 0,
    Opening = 1,
    Finished = 2,
}
