namespace com.game.module.Copy;

/// <summary>The result of one instance.</summary>
public sealed class AwardVo
{
    public uint copyId;

    /// <summary>The stars; three are the best.</summary>
    public byte grade;
    public uint time, exp;
    public int trump_exp;
    public uint gold;

    /// <summary>Skill points, for the first three stars only.</summary>
    public int soul;
    public bool canDraw;
    public int canDrawCount;
    public bool isFirstPass, isFirstThreeStarPass;

    /// <summary>The drops end with the experience and the gold.</summary>
    public List<PGoodsSimple> cardList = [], dropList = [], firstRewardList = [];
}

/// <summary>What the last instance was won with, and the taking of it.</summary>
public sealed partial class AwardMode : BaseMode<AwardMode>
{
    public const int BestGrade = 3;
    private const uint TestMap = 90001;
    private const byte Once = 0, Twice = 2;

    /// <summary>The award is made up: nothing is collected, and no instance left.</summary>
    public bool isTestMode;

    public bool IsDailyDungeon;

    public AwardVo? award { get; private set; } = new();

    public void clear() => award = null;

    public void getReward() => Collect(Once, isDaily: false);

    public void GetDoubleReward() => Collect(Twice, DailyDungeonMode.Instance.IsDailyDungeon());

    public void UpdateAwardData(DungeonRewardMsg_8_5 msg, bool isTestMode)
    {
        this.isTestMode = isTestMode;
        if (msg.grade < BestGrade) MapControl.Instance.ShowPay("ShowPay");
        TrapSpawnMgr.Instance.stop();
        var copyId = isTestMode ? TestMap : MeVo.instance.mapId;
        var row = BaseDataMgr.instance.GetSysDungeonReward(copyId) ?? new();
        var isFirstBest = msg.grade == BestGrade && CopyPointMode.Instance.GetStarNum(copyId) < BestGrade;
        award = new()
        {
            copyId = copyId, grade = msg.grade, time = msg.time, cardList = msg.drawGoods, trump_exp = row.trump_exp,
            exp = Dropped(GoodsConst.EXP_GOODS_ID) + (uint)(row.role_exp * (msg.isDouble == 1 ? 2 : 1)),
            gold = Dropped(GoodsConst.GOLD_GOODS_ID) + (uint)row.gold_reward,
            dropList = msg.dropGoods.FindAll(static goods => goods.id is not (GoodsConst.EXP_GOODS_ID or GoodsConst.GOLD_GOODS_ID)),
            canDraw = row.is_draw != 0, canDrawCount = row.is_draw != 0 ? msg.grade + msg.extraTimes : 0,
            isFirstPass = msg.isFirstFinish == 1, isFirstThreeStarPass = isFirstBest, soul = isFirstBest ? row.first_soul : 0,
        };
        if (award.exp != 0) award.dropList.Add(Rewards.One(GoodsConst.EXP_GOODS_ID, award.exp));
        if (award.gold != 0) award.dropList.Add(Rewards.One(GoodsConst.GOLD_GOODS_ID, award.gold));
        if (award.isFirstPass) award.firstRewardList.AddRange(CopyMode.FirstGoodsOf(row));

        uint Dropped(uint id) => (uint)msg.dropGoods.Where(goods => goods.id == id).Sum(static goods => goods.count);
    }

    private void Collect(byte multiple, bool isDaily)
    {
        IsDailyDungeon = isDaily;
        SendAndWait(Module_8.write_8_24(multiple));
    }
}
