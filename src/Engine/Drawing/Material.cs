using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>How something looks. Each renderer has its own unless one is given to several, so one actor's flash does not colour another.</summary>
public sealed class Material
{
    public string Name = "";
    public Shader Shader = Shader.Normal;
    public Texture? Texture;
    public Color Tint = Color.White;
    public Vector2 TextureOffset, TextureScale = Vector2.One;
    /// <summary>0 is coloured, 1 is all grey.</summary>
    public float Grey;
    /// <summary>How strongly those parts glow that the model marks as glowing.</summary>
    public float Glow = 1;
    /// <summary>Off for what lies flat in its order, such as interface panels: nothing nearer hides it.</summary>
    public bool DepthTest = true;

    public Blend Blend { get => Shader.Blend; set => Shader = Shader.For(value); }
}

/// <summary>A renderer whose looks can be changed.</summary>
public interface IPainted
{
    Material Material { get; set; }
}
