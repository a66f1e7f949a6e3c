using static com.game.module.LuckDraw.LuckDrawTypeEnum;

namespace com.game.module.LuckDraw;

/// <summary>Every kind of draw. Trump and Down are the two soul chests, the others belong to a <see cref="DrawPool"/>.</summary>
public enum LuckDrawTypeEnum
{
    DiamFree, DiamOnce, DiamTen,
    EquipFree = 10, EquipOnce, EquipTen, Trump, ElfOnce, ElfTen, DownOnce, DownTen,
    ElfFree = 20,
    ImpressFree = 30, ImpressOnce, ImpressTen,
}

/// <summary>A draw that is paid for: with its ticket if the player has one, else with the diamonds of its price row.</summary>
public sealed record PaidDraw(LuckDrawTypeEnum Kind, uint PriceKey, uint Ticket = 0)
{
    public int Price => LuckDrawMode.Instance.getDataFromSysPrice(PriceKey);

    public int Tickets => Ticket == 0 ? 0 : GoodsMode.Instance.getGoodsCountInBag(Ticket);
}

/// <summary>One of the four standing pools.</summary>
/// <param name="CoolDown">Seconds until its free draw, when the server told of them.</param>
/// <param name="FreeDraws">None for a pool that does not count them.</param>
public sealed record DrawPool(
    LuckDrawMode.Type Type, int RewardType, LuckDrawTypeEnum Free, PaidDraw Once, PaidDraw Ten, Func<ChoujiangInfoMsg_33_1, uint> CoolDown,
    Func<ChoujiangInfoMsg_33_1, int>? FreeDraws = null)
{
    public static readonly DrawPool
        Diam = new(LuckDrawMode.Type.Diam, 10, DiamFree, new(DiamOnce, 3302), new(DiamTen, 3303), static info => info.goldFreeCd, static info => info.goldFreeTimes),
        Equip = new(LuckDrawMode.Type.Equip, 20, EquipFree, new(EquipOnce, 3300, 100237), new(EquipTen, 3301, 100235), static info => info.diamFreeCd),
        Elf = new(LuckDrawMode.Type.Elf, 30, ElfFree, new(ElfOnce, 3304, 100236),
            new(ElfTen, 3305, 100234), static info => info.elfFreeCd, static info => info.elfFreeTimes),
        Impress = new(LuckDrawMode.Type.Impress, 40, ImpressFree, new(ImpressOnce, 3306), new(ImpressTen, 3307), static info => info.imprintFreeCd);

    public static readonly DrawPool[] All = [Diam, Equip, Elf, Impress];

    public bool HasTickets => Once.Tickets > 0 || Ten.Tickets > 0;

    /// <summary>Seconds until its free draw.</summary>
    public float FreeIn => Info == null ? 0 : CoolDown(Info) - LuckDrawMode.Instance.InfoAge;

    /// <summary>Free draws left today; none for a pool that does not count them.</summary>
    public int? FreeTimes => FreeDraws == null ? null : Info == null ? 0 : FreeDraws(Info);

    public bool IsFree => FreeIn <= 0 && FreeTimes != 0;

    /// <summary>Its tab can be opened.</summary>
    public bool IsOpen => this != Impress || OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_IMPRESS, false);

    /// <summary>A free draw or a ticket, by the server's last word and not by the running clock.</summary>
    public bool HasNews => IsOpen && (Info != null && CoolDown(Info) == 0 && FreeTimes != 0 || HasTickets);

    private static ChoujiangInfoMsg_33_1? Info => LuckDrawMode.Instance.data;

    /// <summary>What a single draw is at this moment.</summary>
    public LuckDrawTypeEnum Single => IsFree ? Free : Once.Kind;

    /// <summary>None for a soul chest.</summary>
    public static DrawPool? Of(LuckDrawTypeEnum kind) => Array.Find(All, pool => pool.Free == kind || pool.Paid(kind) != null);

    public static DrawPool? OfTab(LuckDrawView.CurrentType tab) => Array.Find(All, pool => (int)pool.Type == (int)tab);

    public static bool IsTen(LuckDrawTypeEnum kind) => kind == DownTen || Of(kind)?.Ten.Kind == kind;

    public PaidDraw? Paid(LuckDrawTypeEnum kind) => kind == Once.Kind ? Once : kind == Ten.Kind ? Ten : null;

    /// <summary>The row for the lowest level that the player has not passed; the last when he has passed all.</summary>
    public SysChouJiangReward? Rewards()
    {
        var levels = BaseDataMgr.instance.GetSysChoujiangLevel(RewardType);
        if (levels is []) return null;
        var level = levels.FirstOrDefault(static level => level >= MeVo.instance.Level);
        return BaseDataMgr.instance.GetSysChoujiangVo(RewardType, (int)(level == 0 ? levels[^1] : level));
    }
}
