namespace com.game.module.Identify;

/// <summary>A list of appraised attributes with what it is ranked by.</summary>
public sealed class EquipAppraiseArray
{
    public readonly List<PEquipAppraise> list;
    public readonly int allColor, maxColor;

    /// <summary>One more than the attributes that no earlier one outshines.</summary>
    public readonly int MaxClolrNum = 1;

    /// <summary>The position in the server's list, from 1; 0 for what the piece has now.</summary>
    public readonly byte index;

    public EquipAppraiseArray(List<PEquipAppraise> list, byte index)
    {
        this.list = list;
        this.index = index;
        foreach (var attr in list)
        {
            allColor += attr.color;
            maxColor = Math.Max(maxColor, attr.color);
            if (attr.color == maxColor) MaxClolrNum++;
        }
    }

    /// <summary>The greater ranks first.</summary>
    public (int, int, int) Worth => (allColor, maxColor, MaxClolrNum);
}
