using System;

namespace Platform.Core;

/// <summary>
/// Templates set and copies carry over: public fields, public read/write properties of the engine's own components,
/// public automatic properties of the game's, and whatever bears this mark. Classes of the game that hold nested
/// records are marked [Serializable]; other references to plain classes are left alone.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class StoredAttribute : Attribute;

/// <summary>A public member that is state of the moment or follows from others: copies leave it alone.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class NotStoredAttribute : Attribute;
