namespace Lanternvale.Engine.UI;

/// <summary>A character as one face of a font draws it. The number tells it from all others.</summary>
internal sealed record Glyph(int Number, FontFace Face, ushort Id, float Advance, bool Embolden)
{
    public float KerningAfter(Glyph? left) => left != null && left.Face == Face ? Face.Kerning(left.Id, Id) : 0;
}
