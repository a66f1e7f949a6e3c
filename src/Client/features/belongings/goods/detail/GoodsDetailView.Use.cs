namespace com.game.module.Goods;

// What the button "Use" does.
public sealed partial class GoodsDetailView
{
    private const uint GuildOnly = 610000, DrawGift = 901001;
    private const int ChooseOne = 9;

    /// <summary>The cards that colour a name and those that dress a chat bubble, by the number of their look, from 1.</summary>
    private static readonly uint[] NameCards = [100239, 100259, 100261], BubbleCards = [100260, 100262];

    private uint Kind => Goods.goodsId;

    /// <summary>The first rule that fits is followed.</summary>
    private (Func<bool> Fits, Action Follow)[] UseRules => field ??=
    [
        (() => Me.Level < sysItemVo.lvl, () => MessageManager.ShowError(Word("GoodsDetailView_500", RoleRebornMode.GetRebornAndLv(sysItemVo.lvl)))),
        (() => Kind == GuildOnly && Me.guildId == 0, () => MessageManager.ShowError(Word("GoodsDetailView_600"))),
        (() => Kind == DrawGift, () => GoodsControl.Instance.UseDrawGift(Goods.id)),
        (() => DiggerModle.Instance.listDiggerPosCountsId(Kind), () => DiggerModle.Instance.AutoWabao(Kind)),
        (() => sysItemVo is { type: (int)GoodsMode.GoodsType.GiftBag, subtype: ChooseOne }, Choose),
        (() => Replaces(GoodsConst.OtherSubType.NameColorChange, Me.nameColorChange), () => AskToReplace(NameCards, Me.nameColorChange)),
        (() => Replaces(GoodsConst.OtherSubType.ChatBeautify, Me.chatBeautify), () => AskToReplace(BubbleCards, Me.chatBeautify)),
        (() => GoodsConst.isTrumpExpItem(Kind), FeedTreasures),
        (() => !sysItemVo.can_use, () => MessageManager.Show(Word("GoodsDetailView_700"))),
        (() => sysItemVo.direction != 0, () => UIGuideConst.LeaveFor(sysItemVo.direction)),
        (() => currentUseCount != 1, UseChosenCount),
        (() => Kind == GoodsConst.SUN_MEDICINE, () => Drink("GoodsDetailView_2200", DrinkDraught)),
        (() => GoodsConst.IsAutoEatGoodsId(Kind), () => Drink("GoodsDetailView_2300", DrinkPotion)),
        (() => Fare is { } fare && CanPay(fare), () => Ask(Word("GoodsDetailView_2800", Fare, sysItemVo.name))),
        (() => true, UseChosenCount),
    ];

    public void onUseClicked(SceneObject go)
    {
        Log.Info(sysItemVo.other);
        UseRules.First(static rule => rule.Fits()).Follow();
    }

    /// <summary>This card would lie over the treasures.</summary>
    private void FeedTreasures()
    {
        TrumpExpView.Instance.Show(Kind, TrumpExpViewOpenType.BY_GOODSID);
        CloseView();
    }

    /// <summary>A box needs a limit for one go, and what it asks for opening.</summary>
    private bool CanAffordOneUse()
    {
        if (sysItemVo is not { type: (int)GoodsMode.GoodsType.GiftBag, subtype: not ChooseOne }) return true;
        if (sysItemVo.max_use == 0) return false;
        if (Fare is { } fare) return fare > 0 && CanPay(fare);
        return sysItemVo.need_goods.Length <= 2 // "0" and "[]" both ask for nothing
            || StringUtils.GetArrayStringToInt(sysItemVo.need_goods).Chunk(2)
                .All(static key => key is [var id, > 0 and var count] && GoodsMode.Instance.getGoodsCountInBag((uint)id) >= count);
    }

    private void Choose()
    {
        SelectGiftView.Instance.RequestGiftContent(Kind, Goods.id, sysItemVo.name);
        CloseView();
    }

    private bool Replaces(GoodsConst.OtherSubType card, byte worn) =>
        sysItemVo.type == (int)GoodsMode.GoodsType.Other && sysItemVo.subtype == (int)card && worn != 0 && sysItemVo.other != $"{worn}";

    private void AskToReplace(uint[] cards, byte worn) =>
        Ask(Word("GoodsDetailView_2400", sysItemVo.name, GoodsNames.Plain(cards.ElementAtOrDefault(worn - 1))));

    private void Ask(string question) => WhileOpen.Ask(question, UseChosenCount);

    private void UseChosenCount()
    {
        if (currentUseCount < 1) return;
        DiggerModle.Instance.FollowNext(Kind);
        SendAndWait(currentUseCount > 1 ? Module_5.write_5_4(Goods.id, (ushort)currentUseCount) : Module_5.write_5_3(Goods.id, ""));
    }

    private void Drink(string forbidden, Action drink)
    {
        if (MapParser.Instance.MapVo is not { is_blood: not 0 })
        {
            MessageManager.Show(Word(forbidden));
            return;
        }
        if (!SkillMode.Instance.IsUseEatCDByGoodsID(Kind)) drink();
        CloseView();
    }

    private void DrinkDraught()
    {
        if (Me.CurHp >= Me.Hp) return;
        UseChosenCount();
        SkillMode.Instance.SetUseEatCDByGoodsID(Kind);
    }

    private void DrinkPotion()
    {
        if (GoodsConst.CheckUseAutoEatGoods(Kind)) SkillMode.Instance.UseRecoverItem(Kind, false);
    }
}
