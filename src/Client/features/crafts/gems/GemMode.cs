namespace com.game.module.Gems;

/// <summary>A large gem can be carved into a perfect one.</summary>
public sealed class GemMode : BaseMode<GemMode>
{
    public const uint Chisel = 100245;
    public const byte UPDATE_CUT = 1;
    public const int LeastLevel = 7;
    public const int Perfect = 4;

    public bool canCut(PGoods goods) => canCut(RuneMode.RowOf(goods.goodsId));

    public bool canCut(SysItemVo? row) => row is { type: (int)GoodsMode.GoodsType.Gem, goods_price: < Perfect } && RuneMode.LevelOf(row.unikey) >= LeastLevel;

    public bool IsPerfect(PGoods goods) => IsPerfect(goods.goodsId);

    public bool IsPerfect(uint goodsId) => RuneMode.RowOf(goodsId) is { goods_price: Perfect };
}

public sealed partial class GemControl : BaseControl<GemControl>
{
    public void Cut(uint equipId, uint stoneId, byte isAutoBuy) => SendOnce(Module_14.write_14_40(equipId, stoneId, isAutoBuy));

    private void Fun_14_40(INetData data)
    {
        var reply = data.Read<SmeltGemCarveMsg_14_40>();
        if (Refused(reply.code)) return;
        GemMode.Instance.DataUpdateWithParam(GemMode.UPDATE_CUT, reply.newid);
        if (RuneMode.RowOf(reply.newid) is { } gem) MessageManager.Show(Word("GemControl_100", gem.name));
    }
}
