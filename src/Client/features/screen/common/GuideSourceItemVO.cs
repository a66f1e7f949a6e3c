namespace com.game.Public.core;

/// <summary>One source of an item: the guide id of the feature that yields it, how good it is in stars, and what its panel wants to know.</summary>
public sealed class GuideSourceItemVO(uint id, int star)
{
    public uint id = id;
    public int star = star, parm1, parm2;
}
