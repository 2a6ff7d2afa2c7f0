using System;

/// <summary>Marks a member, or a whole type, whose body isn't built yet: it does nothing and returns the default.</summary>
[AttributeUsage(AttributeTargets.All, Inherited = false)]
sealed class UnbuiltAttribute : Attribute;
