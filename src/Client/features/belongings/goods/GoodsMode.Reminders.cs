namespace com.game.module.Goods;

// What a change of the bag brings to the player's notice, and to that of other features.
public sealed partial class GoodsMode
{
    private const int
        ChangeFlags = 10,
        PetItems = 1,
        Materials = 2,
        Gems = 3,
        Medicines = 4,
        Sundries = 6,
        BossSouls = 7,
        Fragments = 8;

    /// <summary>Each card with the level from which it is offered, the best first.</summary>
    private static readonly (uint Card, int Level)[] LevelCards =
        [(GoodsConst.LEVEL_UP_GOODS3, 149), (GoodsConst.LEVEL_UP_GOODS2, 131), (GoodsConst.LEVEL_UP_GOODS1, 101), (GoodsConst.LEVEL_UP_GOODS, 61)];

    public void UpdateLevelCards(List<PGoods> list)
    {
        if (!list.Exists(static goods => goods.goodsId is >= GoodsConst.LEVEL_UP_GOODS and <= GoodsConst.LEVEL_UP_GOODS3)) return;
        GoodsMindUseView.Instance.Offer(LevelCards.Where(static card => MeVo.instance.Level >= card.Level).SelectMany(card => GetSameGoodsIdListByGoodsId(card.Card)));
    }

    public void UpdateFlagsFunc(GoodsType type, bool[] flags, PGoods goods)
    {
        switch (type)
        {
            case GoodsType.Material: flags[Materials] = true; break;
            case GoodsType.Gem: flags[Gems] = true; break;
            case GoodsType.Medicine: flags[Medicines] = true; break;
            case GoodsType.Other or GoodsType.Equip: flags[Sundries] = true; break;
            case GoodsType.BossHunPo: flags[BossSouls] = true; break;
            case GoodsType.Debris: flags[Fragments] = true; break;
        }
        flags[PetItems] |= TrumpMode.Instance.IsPetItem(goods.goodsId);
    }

    public void checkOtherModeUpdate(bool[] flags)
    {
        if (flags[PetItems]) DataUpdate(UPDATE_PET_GOODS);
        if (flags[Gems]) DataUpdate(UPDATE_RUNE);
        if (flags[Materials]) DataUpdate(UPDATE_GRID);
        if (flags[Medicines])
        {
            MedicineMode.Instance.checkMedicineTips();
            DataUpdate(UPDATE_MEDICINE);
        }
        if (flags[Sundries])
        {
            WingNewMode.Instance.NeedReCheckTips = true; // this one and the next tell their listeners
            ClosetMode.Instance.NeedReCheckTips = true;
            UpdateShowTips();
        }
        if (flags[BossSouls])
        {
            BossBookMode.Instance.UpdateHhhd();
            DataUpdate(UPDATE_BossHunpo);
        }
        if (flags[Fragments]) MountMode.Instance.checkCanAcitveMountTips();
    }

    /// <summary>The place for a script's own dots.</summary>
    public void UpdateShowTips() { }

    private static void OfferForUse(PGoods goods)
    {
        if (ItemOf(goods.goodsId) is { mind_use: true }) GoodsMindUseView.Instance.OfferAlso(goods);
    }
}
