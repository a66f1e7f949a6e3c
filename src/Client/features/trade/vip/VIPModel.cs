namespace com.game.module.Vip;

/// <summary>
/// The VIP level and experience as the server told them. What a player may do is asked of <c>MeVo.vip</c> instead: during a trial it is higher.
/// </summary>
public sealed partial class VIPModel : BaseMode<VIPModel>
{
    public const int UPDATE_VIP_INFO = 1, UPDATE_VIPSUP_INFO = 2;
    public const int TrialLevel = 4, TopLevel = 22;

    public uint vipLevel { get; internal set; }
    public uint exp { get; internal set; }

    /// <summary>The levels whose reward has been claimed.</summary>
    public List<byte> awardState { get; private set; } = [];

    /// <summary>Seconds left of the trial; the main screen counts them down.</summary>
    public uint enjoyVipRemainTime { get; set; }

    /// <summary>The main screen is to show the trial's countdown.</summary>
    public bool isShowSup { get; set; }

    /// <summary>Kept for scripts.</summary>
    public uint enjoyVipOverTime { get; set; }

    /// <summary>The levels reached whose reward still waits, lowest first.</summary>
    public List<byte> canGet => [.. Enumerable.Range(1, (int)vipLevel).Select(static level => (byte)level).Except(awardState)];

    public override bool ShowTips => canGet.Count > 0;

    /// <summary>The experience that a level takes; one that the table lacks is out of reach.</summary>
    public static int ExpOf(int level) => BaseDataMgr.instance.GetVIPInfoVo((uint)level)?.exp ?? int.MaxValue;

    /// <summary>The level is the player's by right, not only on trial.</summary>
    public bool HasEarned(int level) => MeVo.instance.vip >= level && exp >= ExpOf(level);

    public bool CanBuy() => MallMode.Instance.getPlimitgoods(MallMode.VipPage).Exists(static gift => gift.vipLimit <= MeVo.instance.vip && !gift.IsUsedUp);

    public void UpdateVipAwardl(List<byte> list) => awardState = list;

    public void UpdateVipInfo() => DataUpdate(UPDATE_VIP_INFO);

    public void UpdateVipSupInfo() => DataUpdate(UPDATE_VIPSUP_INFO);
}
