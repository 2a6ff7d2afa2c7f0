/*
 * Names operator actions in opposite pairs; Freeze is 3 here, not FreezeState's 1.
 */
namespace EnumerateUtility;

public enum GMOperate
{
    UnVoice = 1,
    Voice = 2,
    Freeze = 3,
    UnFreeze = 4,
}
