/*
 * Holds the state of the hall: the floor last received, the last fight's result and the price of
 * further attempts. Server replies enter through UpdateChallengeInfo and UpdateBuyNum, which store
 * first and then raise a code for the window. During a fight SyncNowAndThen reports the keeper's
 * wounds at intervals, and Report sends the outcome for the current floor.
 */
namespace com.game.module.ShenMoDian;

/// <summary>The floors of the hall of gods. Each has a keeper, whose wounds last from one attempt to the next.</summary>
public sealed partial class ShenMoDianMode : LadderMode<ShenMoDianMode>
{
    public const int UPDATE_INFO = 1001, UPDATE_BUY_NUM = 1002, CHALLENGE_NUM_MAX = 10, CHALLENGE_BUY_NUM_MAX = 5;
    public const byte TopFloor = 50;

    private const float SyncSeconds = 5;

    private double nextTime;

    /// <summary>The floor that the window shows, also while another one is being fought.</summary>
    public ChallengeGodInfoMsg_64_1? infoMsg { get; private set; }

    /// <summary>Kept until the panel has shown its rewards.</summary>
    public ChallengeGodResultMsg_64_2? ResultMsg { get; set; }

    public uint[] buyNumCost => BaseDataMgr.instance.GetDataById<SysPriceVo>(PriceConst.HallAttempt)?.diam ?? [];

    /// <summary>
    /// A layer above TopFloor is cut down to it, so 51 becomes 50 while curLayer stays 51. Inside
    /// the hall no opponent is built, so a reply that comes during a fight does not replace the one
    /// being fought.
    /// </summary>
    public void UpdateChallengeInfo(ChallengeGodInfoMsg_64_1 info)
    {
        info.layer = Math.Min(info.layer, TopFloor);
        infoMsg = info;
        if (!MapParser.Instance.IsShenMoDian && info.defendRole is [var keeper, ..]) BuildOpponent(keeper.robot);
        DataUpdate(UPDATE_INFO);
    }

    public void UpdateBuyNum(byte countMax)
    {
        if (infoMsg == null) return;
        infoMsg.countMax = countMax;
        DataUpdate(UPDATE_BUY_NUM);
    }

    /// <summary>
    /// Purchases are counted from the free five: countMax 5 asks the price buyNumCost[0], countMax
    /// 7 asks buyNumCost[2]. With no info yet, a countMax below five or no price left, nothing is
    /// asked.
    /// </summary>
    public void BuyNum()
    {
        if (infoMsg?.countMax - CHALLENGE_BUY_NUM_MAX is not (>= 0 and var bought) || bought >= buyNumCost.Length) return;
        Lifetimes.Map.Ask($"{Word("ShenMoDianMode_100")} {buyNumCost[bought]} {Word("ShenMoDianMode_200")}", ShenMoDianControl.Instance.ReqBuyNum);
    }

    /// <summary>
    /// The next time is set before the map is checked, so the interval also runs outside the hall.
    /// Force skips the wait but not the map check.
    /// </summary>
    public void Update(bool force)
    {
        if (!force && Clock.Time <= nextTime) return;
        nextTime = Clock.Time + SyncSeconds;
        if (MapParser.Instance.IsShenMoDian) SendHpToServer();
    }

    /// <summary>
    /// Sends the health of the keeper and its treasures, but only once the fight has started and
    /// while the keeper lives; the end of a fight goes through Report instead.
    /// </summary>
    public void SendHpToServer()
    {
        if (!isStarted || challenger?.playerVo is not { CurHp: > 0 } keeper) return;
        var pets = keeper.lingBaoList.ConvertAll(static pet => new PChallengeGodPetHp { group = pet.group, set = pet.set, hp = (uint)pet.CurHp });
        Send(Module_64.write_64_4(keeper.CurHp, pets));
    }

    /// <summary>Only the next floor can be fought.</summary>
    protected override void Report(byte result)
    {
        if (infoMsg != null) Send(Module_64.write_64_2(infoMsg.curLayer, result));
    }

    [At(BattleStep.ShenMoDian)]
    private static void SyncNowAndThen() => Instance.Update(false);

    /// <summary>
    /// Challengers held by the guild rift and the arena are dropped before the keeper is created,
    /// and modes that were never made are not made for it.
    /// </summary>
    [At(Opponents.ShenMoDian)]
    private static bool MeetKeeper()
    {
        if (MapParser.Instance.MapId != MapTypeConst.MAP_ID_SHEN_MO_DIAN) return false;
        GuildRiftMode.Existing?.setChallenger(null);
        ArenaMode.Existing?.setChallenger(null);
        Instance.CountdownArena();
        MapControl.Instance.CreateShenMoDianChallenger();
        return true;
    }
}
