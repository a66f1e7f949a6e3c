namespace com.game.module.GuildWar;

/// <summary>The two stages of the war: a melee of all guilds, then turns about their totems.</summary>
public enum BattleType : byte { Pre = 1, Final }

/// <summary>The guild war: where it stands. Its figures are in the other part.</summary>
public sealed partial class GuildBattleMode : BaseMode<GuildBattleMode>
{
    // These come without a parameter,
    public const int
        UPDATE_SELF_SCORE = 1,
        UPDATE_RANK_INFO = 2,
        UPDATE_REAL_RECORD = 3,
        UPDATE_PRE_BATTLE_END = 4,
        UPDATE_PRE_BATTLE_TITLE = 5,
        UPDATE_ROUND = 11,
        UPDATE_PROMOTION_START = 12,
        UPDATE_CAN_JOIN = 13,
        UPDATE_IS_READY = 14;

    // and these with one.
    public const int
        UPDATE_WARROLERANK = 6,
        UPDATE_WARTOTEMRANK = 7,
        UPDATE_ENTERNUM = 8,
        UPDATE_WARRANK = 9,
        UPDATE_MESSAGE = 10;

    private const int Feature = UIGuideConst.UI_GUIDE_GUILD_BATTLE;
    private static readonly string[] TurnTimes = ["21:35-21:55", "22:00-22:20", "22:25-22:45"];

    // Kept in the instance, so that they end with the login.
    private bool isOn, isPreBattle, isPromotion, isReady;

    public static bool IsOnGuildBattle => Instance.isOn;
    public static bool IsPreBattleStart => Instance.isPreBattle;
    public static bool IsPromotionStart => Instance.isPromotion;

    /// <summary>The player's guild waits for its turn.</summary>
    public static bool IsReady => Instance.isReady;

    public bool CanJoin { get; set; }

    /// <summary>The turn that the player's guild plays, from 1; 0 for none.</summary>
    public byte Round { get; private set; }

    public int PreBattleEndTime { get; private set; }
    public int BattlePromotionEndTime { get; private set; }

    public override bool ShowTips => CanJoin && isOn && OpenLevelLimitManager.CheckOpenState(Feature, false);

    public void BattleStart(BattleType type, ushort time)
    {
        var end = ServerTime.Instance.Timestamp + time;
        if (type == BattleType.Pre)
        {
            PreBattleEndTime = end;
            isPreBattle = true;
        }
        if (type != BattleType.Final) return;
        BattlePromotionEndTime = end;
        isPromotion = true;
        DataUpdate(UPDATE_PROMOTION_START);
        if (GuildPreBattleView.Existing is not { IsOpened: true } melee) return;
        melee.CloseView();
        GuildBattlePromotionView.Instance.OpenView();
    }

    public void BattleEnd(BattleType type)
    {
        if (type == BattleType.Final) isPromotion = false;
        if (type != BattleType.Pre) return;
        isPreBattle = false;
        DataUpdate(UPDATE_PRE_BATTLE_END);
        if (MapParser.Instance.IsGuildPreBattleMap) MapMode.Instance.changeMapFunc = static () => GuildPreBattleView.Instance.OpenView();
    }

    public void UpdateRound(byte round)
    {
        Round = round;
        DataUpdate(UPDATE_ROUND);
    }

    public void OnGuildBattleChange(bool flag)
    {
        isOn = flag;
        ExperienceMode.Instance.Watch(Feature, () => ShowTips);
    }

    public void UpdateCanJoin(bool canJoin)
    {
        CanJoin = canJoin;
        DataUpdate(UPDATE_CAN_JOIN);
    }

    public void BattleReady(bool isReady)
    {
        this.isReady = isReady;
        DataUpdate(UPDATE_IS_READY);
    }

    /// <summary>Empty for a turn that there is not.</summary>
    public string GetTurnTime(byte turn) => TurnTimes.ElementAtOrDefault(turn - 1) ?? "";

    [Guide(Feature)]
    private static void OpenPanelOfStage()
    {
        if (IsPromotionStart) GuildBattlePromotionView.Instance.OpenView();
        else if (IsOnGuildBattle) GuildPreBattleView.Instance.OpenView();
        else GuildBattleRankView.Instance.OpenView();
    }
}

internal sealed class GuildWarButton() : FeatureButton(BarButton.btn_act_guildBattle)
{
    protected override bool IsWanted => GuildBattleMode.Instance.ShowTips;
}
