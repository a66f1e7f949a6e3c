using System.Numerics;

namespace Lanternvale.Engine;

public enum Blend { Normal, Add, Solid }

/// <summary>How one instance looks: each renderer has its own, so that one actor's flash does not colour another.</summary>
public sealed class Material
{
    public Texture? Texture;
    public Color Tint = Color.White;
    public Vector2 TextureOffset, TextureScale = Vector2.One;
    /// <summary>0 is coloured, 1 is all grey.</summary>
    public float Grey;
    /// <summary>How strongly the parts glow that the model marks as glowing.</summary>
    public float Glow = 1;
    public Blend Blend;
    /// <summary>Off for what lies flat in its order, such as interface panels: nothing nearer hides it.</summary>
    public bool DepthTest = true;
}
