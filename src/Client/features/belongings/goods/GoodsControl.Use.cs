namespace com.game.module.Goods;

// What comes of using an item.
public sealed partial class GoodsControl
{
    /// <summary>Medicines taken on a map whose fights the server does not follow, by instance id: they heal here, once the server agrees.</summary>
    private readonly Dictionary<uint, uint> m_UseGoodsList = [];

    private static PGoods? Selected => GoodsView.Existing?.currentGoods;

    public void CopyUseGoods(uint id, uint goodid)
    {
        Log.Info(BaseDataMgr.instance.getGoodsVo(goodid)?.value ?? "");
        if (!MapParser.Instance.NeedSyn) m_UseGoodsList[id] = goodid;
    }

    public void UseEatGoods(uint id)
    {
        if (MapParser.Instance.NeedSyn) m_UseGoodsList.Clear();
        if (!m_UseGoodsList.Remove(id, out var goodsId) || goodsId != GoodsConst.SUN_MEDICINE) return;
        var share = StringUtils.GetStringToInt(BaseDataMgr.instance.getGoodsVo(goodsId)?.value).ElementAtOrDefault(2);
        var me = MeVo.instance;
        me.CurHp = Math.Min(me.CurHp + (uint)(share / GameConst.PROB_FULL_F * me.Hp), me.Hp);
    }

    public void showNewItemGet(List<PGoodsSimple> rewardGoods)
    {
        if (rewardGoods.Count == 0) return;
        var alert = CommonNewItemsAlertView.Instance;
        alert.addPKeyValueList(rewardGoods.FindAll(static reward =>
            GoodsConst.IsBaseGoods(reward.id) || BaseDataMgr.instance.getEquipVo(reward.id) != null));
        alert.addComplete(CommonNewItemsAlertView.UsualSeconds);
    }

    private void Fun_5_3(INetData data)
    {
        var message = Awaited<GoodsUseMsg_5_3>(data);
        if (Refused(message.code)) return;
        UseEatGoods(message.id); // whatever was looked at last: a medicine that is gone has to heal
        if (Selected is { } map && DiggerModle.list_DiggerId.Contains(map.goodsId)) return;
        TellUsed(message.id);
        showNewItemGet(message.rewardGoods);
    }

    private void Fun_5_4(INetData data)
    {
        var message = Awaited<GoodsBatchUseMsg_5_4>(data);
        if (Refused(message.code) || GoodsView.Existing is { IsOpened: true, currentGoods: { } other } && other.id != message.id) return;
        TellUsed(message.id);
        showNewItemGet(message.rewardGoods);
    }

    private static void TellUsed(uint id)
    {
        if (Selected != null) MessageManager.Show(Word("Goods.UseSuccess"));
        else if (Bag.GetPGoodsById(id) is { } goods) MessageManager.Show(Word("GoodsControl_1300", GoodsNames.Plain(goods.goodsId)));
    }

    private void Fun_5_25(INetData data) => IfGranted(Awaited<GoodsOpenAsOneWishGiftMsg_5_25>(data), static _ => SelectGiftView.Existing?.CloseView());

    private void Fun_5_26(INetData data) => IfGranted(Awaited<GoodsShowWishGiftGoodsMsg_5_26>(data), static gift => SelectGiftView.Instance.OpenView(gift.list));

    private void Fun_5_31(INetData data) => IfGranted(data.Read<GoodsUseDrawGiftMsg_5_31>(), Bag.UseDrawGift);

    private void Fun_5_32(INetData data)
    {
        var (reply, draw) = (data.Read<GoodsGetDrawGiftGoodsMsg_5_32>(), DrawGiftVo.Instance);
        if (reply.code == 0) Bag.GetDrawGift();
        else if (!draw.IsClaimedAgain) Refused(reply.code);
        draw.IsOwed = false;
    }
}
