using static com.game.module.LuckDraw.LuckDrawTypeEnum;

namespace com.game.module.LuckDraw;

// Asking for a draw, and showing what came of it.
public sealed partial class LuckDrawMode
{
    /// <summary>The kind of the last draw that was sent.</summary>
    public LuckDrawTypeEnum LuckDrawType { get; set; }

    public List<PGift> RewardList { get; set; } = [];

    /// <summary>A ticket or the special price draws at once; diamonds are asked about and counted first.</summary>
    public void LuckDraw(LuckDrawTypeEnum luckDrawType)
    {
        var price = PriceOf(luckDrawType);
        if (luckDrawType == LuckDrawTypeEnum.Trump) BuyHunXia();
        else if (DrawPool.Of(luckDrawType)?.Paid(luckDrawType) is { Tickets: > 0 } || luckDrawType == EquipTen && Now < specialPriceCd) Send(luckDrawType);
        else if (price == 0) Send(luckDrawType);
        else
        {
            var question = Lifetimes.Map.Choose(Word("LuckDraw.ThisDraw") + Word("MallPuyView_500"), Pay, tick: "TAOBAOPUY");
            if (DrawPool.Of(luckDrawType) is { IsFree: false } pool && pool.Once.Kind == luckDrawType) question.While(() => !pool.IsFree);
        }

        void Pay()
        {
            if (GoodsConst.isDiamEnough((ulong)price, LeaveForRecharge, StoreShopConst.MoneyType.Diamond)) Send(luckDrawType);
        }
    }

    public void BuyHunXia()
    {
        if (HunXiaInfo.list is not [var chest, ..]) return;
        if (!GoodsConst.isDiamEnough((ulong)PriceOf(LuckDrawTypeEnum.Trump), LeaveForRecharge, StoreShopConst.MoneyType.Diam_Bind_First)) return;
        LuckDrawType = LuckDrawTypeEnum.Trump;
        SendAndWait(Module_33.write_33_4(chest.id, true));
    }

    public void BuyDown(bool isSingle)
    {
        if (DownInfo is not { } chest) return;
        LuckDrawType = isSingle ? DownOnce : DownTen;
        SendAndWait(Module_33.write_33_4(chest.id, isSingle));
    }

    public void StartLuckDraw(byte luckDrawType, byte type, byte drawType)
    {
        LuckDrawType = (LuckDrawTypeEnum)luckDrawType;
        SendAndWait(Module_33.write_33_2(type, drawType));
        if (LuckDrawType <= DiamTen) StatisLog.SendNewbieStep(StatisLog.S_10350);
        else if (LuckDrawType is >= EquipFree and <= EquipTen) StatisLog.SendNewbieStep(StatisLog.S_10360);
    }

    /// <param name="type">The pool; 0 for the single prize of a soul chest.</param>
    public void SetLuckDrawTypeAndReward(byte drawType, byte type, List<PGift> reward)
    {
        RewardList = reward;
        GetLuckDrawBaseInfo();
        if (IsJumpAnima) ShowAtOnce(reward);
        else if ((DrawType)drawType == DrawType.Ten) HunXiaRewardView.Instance.OpenView(reward);
        else LuckDrawTipsView.Instance.OpenView(type);
        if ((DrawType)drawType is DrawType.One or DrawType.Ten && (Type)type is Type.Equip or Type.Elf) DataUpdate(UPDATE_ZHENBAOQUAN);
        DataUpdate(UPDATE_UPDATE_LUCKDRAW_TYPE);
    }

    public void SetSoulChestReward(List<PGift> reward)
    {
        if (IsJumpAnima) ShowAtOnce(reward);
        else if (reward.Count > 1) HunXiaRewardView.Instance.OpenView(reward);
        else SetLuckDrawTypeAndReward((byte)DrawType.One, 0, reward);
    }

    public void BuyError() => DataUpdate(UPDATE_UPDATE_BUY_ERROR);

    /// <summary>The type of the reward rows that name the special prizes of the last draw.</summary>
    public int getLuckDrawType() => LuckDrawType switch
    {
        EquipFree or EquipOnce or EquipTen or DownOnce or DownTen or LuckDrawTypeEnum.Trump => DrawPool.Equip.RewardType,
        ElfOnce or ElfTen or ImpressOnce or ImpressTen => DrawPool.Elf.RewardType,
        _ => DrawPool.Diam.RewardType,
    };

    public bool isShowSpecial(uint id) =>
        BaseDataMgr.instance.GetDataListByType<SysChouJiangReward>().FirstOrDefault(row => row.type == getLuckDrawType() && row.lvl <= MeVo.instance.Level) is { } found
        && StringUtils.GetArrayStringToInt(found.special).Contains((int)id);

    private void Send(LuckDrawTypeEnum kind)
    {
        if (DrawPool.Of(kind) is not { } pool) BuyDown(kind == DownOnce);
        else StartLuckDraw((byte)kind, (byte)pool.Type, (byte)(kind == pool.Free ? DrawType.Free : kind == pool.Once.Kind ? DrawType.One : DrawType.Ten));
    }

    private static void ShowAtOnce(List<PGift> reward) =>
        CommonNewItemsAlertView.Instance.Show(reward.Select(static gift => Rewards.One(gift.id, GoodsConst.IsTrump(gift.id) ? 0 : gift.num, gift.bind)));

    private static void LeaveForRecharge()
    {
        HunXiaRewardView.Existing?.CloseView();
        LuckDrawView.Existing?.CloseView();
    }
}
