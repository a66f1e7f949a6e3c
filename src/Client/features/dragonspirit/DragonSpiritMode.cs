namespace com.game.module.DragonSpirit;

/// <summary>The dragon spirit and its equipment.</summary>
[Unbuilt]
public sealed partial class DragonSpiritMode : BaseMode<DragonSpiritMode>
{
    public bool NeedReCheckTips { get; set; }

    /// <summary>Which page the dragon tab shows: the spirit (1) or the vein (2).</summary>
    public int OpenId { get; set; } = 2;

    public List<PGoods> DragonSpiritEquipList { get; } = [];
}
