namespace com.game.module.Goods;

// What panels ask of the server. Whoever wants the waiting view opens it.
public sealed partial class GoodsControl
{
    private const byte FixForGold = 0, FixAtOnce = 1;

    public void RequestGoodsInfo(byte repos) => Send(Module_5.write_5_1(repos));

    [At(RoleEntered.Goods)]
    private void RequestFirstStores() => RequestStores(4, 6, 5, 2, 10, 11, 8, 7, 9, 17, 18);

    [At(FirstEntry.Goods)]
    private void RequestOtherStores() => RequestStores(1, 3, 12, 13, 14, 15, 5, 16, 10, 17, 18, 19, 20);

    private void RequestStores(params ReadOnlySpan<byte> locations)
    {
        foreach (var repos in locations)
        {
            unlisted[repos] = [.. stores.GetValueOrDefault(repos) ?? []];
            lastAsked = repos;
            RequestGoodsInfo(repos);
        }
    }

    public void UseGoods(uint id, string name = "") => Send(Module_5.write_5_3(id, name));

    public void UseGoodsMany(uint id, ushort count) => Send(Module_5.write_5_4(id, count));

    public void combineGoods(uint goodsId, uint num, bool isBind) => SendOnce(Module_5.write_5_8(goodsId, (ushort)num, isBind));

    public void RequestQuicklyBuy(uint goodsId, ushort num) => SendOnce(Module_5.write_5_12(goodsId, num));

    public void OpenBagItem(byte num) => SendOnce(Module_5.write_5_16(GoodsMode.GOODS_REPOS, num));

    /// <summary>Offers to open all cells up to this one.</summary>
    public void ReqUnLockBag(int pos) => CellPrice.Bag.Offer(Bag, GoodsMode.UPDATE_BAG_COUNT, GoodsMode.GOODS_REPOS, Bag.capacity, pos);

    public void ReqSort(int repos) => GetItemView.Tidying.Ask<GoodsTidyMsg_5_17>(Module_5.write_5_17((byte)repos));

    /// <summary>Asks what a gift lets the player choose from.</summary>
    public void RequestGiftContent(uint goodsId) => SendAndWait(Module_5.write_5_26(goodsId));

    /// <param name="goodsId">The item that the player has chosen.</param>
    /// <param name="id">The gift's own stack.</param>
    public void SelectGiftOpen(uint goodsId, uint id) => SendAndWait(Module_5.write_5_25(id, goodsId));

    /// <summary>Offers to repair one piece: a damaged one for gold, a broken one as the smith sees fit.</summary>
    public void FixEquip(PGoods goods, SysEquipVo equipVo, byte repos)
    {
        if (goods.durability != 0)
            Lifetimes.Map.Ask(Word("GoodsControl_1000", Repair.Gold(goods, equipVo)), () =>
                FixEquipNew(goods.id, repos, FixForGold));
        else if (goods.durabilityTime == 0) EquiptRepairTipsView.Instance.OpenView(goods, equipVo, repos);
        else if (goods.durabilityTime > ServerTime.Instance.Timestamp) MessageManager.Show(Word("EquiptRepairTipsView_600"));
    }

    public void FixAllEquip() => FixEquipNew(0, GoodsMode.EQUIP_REPOS, FixAtOnce);

    public void FixEquipNew(uint id, byte repos, byte type) => SendOnce(Module_5.write_5_30(id, repos, type));

    public void UseDrawGift(uint id) => Send(Module_5.write_5_31(id));

    public void GetDrawGift() => Send(Module_5.write_5_32());

    /// <summary>Asks what these pieces would be worth if they were worn.</summary>
    public void Sen_5_33(byte repos, List<uint> ids)
    {
        Log.Info($"Send5-33        {ids.Count}");
        Send(Module_5.write_5_33(repos, ids));
    }

    public void Send_5_36(byte repos, byte smeltYpe, uint id, byte slot) => Send(Module_5.write_5_36(repos, smeltYpe, id, slot));
}
