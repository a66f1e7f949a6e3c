namespace com.game.vo;

public enum LoveState : byte { SingleDog, Love, Married }

/// <summary>
/// A player in the scene: another one, the one at this client, a partner on the same mount, or an opponent that the client has made.
/// What hangs about the name is handed to the visible object as soon as it changes.
/// </summary>
public partial class PlayerVo : BaseRoleVo
{
    /// <summary>For the visible object: a companion is another one now, or is shown or hidden.</summary>
    public const int
        MSG_Change_Guard = 50001,
        MSG_Visible_GUARD = 50002,
        MSG_Change_ELFN = 50003,
        MSG_Change_Dancer = 500004,
        MSG_Change_Spellbook = 500005;

    public string customFace { get; set => Write(ref field, value); } = "";
    public string custom_icon { get; set => Write(ref field, value); } = "";
    public string guildName { get; set => Write(ref field, value); } = "";
    public ulong exp { get; set => Write(ref field, value); }
    public ulong expFull { get; set => Write(ref field, value); }
    public ulong fightPoint { get; set => Write(ref field, value); }
    public float expRate { get; set => Write(ref field, value); }
    public byte hasCombine { get; set => Write(ref field, value); }
    public byte nation { get; set => Write(ref field, value); }
    public byte sex { get; set => Write(ref field, value); }
    public byte guildPosition { get; set => Write(ref field, value); }
    public uint charm { get; set => Write(ref field, value); }

    /// <summary>1 or 2; 0 for a player without a faction.</summary>
    public byte campGroup { get; set => Write(ref field, value); }

    /// <summary>How name and chat bubble are adorned.</summary>
    public byte nameColorChange { get; set => Write(ref field, value); }
    public byte chatBeautify { get; set => Write(ref field, value); }
    public ushort photoFrameID { get; set => Write(ref field, value); }

    /// <summary>The vigour, how often it was bought today, how often it can be, and what it costs in diamonds.</summary>
    public ushort vigour { get; set => Write(ref field, value); }
    public ushort vigourFull { get; set => Write(ref field, value); }
    public uint TodayBuyTime { get; set => Write(ref field, value); }
    public uint TodayTotalBuyTime { get; set => Write(ref field, value); }
    public uint DiamNeedForVigour { get; set => Write(ref field, value); }

    /// <summary>In a ladder.</summary>
    public int rank { get; set => Write(ref field, value); }
    public int challengeCount { get; set => Write(ref field, value); }

    public ushort stageLevel { get; set => Write(ref field, value); }
    public uint SeqAttack { get; set; }
    public virtual byte fightCamp { get; set; }

    /// <summary>The client plays this one.</summary>
    public bool isMachine;

    /// <summary>Whom a copy or a fight spirit follows; 0 for players.</summary>
    public ulong followMasterId;

    /// <summary>The player strolls about once its model is there.</summary>
    public bool CanRandomMove = true;

    /// <summary>Called once with the finished visible object.</summary>
    public Action<PlayerDisplay>? CreateCallBack;

    /// <summary>The job as it was at first sight; a later change of job does not renew it.</summary>
    public SysRoleBaseInfoVo? SysRoleBaseInfo { get => field ??= BaseDataMgr.instance.GetSysRoleBaseInfo(job); set; }

    protected PlayerDisplay? Seen => Controller?.GetMeByType<PlayerDisplay>();

    public virtual byte vip
    {
        get;
        set
        {
            Write(ref field, value);
            Seen?.SetVip(value);
        }
    }

    public byte AchieveLvl
    {
        get;
        set
        {
            Write(ref field, value);
            Seen?.SetAtips(value);
        }
    }

    /// <summary>What the player carries after gathering; 0 for nothing.</summary>
    public uint Collect
    {
        get;
        set
        {
            field = value;
            Seen?.SetCollect(value);
        }
    }

    public uint Score
    {
        get;
        set
        {
            field = value;
            Seen?.SetScore(value);
        }
    }

    public uint medalID
    {
        get;
        set
        {
            if (field == value) return;
            Write(ref field, value);
            Seen?.SetMedal(value);
        }
    }

    /// <summary>The own player's health is told to the interface too, and a hard hit first of all.</summary>
    public override ulong CurHp
    {
        get => base.CurHp;
        set
        {
            var before = CurHp;
            if (value == before) return;
            if (IsMe && value < before && (double)((float)(before - value) / Hp) > 0.1)
                MeVo.instance.DataUpdate(MeVo.DataHurtOverPercent10Update);
            base.CurHp = value;
            DataUpdate(DATA_HP_UPDATE);
            if (!IsMe) return;
            MeVo.instance.DataUpdate(MeVo.DataHpUpdate);
            MeVo.instance.DataUpdate(MeVo.DataHpMpUpdate);
        }
    }

    public bool IsFollow() => followMasterId != 0;

    // ---- evil -----------------------------------------------------------------------------------------------------

    /// <summary>How far the player has gone in killing others; the name turns red by it.</summary>
    public ushort Evil
    {
        get;
        set
        {
            Write(ref field, value);
            RedCostVo = BaseDataMgr.instance.GetDataListByType<SysRedCostVo>().FindLast(step => step.id <= value);
        }
    }

    /// <summary>What a red name costs.</summary>
    public SysRedCostVo? RedCostVo { get; private set; }

    public bool IsRedName => RedCostVo != null;

    protected override void OnBuffsSet()
    {
        if (DisplayCreater.CheckChangeCard(this) && MyCamera.Instance is { IsRuning: true })
            Seen?.ChangeBody(this, ChangedBody, GameConst.CHANGE_TRIGGER_CARD_BUFF, 1);
    }
}
