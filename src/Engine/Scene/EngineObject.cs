using System.Diagnostics.CodeAnalysis;

namespace Lanternvale.Engine;

/// <summary>Anything that has a name and can be destroyed while others still hold it: scene objects, components, assets.</summary>
public abstract class EngineObject
{
    public virtual string Name { get; set; } = "";

    public bool IsDestroyed { get; private protected set; }

    public override string ToString() => $"{GetType().Name} '{Name}'";
}

public static class EngineObjectExtensions
{
    extension([NotNullWhen(true)] EngineObject? self)
    {
        /// <summary>False for nothing and for a destroyed object: game code asks this instead of comparing with null.</summary>
        public bool Exists => self is { IsDestroyed: false };
    }
}
