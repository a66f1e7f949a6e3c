using System.Numerics;

namespace Lanternvale.ContentBuilder.Models;

/// <summary>One described piece of a body. Lengths are world units; places count from the first bone.</summary>
public sealed record Part(string Shape, string Name, Line Line)
{
    public int[] Bones { get; set; } = [0];
    public Vector3 At { get; set; }
    public Vector3 Turn { get; set; }
    public Vector3 Size { get; set; } = Vector3.One;
    public string Color { get; set; } = "";
    public float Glow { get; set; }

    /// <summary>The ball on whose front the part lies.</summary>
    public string Onto { get; set; } = "";
    public bool Mirror { get; set; }

    /// <summary>Edges sharper than this many degrees stay edges; 0 shows every face.</summary>
    public float Crease { get; set; } = 80;

    /// <summary>Without lids, for belts, collars and caps that sit on something.</summary>
    public bool Open { get; set; }
    public int Sides { get; set; }
    public int Rings { get; set; }

    /// <summary>Of a joint, as a share of the bone before it, how much bends along.</summary>
    public float Soft { get; set; } = 0.25f;

    /// <summary>The lower part of a coat follows this bone of either side by this share.</summary>
    public (string Bone, float Share) Pull { get; set; }

    public float[] Widths { get; set; } = [];
    public Vector3[] Path { get; set; } = [];
    public Vector2[] Outline { get; set; } = [];
    public float Thick { get; set; } = 0.04f;
    public float Bevel { get; set; }
    public float Round { get; set; } = 0.25f;
    public Vector2 Taper { get; set; } = Vector2.One;
    public (float Low, float High) Cut { get; set; } = (0, 1);
}
