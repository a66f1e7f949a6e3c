/*
 * Carries out a click on the use button of the offer card. Use and the methods it calls test the
 * offer against one rule after another, send a request or open another view, and return a Then
 * that tells OnGoodsClick what becomes of the card. The order of the rules matters, since an item
 * may fit several. Requests to use up a stack pass through the three-argument UseUp, which asks
 * first when diamonds would be spent.
 */
namespace com.game.module.Tips;

// What the use button does; the first rule that fits decides.
public sealed partial class GoodsMindUseView
{
    private const uint GuildGift = 610000, DrawGift = 901001, FullHealing = 100136;

    /// <summary>
    /// Next moves on to the following item, or closes if the reminder box is ticked. Close shuts
    /// the card, which also empties the waiting list. Wait leaves the card as it is while a
    /// question is open.
    /// </summary>
    private enum Then { Next, Close, Wait }

    private static bool MayRecoverHere => MapParser.Instance.MapVo is { is_blood: not 0 };

    public void OnGoodsClick()
    {
        GoodsView.Instance.currentGoods = offer.Goods;
        switch (Use(offer.Goods, offer.Item))
        {
            case Then.Next: OnCloseClick(); break;
            case Then.Close: CloseView(); break;
        }
    }

    private Then Use(PGoods goods, SysItemVo item)
    {
        var id = goods.goodsId;
        if (offer.InBag == 0) return Tell("GoodsMindUseView_300", Then.Close);
        // Tested before the level, so pieces too few to make one thing lead to their source even
        // for a hero of too low a level.
        if (offer is { IsFragment: true, Combinations: 0 }) GoodsSourceView.Instance.OpenView(id);
        else if (MeVo.instance.Level < item.lvl) MessageManager.ShowError(Word("GoodsDetailView_500", RoleRebornMode.GetRebornAndLv(item.lvl)));
        else if (id == GuildGift && MeVo.instance.guildId == 0) MessageManager.ShowError(Word("GoodsDetailView_600"));
        else if (id == DrawGift) GoodsControl.Instance.UseDrawGift(goods.id);
        else if (DiggerModle.Instance.listDiggerPosCountsId(id)) DiggerModle.Instance.AutoWabao(id);
        else if (offer.IsChoice) SelectGiftView.Instance.RequestGiftContent(id, goods.id, item.name);
        else return UseUp(goods, item);
        // Also reached after a refusal: the message is shown and the card still goes on to the
        // next item.
        return Then.Next;
    }

    private Then UseUp(PGoods goods, SysItemVo item)
    {
        var id = goods.goodsId;
        // A product is looked at before can_use, so pieces that combine need not be usable
        // themselves. For several in the bag the count is what can be afforded, held between 1 and
        // the stack: 4 affordable of 10 uses 4, and 0 still tries 1. The stack must hold at least
        // 1, or Math.Clamp throws.
        if (GoodsConst.isTrumpExpItem(item)) TrumpExpView.Instance.Show(id, TrumpExpViewOpenType.BY_GOODSID);
        else if (offer.Product != 0) Combine(goods);
        else if (!item.can_use) return Tell("GoodsDetailView_700", Then.Next);
        else if (item.direction != 0) UIGuideConst.LeaveFor(item.direction);
        else if (offer.InBag >= 2) return UseUp(offer.Stack, item, Math.Clamp(offer.Affordable, 1, offer.Stack.count));
        else if (offer.UseCount == 1) return UseOne(goods, item);
        return Then.Next;
    }

    private Then UseOne(PGoods goods, SysItemVo item)
    {
        var id = goods.goodsId;
        // Healing needs a map whose is_blood is not 0; having no map counts as a no.
        if (id == FullHealing) return MayRecoverHere ? Heal(goods) : Tell("GoodsMindUseView_100", Then.Next);
        if (GoodsConst.IsAutoEatGoodsId(id)) return MayRecoverHere ? Recover(id) : Tell("GoodsMindUseView_200", Then.Next);
        return UseUp(goods, item, 1);
    }

    /// <summary>Nothing takes diamonds without a question.</summary>
    private Then UseUp(PGoods stack, SysItemVo item, int count)
    {
        // The test is against the price of one: at price 20 a hero with 15 diamonds gets no
        // question and the request goes straight out, while 100 diamonds and a count of 3 ask
        // about 60.
        if (offer.Price is { } price && MeVo.instance.diamond >= (ulong)price)
        {
            // Remembered because the card may show another offer by the time the player answers;
            // the use is still sent, but the newer offer is not skipped.
            var asked = offer;
            Lifetimes.Map.Ask(Word("GoodsMindUseView_400", price * count, count == 1 ? item.name : $"{item.name}×{count}"), () => // the card may run out of patience
            {
                Send();
                if (IsOpened && offer == asked) OnCloseClick();
            });
            return Then.Wait;
        }
        Send();
        return Then.Next;

        void Send()
        {
            // Takes the stack off the waiting list, so that it is not offered again right after
            // its use.
            pgoods.RemoveAll(waiting => waiting.id == stack.id);
            DiggerModle.Instance.FollowNext(stack.goodsId);
            if (count == 1) GoodsControl.Instance.UseGoods(stack.id);
            else GoodsControl.Instance.UseGoodsMany(stack.id, (ushort)count);
        }
    }

    /// <summary>Never more than the pieces make; with too few for one, the server says so.</summary>
    private void Combine(PGoods goods)
    {
        // With a use count of 5 and pieces for 3 this asks for 3; with pieces for none it asks for
        // 1.
        GoodsControl.Instance.combineGoods(offer.Product, (uint)Math.Max(1, Math.Min(offer.UseCount, offer.Combinations)), goods.bind == 1);
        GoodsMode.Instance.mergeGoodsId = goods.goodsId;
    }

    private Then Heal(PGoods goods)
    {
        // During the cooldown or at full health nothing is sent, and the card closes all the same.
        if (SkillMode.Instance.IsUseEatCDByGoodsID(FullHealing) || MeVo.instance.CurHp >= MeVo.instance.Hp) return Then.Close;
        GoodsControl.Instance.UseGoods(goods.id);
        // Started at once, without waiting for an answer, so the test above stops a second use.
        SkillMode.Instance.SetUseEatCDByGoodsID(FullHealing);
        return Then.Close;
    }

    private static Then Recover(uint id)
    {
        if (!SkillMode.Instance.IsUseEatCDByGoodsID(id)) SkillMode.Instance.UseRecoverItem(id, false);
        return Then.Close;
    }

    private static Then Tell(string key, Then then)
    {
        MessageManager.Show(Word(key));
        return then;
    }
}
