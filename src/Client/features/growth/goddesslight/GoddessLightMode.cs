using System.Numerics;

namespace com.game.module.GoddessLight;

/// <summary>The hours in which the goddess blesses whoever stands in her light. The server pays; the client counts along for the eye.</summary>
public sealed partial class GoddessLightMode : BaseMode<GoddessLightMode>
{
    public const int UPDATE_INFO = 0, UPDATE_EXP = 1, UPDATE_BLESS_STATE = 2, UPDATE_STATE = 3;
    public const uint MAP_ID_AREA = MapTypeConst.Guild_Quiz, Town = 10000;
    public const string EFFECT_ID = "20060", GODDESS_EFFECT_ID = "20059";

    private const float TickSeconds = 0.5f;
    private const int LevelsAPoint = 10;

    private static readonly AddType[] Sources = Enum.GetValues<AddType>();

    private Timer? ticker, countdown;

    /// <summary>The first two shine in the quiz hall, and the first only for a while on each player.</summary>
    public enum Type : byte { Over, Normal, Special, MainCity }

    public enum AddType : byte { Godness, Mount, LegendPet, Couple, Lv }

    public Type type
    {
        get;
        set
        {
            field = value;
            if (value != Type.Over) godnessType = value;
        }
    }

    /// <summary>The last light that has shone; its bonuses are still shown afterwards.</summary>
    public Type godnessType { get; private set; }

    public uint exp { get; private set; }
    public uint endTime { get; private set; }
    public uint blessLeftTime { get; private set; }
    public byte blessState { get; private set; }
    public byte couple { get; private set; }

    public SysPriceVo? priceVo => BaseDataMgr.instance.Find<SysPriceVo>(PriceConst.GODNESS_LIGHT);
    public SysPriceVo? priceVoSpecial => BaseDataMgr.instance.Find<SysPriceVo>(PriceConst.GODNESS_LIGHT_SPECIAL);

    private static ActionDisplay? Hero => AppMap.Instance.me is { Controller: not null } hero ? hero : null;
    private bool IsOnLitMap => MapParser.Instance.MapId == (type == Type.MainCity ? Town : MAP_ID_AREA);

    public bool IsBegin() => type != Type.Over;
    public bool IsBlessBegin() => blessState == 1;
    public bool IsEnoughLv() => MeVo.instance.Level >= OpenLevelLimitManager.GetOpenLevel(UIGuideConst.UI_GODNESS_LIGHT);
    public bool HasLeftBlessTime() => blessLeftTime != 0;

    /// <summary>The light fills its whole map.</summary>
    public bool IsInArea(Vector3 v) => IsOnLitMap;
    public bool IsInArea() => Hero != null && IsOnLitMap;

    public bool NeedShowEffectId() => IsOnLitMap && IsBegin() && IsEnoughLv();
    public bool IsShowMainViewIcon() => type == Type.MainCity && IsEnoughLv() && ServerTime.Instance.Timestamp < endTime;

    public bool HasGodnessAdd() => true;
    public bool HasLvAdd() => true;
    public bool HasMountAdd() => MeVo.instance.MountId != 0;
    public bool HasLegendPetAdd() => MeVo.instance.HasLegendPet();
    public bool HasCoupleAdd() => couple == 1;

    /// <summary>What a source would give at each tick.</summary>
    public uint GetAdd(AddType at)
    {
        if (godnessType == Type.Over || (godnessType == Type.Special ? priceVoSpecial : priceVo) is not { } row) return 0;
        var plain = at == AddType.Lv ? (uint)(MeVo.instance.Level + LevelsAPoint - 1) / LevelsAPoint : row.gold.ElementAtOrDefault((int)at);
        return RoleMode.Instance.GetWorldExpAdd(plain);
    }

    /// <summary>What a source does give at each tick.</summary>
    public uint Gives(AddType at) => at switch
    {
        AddType.Godness => HasGodnessAdd(),
        AddType.Mount => HasMountAdd(),
        AddType.LegendPet => HasLegendPetAdd(),
        AddType.Couple => HasCoupleAdd(),
        _ => HasLvAdd(),
    } ? GetAdd(at) : 0;

    public void GoArea() => AutoRoad.moveTo(new RunPathVo(MAP_ID_AREA, cut: 0));

    public void UpdateState(byte type, uint restTime)
    {
        this.type = (Type)type;
        endTime = (uint)(restTime + ServerTime.Instance.Timestamp);
        DataUpdate(UPDATE_STATE);
    }

    public void UpdateInfo(byte type, uint restTime, uint awardExp, byte blessState, byte coupleAddition)
    {
        this.type = (Type)type;
        blessLeftTime = restTime;
        exp = awardExp;
        this.blessState = blessState;
        couple = coupleAddition;
        DataUpdate(UPDATE_INFO);
        DataUpdate(UPDATE_BLESS_STATE);
        StopTimers();
        if (!IsBlessBegin()) return;
        if (this.type == Type.Normal) countdown = Timers.Repeat(1, 1, 0, godnessLightTimeReduce);
        ticker = Timers.Repeat(TickSeconds, TickSeconds, 0, godessExpAdd);
    }

    private void StopTimers()
    {
        ticker?.Cancel();
        countdown?.Cancel();
    }

    private void godessExpAdd()
    {
        var total = (uint)Sources.Sum(at => Gives(at));
        if (Hero is { } hero) HeadInfoItemManager.Instance.ShowDropTextByTarget(hero, HeadInfoItemType.Exp, $"+{total}", isMe: true);
        exp += total;
        DataUpdate(UPDATE_EXP);
    }

    private void godnessLightTimeReduce()
    {
        if (HasLeftBlessTime()) blessLeftTime--;
        else countdown?.Cancel();
    }
}

internal sealed class GoddessLightButton() : FeatureButton(BarButton.btn_godnessLight)
{
    private static GoddessLightMode Mode => GoddessLightMode.Instance;

    protected override bool IsWanted => Mode.IsShowMainViewIcon();

    protected internal override void Tick() => CountDown(Deadline.At(Mode.endTime), TimeUtil.GetTimeMmss, blankAfter: true, label: "time");

    protected override void Open() => GodnessLightMainCityView.Instance.OpenView();
}
