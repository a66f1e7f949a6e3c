namespace com.game.module.Mall;

public sealed partial class MallMode : BaseMode<MallMode>
{
    /// <summary>The player has looked at the VIP page since the level last changed.</summary>
    public bool IsOpenVIP { get; set; }

    [Unbuilt] public SysVipGiftVo? nextipGiftVo { get; set; }

    [Unbuilt] public PLimitGoods? GetPLimitgoods(byte pageType, uint goodsId) => null;
}
