namespace com.game.Public.core;

/// <summary>Marks an object in a template; nothing of it is left on the object itself.</summary>
public sealed class ShaderFinder : Component
{
    protected override void OnCreate() => Destroy();
}
