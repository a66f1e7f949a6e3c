using com.game.module.Mall;
using static com.game.consts.StoreShopConst;

namespace com.game.vo;

public delegate void MeDataUpateHandler(object sender, int code);

/// <summary>
/// The player at this client. What changes here is told to the interface on a channel of its own: calls through a variable of this
/// type reach it, calls through one of the role record's type reach the visible object.
/// </summary>
public partial class MeVo : PlayerVo, ISpeaker
{
    public const int
        DataHpMpUpdate = 1,
        DataHpUpdate = 2,
        DataHurtOverPercent10Update = 3,
        DataMyPetHpUpdate = 4,
        DataMyPetSummon = 5,
        DataLoveStatusUpdata = 11,
        DATA_NAME_CHANGE = 12,
        MONSTER_WARNING_SKILL_START = 13,
        MONSTER_WARNING_SKILL_END = 14,
        UpdateMpBottleInfo = 15,
        DataVIPLevelUpdate = 101;

    /// <summary>With a parameter: the health of a monster.</summary>
    public const int MonsterDataHpUpdateWithParam = 1;

    private readonly Listeners<MeDataUpateHandler> handlList = new();
    private readonly Listeners<DataUpateHandlerWithParam> handlListWithParam = new();

    /// <summary>A panel that reads the record here while it is filled stays up to date with it.</summary>
    public static MeVo instance
    {
        get
        {
            Reading.Note(field);
            return field;
        }
        private set;
    } = new();

    public int TimesSpoken { get; private set; }

    public event MeDataUpateHandler DataUpdated { add => handlList.Add(value); remove => handlList.Remove(value); }

    public event DataUpateHandlerWithParam DataUpdatedWithParam { add => handlListWithParam.Add(value); remove => handlListWithParam.Remove(value); }

    [At(Relogin.HeroState)]
    private static void ClearState() => instance.StateFlag = 0;

    /// <summary>Another player signs in: nothing of the last one stays.</summary>
    [At(Relogin.HeroRecord)]
    public static void ClearInstance() => instance = new();

    protected override void OnWritten() => TimesSpoken++;

    public new void DataUpdate(int code)
    {
        foreach (var handler in handlList.Now) handler(this, code);
    }

    public void DataUpdateWithParam(int code, object? param)
    {
        foreach (var handler in handlListWithParam.Now) handler(this, code, param);
    }

    // ---- account --------------------------------------------------------------------------------------------------

    public string? accountName { get; set => Write(ref field, value); }
    public uint serverId { get; set => Write(ref field, value); }
    public uint qqZoneId = 1, lastLoginTime, regTime;

    /// <summary>The uploaded picture: its state, whether it waits for review, whether it has passed.</summary>
    public uint icon_state { get; set => Write(ref field, value); }
    public bool isShowSq { get; set => Write(ref field, value); }
    public bool MyHeadIconPass { get; set => Write(ref field, value); }

    /// <summary>The greeting of this run has been shown.</summary>
    public bool showWelcome;

    public override byte vip
    {
        get => base.vip;
        set
        {
            var before = vip;
            base.vip = value;
            if (value == before) return;
            MallMode.Instance.IsOpenVIP = false;
            DataUpdate(DataVIPLevelUpdate);
        }
    }

    // ---- money ----------------------------------------------------------------------------------------------------

    public ulong diamond { get; set => Write(ref field, value); }
    public ulong bindingDiamond { get; set => Write(ref field, value); }
    public ulong gold { get; set => Write(ref field, value); }
    public ulong magicCrystal { get; set => Write(ref field, value); }
    public uint expedition { get; set => Write(ref field, value); }
    public uint arenaCoin { get; set => Write(ref field, value); }
    public uint livenessCoin { get; set => Write(ref field, value); }
    public uint ctdCoin { get; set => Write(ref field, value); }
    public uint refinePoint { get; set => Write(ref field, value); }
    public uint repu { get; set => Write(ref field, value); }
    public uint consumeDiam { get; set => Write(ref field, value); }

    public string DiamondStr => StringUtils.formatCurrency(diamond);
    public string BindingDiamondStr => StringUtils.formatCurrency(bindingDiamond);
    public string Expedition => StringUtils.formatCurrency(expedition);

    /// <summary>Gold, whatever the name says.</summary>
    public string DiamStr => StringUtils.formatCurrency(gold);

    public ulong GetMoneyByType(MoneyType type) => type switch
    {
        MoneyType.Diamond => diamond,
        MoneyType.Gold => gold,
        MoneyType.Diam_Bind => bindingDiamond,
        MoneyType.Diam_Bind_First => bindingDiamond + diamond,
        _ => 0,
    };

    // ---- in the world ---------------------------------------------------------------------------------------------

    public uint preMapId;

    /// <summary>The wave of monsters in the present dungeon.</summary>
    public byte monWave;

    /// <summary>Whom the player may attack.</summary>
    public byte pkMode { get; set => Write(ref field, value); }

    public byte EquipSet { get; set => Write(ref field, value); }
    public List<byte> EquipSetList { get; set => Write(ref field, value); } = [];

    /// <summary>Buffs that may give the player another shape at the next entry into a scene.</summary>
    public List<uint>? BuffList;

    public ulong RobElfId;
    public float RobElfTime;
    public bool IsMarryCruise { get; set => Write(ref field, value); }

    /// <summary>Never more than the player can have.</summary>
    public override uint CurMp
    {
        get => base.CurMp;
        set
        {
            if (value == CurMp) return;
            base.CurMp = Math.Min(value, Mp);
            DataUpdate(DataHpMpUpdate);
        }
    }

    /// <summary>Mana in reserve.</summary>
    public uint MpBottle
    {
        get;
        set
        {
            if (field == value) return;
            Write(ref field, value);
            DataUpdate(UpdateMpBottleInfo);
        }
    }

    /// <summary>The player walks after the leader of the team; leaving the leader means standing still.</summary>
    public bool TeamFollowState
    {
        get;
        set
        {
            if (field == value) return;
            Write(ref field, value);
            if (!value) Controller?.StopWalk(true);
        }
    }

    /// <summary>Whoever wants to lead the player somewhere asks this first, and gives up when it is so.</summary>
    public bool CheckTeamFollowState(bool showMessage)
    {
        if (TeamFollowState && showMessage) MessageManager.Show(LanguageManager.GetWord("MeVo_100"));
        return TeamFollowState;
    }

    public string BustUrl => UrlUtils.roleBustUrl(job switch { GameConst.JOB_JIAN => "100001", GameConst.JOB_FASHI => "100002", _ => "100003" });
}
