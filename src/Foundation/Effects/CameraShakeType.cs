/*
 * The numbers matter, because SkillShakeCameraData casts table text to this type.
 */
namespace Engine;

public enum CameraShakeType
{
    NONE = 0,
    FIXED = 1,
    RANDOM = 2,
}
