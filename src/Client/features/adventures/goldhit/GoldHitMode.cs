namespace com.game.module.GoldHit;

/// <summary>The money tree: six visits a day, with a rest after each that diamonds can end.</summary>
public sealed partial class GoldHitMode : BaseMode<GoldHitMode>
{
    public const int
        UPDATE_CHALLENGE_TIMES = 1,
        UPDATE_GOLD_COUNT = 3,
        UPDATE_CLEAR_CD = 4,
        UPDATE_TIPS = 6,
        UPDATE_GOLDHIT_CD = 7;

    /// <summary>Also the id of its daily activity.</summary>
    public const int Guide = 901;
    public const int Visits = 6, Seconds = 400;

    private Timer? ticking, asking;

    public DungeonGoldTreeInfoMsg_8_11 info { get; } = new();

    /// <summary>The last award.</summary>
    public DungeonGoldTreeAddGoldMsg_8_14 goldNum { get; } = new();

    /// <summary>Seconds and gold of this visit.</summary>
    public int useTime { get; set; }
    public uint nGold { get; set; }

    /// <summary>Where a pet has struck last.</summary>
    public System.Numerics.Vector3 Monster { get; set; }
    public bool canShowTips { get; private set; }
    public uint CDTime { get; private set; }

    /// <summary>For scripts that want a level for the tree.</summary>
    public bool levelMatch => true;
    public bool CanPlay => info.times < Visits;
    public override bool ShowTips => canShowTips && levelMatch && CanPlay && info.remainTime == 0;

    /// <summary>Before the first entry the map's id is 0 as well, but there is no map.</summary>
    public static bool IsAtTheTree => MapParser.Instance is { MapId: MapTypeConst.GoldHit_MAP, mapDataVo: not null };

    public void ApplyGoldHitInfo() => Send(Module_8.write_8_11());

    public void ApplyClearCD() => SendOnce(Module_8.write_8_12());

    public void ApplyChangeSence() => MapMode.Instance.changeScene(MapTypeConst.GoldHit_MAP, toX: 5, toY: 1.8f);

    public void AppyBakctoMain() => MapMode.Instance.changeScene(MapTypeConst.MajorCity, toX: 5, toY: 1.8f);

    /// <summary>For scripts: the server counts the blows itself.</summary>
    public void Attack(ulong hurt) { }

    public void StartTips()
    {
        canShowTips = true;
        ApplyGoldHitInfo();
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

    public void UpdateGoldHitInfo(DungeonGoldTreeInfoMsg_8_11 msg)
    {
        info.times = msg.times;
        info.remainTime = msg.remainTime;
        info.diam = msg.diam;
        DataUpdate(UPDATE_CHALLENGE_TIMES);
        NotifyTips();
        ticking?.Cancel();
        CDTime = info.remainTime;
        if (CDTime == 0) return;
        Timers.Replace(ref asking, CDTime, GoldHitCountDownCallback);
        ticking = Timers.Repeat(0, 1, int.CreateSaturating(CDTime), CDTimeCallback);
    }

    public void UpdateGold(DungeonGoldTreeAddGoldMsg_8_14 msg)
    {
        goldNum.gold = msg.gold;
        goldNum.monid = msg.monid;
        nGold += msg.gold;
        DataUpdate(UPDATE_GOLD_COUNT);
    }

    public void UpdateCD(byte cd)
    {
        info.remainTime = cd;
        DataUpdate(UPDATE_CLEAR_CD);
        ticking?.Cancel();
        CDTime = cd;
        DataUpdate(UPDATE_GOLDHIT_CD);
    }

    private void CDTimeCallback()
    {
        CDTime--;
        DataUpdate(UPDATE_GOLDHIT_CD);
    }

    private void GoldHitCountDownCallback()
    {
        if (canShowTips) ApplyGoldHitInfo();
    }
}
