using Figures.Bones;
using Figures.Shapes;

namespace Figures.Clips;

/// <summary>What a figure carries in one of its bones; some things move with their bearer's clips.</summary>
record Held(string Name, int Bone, Shape Shape, Skeleton Skeleton, Func<Take, IReadOnlyList<Stance>>? Follow);
