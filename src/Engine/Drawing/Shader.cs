namespace Lanternvale.Engine;

public enum Blend { Normal, Add, Solid }

/// <summary>The ways in which a material can be drawn, by name.</summary>
public sealed class Shader
{
    public static readonly Shader
        Normal = new("Sprites/Default", Blend.Normal),
        PureColor = new("Sprites/PureColor", Blend.Normal) { IsPlain = true },
        Add = new("Particles/Additive", Blend.Add),
        Solid = new("Game/DoubleFace", Blend.Solid),
        Faded = new("Game/DoubleFaceAlpha", Blend.Normal);

    private static readonly Shader[] All = [Normal, PureColor, Add, Solid, Faded];

    private Shader(string name, Blend blend)
    {
        Name = name;
        Blend = blend;
    }

    public string Name { get; }
    public Blend Blend { get; }

    /// <summary>Takes only the shape from the picture and all colour from the tint.</summary>
    public bool IsPlain { get; private init; }

    public static Shader? Find(string name) => Array.Find(All, shader => shader.Name == name);

    public static Shader For(Blend blend) => blend switch { Blend.Add => Add, Blend.Solid => Solid, _ => Normal };
}
