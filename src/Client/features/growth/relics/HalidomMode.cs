namespace com.game.module.Relics;

/// <summary>The relics that the player holds, as the server last listed them.</summary>
public sealed partial class HalidomMode : BaseMode<HalidomMode>
{
    public const int
        UPDATE_INFO = 1,
        UPDATE_PUTON = 2,
        UPDATE_TAKEOFF = 3,
        UPDATE_ACTIVE = 4,
        UPDATE_CAST = 6;

    /// <summary>The relic that everybody may wake, and its row among the features to come.</summary>
    public const uint FirstRelic = 101, TrailerRow = 10;

    /// <summary>The item that brings a relic is this much above its id.</summary>
    public const uint ItemOffset = 239900;

    /// <summary>Only the rich and seasoned are reminded of casting, whatever it costs.</summary>
    private const int DotGold = 2_000_000, DotLevel = 150;

    /// <summary>None until the server has told.</summary>
    public List<PHoly>? holylist { get; private set; }

    /// <summary>From when on the first relic can be woken; 0 until the server has told.</summary>
    public uint HolyActiveTime { get; set; }

    /// <summary>What the last cast has reached.</summary>
    public ushort lvl { get; set; }

    /// <summary>Whether the first relic is on offer.</summary>
    public bool ActiveHalidom => holylist is [] && BaseDataMgr.instance.Find<SysFunctionTrailerVo>(TrailerRow) is { } row && MeVo.instance.Level >= row.lvl;

    public bool CanWake => HolyActiveTime != 0 && ServerTime.Instance.Timestamp >= HolyActiveTime;

    public static uint CastKey(uint id, int level) => id * 10000 + (uint)level;

    public static SysHolyCastVo? CastRow(uint id, int level) => BaseDataMgr.instance.Find<SysHolyCastVo>(CastKey(id, level));

    public static bool IsWorthCasting(uint id, int level) =>
        MeVo.instance is { gold: >= DotGold, Level: >= DotLevel } me && CastRow(id, level + 1) is { } next && me.Level >= next.lvl;

    public void Updateholylist(List<PHoly> list)
    {
        holylist = list;
        DataUpdate(UPDATE_INFO);
    }

    [At(MainDot.Relics)]
    public bool ShowHalidomHhhd() => holylist?.Exists(static relic => IsWorthCasting(relic.id, relic.lvl)) == true;

    public bool IsPuton(uint id) => holylist?.Exists(relic => relic.id == id && relic.isOn == 1) == true;

    public bool Ishave(uint id) => holylist?.Exists(relic => relic.id == id) == true;

    public PKeyValue[] GetAttrs(uint id, int lvl)
    {
        var cast = CastRow(id, lvl);
        return [.. (RowOf(id)?.att ?? []).Select((pair, i) => new PKeyValue { key = pair[0], val = pair[1] + (uint)(cast?.att[i][1] ?? 0) })];
    }

    public uint GetModelId(uint id) => RowOf(id)?.model ?? 0;

    public uint GetModelPrint(uint id) => RowOf(id)?.print ?? 0;

    private static SysHolyVo? RowOf(uint id) => BaseDataMgr.instance.GetDataById<SysHolyVo>(id);

    [RedDot("ckb_Halidom")]
    private static bool HasNews() => Instance.ShowHalidomHhhd();

    [At(MainDot.RelicOffer)]
    private bool IsOfferDue() => CanWake;
}
