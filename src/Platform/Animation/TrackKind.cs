/*
 * Decides which part of the pose a track fills and how it blends.
 */
namespace Platform.Animation;

enum TrackKind : byte { Position, Rotation, Scale }
