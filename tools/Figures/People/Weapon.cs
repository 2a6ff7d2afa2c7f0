namespace Figures.People;

using Figures.Shapes;

/// <summary>Lies in the hand at its origin, points to +y, its edge to +z.</summary>
record Weapon(string Name, bool Right, Shape Shape);
