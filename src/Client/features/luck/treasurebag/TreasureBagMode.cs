using Quality = com.game.module.TreasureBag.TreasureBagChooseView.Color;

namespace com.game.module.TreasureBag;

/// <summary>A bag that the player fills with ten prizes of his choice and then draws from. Small answers are worked into the last full state.</summary>
public sealed partial class TreasureBagMode : BaseMode<TreasureBagMode>
{
    public const int
        UPDATE_IINFO = 1,
        UPDATE_CHOOSEIINFO = 2,
        UPDATE_TIMES = 3,
        UPDATE_CHOOSE = 4,
        UPDATE_RESET = 5,
        UPDATE_DRAW = 6,
        UPDATE_GLOBE = 7,
        UPDATE_EXTRA = 8;

    /// <summary>The states of a milestone.</summary>
    public const byte Locked = 0, Claimable = 1, Claimed = 2;

    private const byte OfDraws = 1;

    public TreasureBagInfoMsg_120_1 info = new();
    public TreasureBagSelectInfoMsg_120_2 chooseInfo = new();

    /// <summary>The bag has been filled.</summary>
    public bool isChoose => info.selected.Count > 0;

    public override bool ShowTips => info.remainDrawTimes != 0;

    public bool IsOpen => ServerTime.Instance.Timestamp < info.expire && GameConfig.isFuncOpen(UIGuideConst.UI_TREASUREBAG)
        && OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_TREASUREBAG, false);

    public List<PGoodsSimple> redList => Candidates(Quality.red);
    public List<PGoodsSimple> orangeList => Candidates(Quality.orange);

    public List<PGoodsSimple> Candidates(Quality color) => chooseInfo.selectInfo.Find(group => group.color == (int)color)?.goodsList ?? [];

    public void UpdateInfo(TreasureBagInfoMsg_120_1 msg)
    {
        info = msg;
        if (msg.expire == 0) TreasureBagView.Existing?.CloseView();
        DataUpdate(UPDATE_IINFO);
    }

    public void UpdateSelectInfo(TreasureBagSelectInfoMsg_120_2 msg)
    {
        chooseInfo = msg;
        DataUpdate(UPDATE_CHOOSEIINFO);
    }

    public void UpdateTimes(TreasureBagTimesUpdateMsg_120_7 msg)
    {
        if (msg.type == OfDraws) info.remainDrawTimes = msg.remain;
        else info.resetTimes = msg.remain;
        DataUpdate(UPDATE_TIMES);
    }

    public void UpdateChoose(List<PTreaBagSelect> list)
    {
        info.selected = list;
        DataUpdate(UPDATE_CHOOSE);
    }

    public void UpdateRewardInfo(TreasureBagGetExtraRewardMsg_120_6 msg)
    {
        if (info.extraReward.Find(extra => extra.times == msg.times) is not { } milestone) return;
        milestone.state = Claimed;
        DataUpdate(UPDATE_EXTRA);
    }

    public void UpdateReset(TreasureBagResetMsg_120_5 msg)
    {
        info.selected = [];
        chooseInfo.selectInfo = msg.selectInfo;
        info.resetTimes -= Math.Min(info.resetTimes, 1);
        DataUpdate(UPDATE_RESET);
    }

    public void UpdateDraw(TreasureBagDrawMsg_120_4 msg)
    {
        info.remainDrawTimes -= Math.Min(info.remainDrawTimes, msg.count);
        info.drawTimes += msg.count;

        var reached = info.extraReward.FindAll(extra => extra.state == Locked && extra.times <= info.drawTimes);
        foreach (var milestone in reached) milestone.state = Claimable;
        if (reached.Count > 0) DataUpdate(UPDATE_EXTRA);

        var rare = msg.list.FindAll(drawn => redList.Concat(orangeList).Any(goods => goods.id == drawn.goodsId && goods.count == drawn.num));
        foreach (var drawn in msg.list) info.myDrawLog.Insert(0, Rewards.One(drawn.goodsId, drawn.num));
        foreach (var drawn in rare) info.globalDrawLog.Insert(0, new() { name = MeVo.instance.Name ?? "", goodsId = drawn.goodsId, num = (byte)drawn.num });
        if (rare.Count > 0) DataUpdate(UPDATE_GLOBE);
        DataUpdate(UPDATE_DRAW);
    }

    [At(MainDot.TreasureBag)]
    private bool LightsButton() => ShowTips;
}
