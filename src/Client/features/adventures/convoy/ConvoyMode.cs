using com.world.bases.consts;

namespace com.game.module.Convoy;

/// <summary>A fairy is walked from the town to the toll keeper, past those who would rob it.</summary>
public sealed partial class ConvoyMode : BaseMode<ConvoyMode>
{
    public const int CallingRight = 32;
    public const int
        UPDATE_INFO = 0,
        UPDATE_DOUBLE_STATE = 1,
        UPDATE_FREE_TIMES = 2,
        UPDATE_ELF = 3,
        UPDATE_CONVOY_TIMES = 4,
        UPDATE_ROB_TIMES = 5,
        UPDATE_MY_ELF_HP = 6,
        UPDATE_CONVOY_START = 7;

    private const byte OnTheWay = 1;
    public const uint Honey = 100079;

    public static string DOUBLE_TIME => Word("ConvoyMode_100");

    public uint TimeLeft { get; private set; }

    /// <summary>By the server's clock.</summary>
    public uint TimeEnd { get; set; }
    public byte FreeTimes { get; private set; }
    public byte ConvoyTimesLeft { get; set; }
    public byte RobTimesLeft { get; set; }
    public byte Elf { get; private set; }
    public bool IsDouble { get => field && OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_CONVOY, false); private set; }

    /// <summary>When the doubling ends, by the real clock.</summary>
    public double Timer { get; private set; }

    /// <summary>The health of the own convoy's elf before its last change.</summary>
    public ulong MyElfLastHp { get; set; }

    public uint[] GetRefreshCost() => BaseDataMgr.instance.Find<ConvoyVo>(Elf)?.cost ?? [Honey, 1];

    public void UpdateInfo(ConvoyInfoMsg_85_1 msg)
    {
        IsConvoying = msg.state == OnTheWay;
        TimeLeft = msg.restTime;
        TimeEnd = (uint)ServerTime.Instance.Timestamp + msg.restTime;
        FreeTimes = msg.freeTimes;
        ConvoyTimesLeft = msg.restConvoyTimes;
        RobTimesLeft = msg.restRobTimes;
        Elf = msg.fairy;
        MapControl.FollowFights();
        DataUpdate(UPDATE_INFO);
    }

    /// <param name="state">The seconds for which rewards are still doubled.</param>
    public void UpdateDoubleState(ushort state)
    {
        IsDouble = state != 0;
        Timer = Clock.WallTime + state;
        DataUpdate(UPDATE_DOUBLE_STATE);
        ExperienceMode.Instance.Watch(UIGuideConst.UI_CONVOY, () => IsDouble);
    }

    public void UpdateRefreshElf(ConvoyRefreshFairyMsg_85_3 msg)
    {
        FreeTimes = msg.freeTimes;
        Elf = msg.fairy;
        DataUpdate(UPDATE_FREE_TIMES);
        DataUpdate(UPDATE_ELF);
    }

    public void UpdateConvoyStart(byte times)
    {
        ConvoyTimesLeft = times;
        DataUpdate(UPDATE_CONVOY_TIMES);
        DataUpdate(UPDATE_CONVOY_START);
        AutoMove();
    }

    public void UpdateElf(byte elf)
    {
        Elf = elf;
        DataUpdate(UPDATE_ELF);
    }

    public void UpdateRobData(ulong Id, List<ulong> robRoles, byte times)
    {
        ElfMgr.Instance.SetData(Id, robRoles, times);
        if (Id == MeVo.instance.Id) DataUpdate(UPDATE_ROB_TIMES);
        (AppMap.Instance.GetDisplay($"{Id}", DisplayType.ELF) as ElfDisplay)?.ShowRobberies();
    }

    public void AutoMove() => AutoRoad.moveTo(new RunPathVo(MapTypeConst.CONVOYMAP, 0, 0, $"{TollKeeper}", RunPathVo.TYPE_NPC));
}
