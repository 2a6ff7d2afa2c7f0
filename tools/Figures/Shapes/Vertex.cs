namespace Figures.Shapes;

/// <summary>What a point is made of, as the shaders tell it.</summary>
enum Stuff : byte { Cloth, Glow, Rock, Skin }

/// <param name="Outward">Where the outline goes: smooth even where the planes have edges.</param>
/// <param name="Pressure">Of the brush that draws the outline, 0 to 1.</param>
/// <param name="Part">Two parts with different numbers are divided by a thin line; 0 draws none.</param>
record struct Vertex(Vector3 Position, Vector3 Normal, Vector3 Outward, float Pressure, Vector3 Color, byte Part, Stuff Stuff, Skin Skin);
