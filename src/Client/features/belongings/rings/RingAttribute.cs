namespace com.game.module.Rings;

/// <summary>One of a ring's two attributes, and how much has been trained into it.</summary>
public readonly record struct RingAttribute(int Type, uint Start, uint Most, uint Trained)
{
    public uint Value => Start + Trained;
    public bool IsFull => Value >= Most;
    public float Progress => IsFull ? 1 : (float)Trained / (Most - Start);

    /// <param name="ring">None for a kind that the player does not own.</param>
    public static RingAttribute Base(SysRingVo row, PGoods? ring) => Of(row.base_attr, ring, 0);

    public static RingAttribute Special(SysRingVo row, PGoods? ring) => Of(row.special_attr, ring, 1);

    private static RingAttribute Of(uint[] attr, PGoods? ring, int index) =>
        new((int)attr[0], attr[1], attr[2], ring?.equip is [var first, ..] ? first.ringStrenAttr.ElementAtOrDefault(index) : 0);
}
