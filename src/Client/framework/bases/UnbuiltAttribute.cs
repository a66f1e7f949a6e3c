namespace com.game.Public.core;

/// <summary>Is called already and does nothing yet. Whoever builds its feature fills it and takes the mark away.</summary>
[AttributeUsage(AttributeTargets.All, AllowMultiple = true, Inherited = false)]
public sealed class UnbuiltAttribute : Attribute;
