/*
 * Applies the server's messages to the day's list of bosses and then raises the matching UPDATE
 * code, so that listeners read state that has already changed. One message brings the whole list,
 * and the others replace or alter a single entry found by its id. Bets and claims are written into
 * the listed objects themselves, which the current boss may share. UpdateTips passes _showTips on
 * to the activity button.
 */
namespace com.game.module.SummonedBoss;

// What the server says of the day's bosses, of bets and of claims.
public sealed partial class BossRandomMode
{
    private const int SecondsOfPrize = 3;

    /// <summary>The details that came last.</summary>
    public RightInfo? rightInfo { get; private set; }

    /// <summary>By boss. Their numbers begin again each day.</summary>
    public Dictionary<uint, RightInfo> dictRightInfo { get; } = [];

    /// <summary>The boss that has changed last.</summary>
    public PRandomBoss? leftRandombossinfo { get; private set; }

    /// <summary>The bets of the day, by boss.</summary>
    public Dictionary<ushort, BOSSHistoryVo> dictHistory =>
        (List_RandomBossInfo ?? []).DistinctBy(static boss => boss.id).ToDictionary(static boss => boss.id, static boss => new BOSSHistoryVo(boss));

    /// <summary>The reward that was claimed last.</summary>
    public byte rewardType { get; private set; }

    public void UpdatePrandomBossInfo(SummonBossInfoMsg_47_1 msg)
    {
        var bosses = List_RandomBossInfo = msg.bossList;
        if (bosses.Count > 0) _showTips = bosses.Exists(IsFoughtWithBet);
        // The condition goes over as a function, so each call reads _showTips as it is at that
        // moment.
        if (bosses.Count > 0 && _showTips) ExperienceMode.Instance.OpenActivityOpenHintView(Feature, () => _showTips);
        UpdateTips();
        ExperienceMode.Instance.BossRandomNextTime(getListTimeShort(bosses));
        DataUpdate(UPDATE_FIRSTREQUEST);
    }

    public void UpdatePrandomBossInfo(SummonBossUpdateMsg_47_4 msg)
    {
        if (msg.bossList is not [var changed, ..]) return;
        leftRandombossinfo = changed;
        if (List_RandomBossInfo is not { } bosses) return;
        // Puts a new object in the list, while CureentRandomBossInfo still refers to the old one
        // until the boss is selected again, as BetPanel does for its selected row. A boss that is
        // not listed is not added.
        if (bosses.FindIndex(boss => boss.id == changed.id) is >= 0 and var place) bosses[place] = changed;
        _showTips = bosses.Exists(IsFoughtWithBet);
        UpdateTips();
        DataUpdate(UPDATE_LEFTDATA);
    }

    public void SetBossbetData(SummonBossBetMsg_47_2 msg)
    {
        if (Listed(msg.id) is not { } boss) return;
        boss.betRate = msg.betRate;
        boss.betBoss = msg.betBoss;
        // A bet on another boss is stored, but it leaves the ticks of the current one alone and
        // raises no update.
        if (boss != CureentRandomBossInfo) return;
        list_betBoss.Clear(); // nobody is ticked any longer
        DataUpdate(UPDATE_BET);
    }

    public void SetRightInfo(SummonBossMoreInfoMsg_47_6 msg)
    {
        rightInfo = new()
        {
            id = msg.id, boss_time = msg.countdown, boss_hp = msg.bossHpRate, mapId = msg.map, fail_reward = msg.comfortReward, win_reward = msg.reward,
            list_boss = msg.bossList, list_betMoney = msg.betPrice,
        };
        // Kept by boss as well, because the alert after a claim looks its prizes up by id, and the
        // last details may belong to another boss.
        dictRightInfo[msg.id] = rightInfo;
        DataUpdate(UPDATE_RIGHTBOSS);
    }

    public void GetRewardChangeState(SummonBossGetRewardMsg_47_5 msg)
    {
        if (Listed(msg.id) is { } boss)
        {
            // Adds to the sum of claimed types: Win 1 followed by Fail 2 makes 3, which
            // BetPrize.Claims takes as nothing left. The same claim must not be applied twice, as
            // it would be added again.
            boss.rewardState += msg.type;
            // UpdateRewardState reads the current boss, so this is set before the update is
            // raised.
            CureentRandomBossInfo = boss;
        }
        rewardType = msg.type;
        DataUpdate(UPDATE_REWARD);
    }

    /// <summary>The right choice earns the rate in prizes, and each wrong one the rate in comforts.</summary>
    public void OpenCommonNewItemsAlertView(ushort id, byte type)
    {
        // The prizes are known from the details, so a claim on a boss whose details never came
        // brings no alert.
        if (!dictRightInfo.TryGetValue(id, out var details) || Listed(id) is not { } boss) return;
        var alert = CommonNewItemsAlertView.Instance;
        // Three choices at rate 2 with the right one among them give 2 prizes for Win and (3 - 1)
        // * 2 = 4 comforts for Fail.
        if (type == (byte)RewardType.Win) alert.addOneGoods(details.win_reward, boss.betRate);
        else if (type == (byte)RewardType.Fail) alert.addOneGoods(details.fail_reward, (uint)((boss.betBoss.Count - (IsGuessOK() ? 1 : 0)) * boss.betRate));
        alert.addComplete(SecondsOfPrize);
    }

    /// <summary>
    /// Sends the bare flag, without the check of OpenLevelLimitManager that ShowTips adds.
    /// </summary>
    public void UpdateTips() =>
        ExperienceMode.Instance.DataUpdateWithParam(ExperienceMode.UPDATE_EXPERIENCE_BTN_STATE, new ExperienceActBtnUpdateEvent(Feature, _showTips));

    private static bool IsFoughtWithBet(PRandomBoss boss) => boss is { bossState: (byte)BossStateType.Killing, betRate: not 0 };

    /// <summary>
    /// Gives the listed entry itself, so SetBossbetData and GetRewardChangeState change the list
    /// through it; null when the list has not come or lacks the id.
    /// </summary>
    private PRandomBoss? Listed(ushort id) => List_RandomBossInfo?.Find(boss => boss.id == id);
}
