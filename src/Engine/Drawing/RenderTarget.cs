namespace Lanternvale.Engine;

/// <summary>A picture that cameras draw on, shown like any other texture.</summary>
public sealed class RenderTarget(string name, int width, int height) : Texture(name, width, height, []);
