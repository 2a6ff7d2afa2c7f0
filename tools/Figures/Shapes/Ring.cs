namespace Figures.Shapes;

/// <summary>One cross-section of a loft: its half axes, colour and bones.</summary>
record struct Ring(Vector3 Center, Vector3 X, Vector3 Y, Vector3 Color, Skin Skin, float Pressure = 1);
