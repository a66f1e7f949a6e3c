namespace com.game.module.Battle;

/// <summary>A monster's health, cut into bars of one size that are emptied one after another.</summary>
public readonly struct HpLayers(ulong max, int count)
{
    public ulong Size { get; } = Math.Max((ulong)MathF.Ceiling(max / (float)Math.Max(count, 1)), 1);

    /// <summary>How many bars still hold something.</summary>
    public int Left(ulong hp) => (int)(hp / Size) + (hp % Size == 0 ? 0 : 1);

    /// <summary>Of the uppermost bar. Between two bars, it is the emptied one that counts.</summary>
    public float Fill(ulong hp) => hp == max ? 1 : hp % Size / (float)Size;

    /// <summary>Likewise, but between two bars it is the full one.</summary>
    public float FillToEdge(ulong hp) => hp > 0 && hp % Size == 0 ? 1 : hp % Size / (float)Size;
}
