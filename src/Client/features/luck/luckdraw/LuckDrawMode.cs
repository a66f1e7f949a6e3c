namespace com.game.module.LuckDraw;

/// <summary>
/// The free draws, soul chests, score and ranking of the lucky draw. In the server's names "gold" is the Diam pool and "diam" the Equip pool.
/// </summary>
public sealed partial class LuckDrawMode : BaseMode<LuckDrawMode>
{
    public enum Type { Diam = 1, Equip, Elf, Impress }

    public enum DrawType { Free = 1, One, Ten }

    public const int
        UPDATE_LUCKDRAW_INFO = 1,
        UPDATE_UPDATE_LUCKDRAW_TYPE = 2,
        UPDATE_UPDATE_BUY_ERROR = 3,
        UPDATE_TIPS = 4,
        UPDATE_TODAYID = 5,
        UPDATE_RANK = 6,
        UPDATE_ZHENBAOQUAN = 7,
        UPDATE_EXCHANGE_SHOP = 8,
        UPDATE_CHOUJIANG_SCORE = 9,
        UPDATE_FIRST_TEN_TIMES = 10;

    private const byte TrumpChest = 1, DownChest = 2;

    public uint ChoujiangScore;
    public List<PBetExchangeItem> listExchangeInfo = [];
    public bool IsFirstTenTimes;
    public ChoujiangInfoMsg_33_1? data;

    private double heardAt;
    private Timer? nextFree;
    private bool canShowTips;

    /// <summary>The player skips the show of a draw.</summary>
    public bool IsJumpAnima { get; set; }

    public ChoujiangSoulChestInfoMsg_33_3 HunXiaInfo { get; set; } = new();

    public uint Time_End { get; private set; }
    public uint Consume_Money { get; private set; }
    public uint Wing_Id { get; private set; }
    public string Player_Name { get; private set; } = "";
    public List<PDrawRank> RankList { get; private set; } = [];

    public bool IsOpen => OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_GUIDE_SHOP, false);
    public override bool ShowTips => canShowTips && checkTips();

    public float GoldFreeCd => DrawPool.Diam.FreeIn;
    public float DiamFreeCd => DrawPool.Equip.FreeIn;
    public float ElfFreeCd => DrawPool.Elf.FreeIn;
    public float ImpressFreeTimeCd => DrawPool.Impress.FreeIn;

    /// <summary>Seconds since the server told of the pools.</summary>
    public float InfoAge => (float)(Clock.WallTime - heardAt);

    /// <summary>When the special price ends, by the server's clock.</summary>
    public uint specialPriceCd => data?.diamDiscountsDeadline ?? 0;

    public PSoulChest? DownInfo => HunXiaInfo.list.Find(static chest => chest.type == DownChest);
    public PSoulChest? TrumpInfo => HunXiaInfo.list.Find(static chest => chest.type == TrumpChest);
    public bool CanDown => DownInfo is { } chest && chest.startTime <= Now && Now < chest.endTime;

    private static long Now => ServerTime.Instance.Timestamp;

    public void GetLuckDrawBaseInfo() => AppNet.gameNet.send(Module_33.write_33_1());
    public void GetHunxiaInfo() => AppNet.gameNet.send(Module_33.write_33_3());
    public void GetExchangeShopInfos() => AppNet.gameNet.send(Module_33.write_33_7());
    public void exchange(ushort id, uint goodsId) => AppNet.gameNet.send(Module_33.write_33_8(id, goodsId));

    [At(MainBuilt.LuckDrawTips, AskAgain.LuckDrawTips, Moment.NewDay)]
    public void StartTips()
    {
        canShowTips = true;
        GetLuckDrawBaseInfo();
    }

    public void StopTips()
    {
        canShowTips = false;
        DataUpdate(UPDATE_TIPS);
    }

    public void NotifyTips()
    {
        if (canShowTips) DataUpdate(UPDATE_TIPS);
    }

    /// <summary>The Diam pool takes no part.</summary>
    public bool checkTips() => data != null && (DrawPool.Equip.HasNews || DrawPool.Elf.HasNews || DrawPool.Impress.HasNews);

    /// <summary>It asks again when the next free draw is due.</summary>
    public void SetBaseInfo(ChoujiangInfoMsg_33_1 msg)
    {
        data = msg;
        heardAt = Clock.WallTime;
        nextFree?.Cancel();
        var waits = DrawPool.All.Select(pool => pool.CoolDown(msg)).Where(static seconds => seconds != 0).ToList();
        if (waits is not []) nextFree = Timers.After(waits.Min(), GetLuckDrawBaseInfo);
        DataUpdate(UPDATE_LUCKDRAW_INFO);
        NotifyTips();
    }

    public void SetTodayId(ChoujiangSoulChestInfoMsg_33_3 msg)
    {
        HunXiaInfo = msg;
        DataUpdate(UPDATE_TODAYID);
    }

    public void UpdateFirstTenTimes(byte state)
    {
        IsFirstTenTimes = state == 1;
        DataUpdate(UPDATE_FIRST_TEN_TIMES);
    }

    public void UpdateChoujiangScore(uint score)
    {
        ChoujiangScore = score;
        DataUpdate(UPDATE_CHOUJIANG_SCORE);
    }

    public void UpdateShopInfos(List<PBetExchangeItem> list)
    {
        listExchangeInfo = list;
        DataUpdate(UPDATE_EXCHANGE_SHOP);
    }

    public void GetRankData(uint wing_Id, uint time_End, uint consume_Money, string player_Name, List<PDrawRank> Ranklist)
    {
        Wing_Id = wing_Id;
        Time_End = time_End;
        Consume_Money = consume_Money;
        Player_Name = player_Name;
        RankList = Ranklist;
        DataUpdate(UPDATE_RANK);
    }

    [At(MainDot.LuckDraw)]
    private bool LightsButton() => IsOpen && ShowTips;
}
