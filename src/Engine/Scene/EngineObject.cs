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
    extension(EngineObject? self)
    {
        /// <summary>False for nothing and for a destroyed object: game code asks this instead of comparing with null.</summary>
        [System.Diagnostics.CodeAnalysis.MemberNotNullWhen(true)]
        public bool Exists => self is { IsDestroyed: false };
    }
}
