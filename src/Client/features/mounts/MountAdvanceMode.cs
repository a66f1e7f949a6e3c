/*
 * Keeps the server's latest messages about the raised mount and fits them to the shared hero track
 * of the base class. The overrides supply the table rows, requests, replies and panel of this
 * track. Each update method that takes a message stores it before it passes the news on through
 * TakeRecord, TakeAttempt or DataUpdate, so listeners already find the new values.
 */
namespace com.game.module.Mount;

/// <summary>The mount that everybody raises. A stage's number serves as the id of its mount.</summary>
public sealed partial class MountAdvanceMode : HeroTrackMode<MountAdvanceMode>
{
    public MountAdvanceInfoMsg_68_1? m_CurMountInfo { get; private set; }
    public MountAdvanceAdvanceMsg_68_2? jinjiemsg { get; private set; }
    public MountAdvanceTalentUpMsg_68_3? m_MountTalent { get; private set; }
    public MountAdvanceGrowUpMsg_68_4? m_MountGrow { get; private set; }
    public MountAdvanceSkillUpdateMsg_68_6? m_CurSkillInfo { get; private set; }

    public DesignTable? m_SysMountAdList => BaseDataMgr.instance.GetDicByType<SysMountAdvance>();
    /// <summary>
    /// Another name for the base class's Looks; setting it replaces that list.
    /// </summary>
    public List<uint> WingAdvancedIdList { get => Looks; set => Looks = value; }
    public List<PGoods> WingEquipList => Worn;

    public override TrackTraits Traits { get; } =
        new(AdvancetipsView.Tipstype.Mount, GoodsConst.EquipType.MountEquip, ConfirmCommands.MountAdvanced, Feast: 10001, 42001, 42101, 42201, 42301);

    public override TrackRequests Requests => MountAdvanceControl.Instance.Requests;
    /// <summary>
    /// Null until the first talent message has come; the growth reply below works the same way.
    /// </summary>
    public override uint? TalentReply => m_MountTalent?.talent;
    public override uint? GrowthReply => m_MountGrow?.grow;
    /// <summary>
    /// The number of rows serves as the last stage, which holds only while stages are numbered from
    /// 1 without gaps.
    /// </summary>
    public override int LastStage => BaseDataMgr.instance.CountOf<SysMountAdvance>();

    /// <summary>
    /// Null until the first 68_1 message. It is built anew at each read, so what the other update
    /// methods write into m_CurMountInfo shows up here.
    /// </summary>
    protected override TrackState? Record => m_CurMountInfo is { } it ? new(it.lvl, it.star, it.talent, it.grow, it.bless, it.blessExpire, it.skillList) : null;

    public override TrackStage? StageAt(int level) => GetSysMountAdVo(level) is { } row ? TrackStage.Of(row) : null;

    public override void OpenPanel() => MountView.Instance.OpenView(MountView.AdvanceTab, 1, false);

    public SysMountAdvance? GetSysMountAdVo(int lvl) => Row<SysMountAdvance>(lvl);

    public List<PKeyValue[]> GetWingGrowAttrs(uint lv) => PairsOf(lv);

    /// <summary>
    /// With a row, its maximum and the present talent go to CanTake; without one, the check that
    /// takes no argument answers.
    /// </summary>
    public bool CheckAptitudeTips(SysMountAdvance? sysGrow) => sysGrow == null ? CheckAptitudeTips() : CanTake(sysGrow.aptitude_max, Now.Talent);

    public bool CheckGrowupTips(SysMountAdvance? sysGrow) => sysGrow == null ? CheckGrowupTips() : CanTake(sysGrow.grow_max, Now.Grow);

    public void UpdateWinginfoMsg(MountAdvanceInfoMsg_68_1 msg)
    {
        // Built from the old record, so it must come before the next line replaces that. The first
        // message has no predecessor and gives null.
        var left = m_CurMountInfo is { } before ? new MountAdvancetipsMode(before) : null;
        m_CurMountInfo = msg;
        NeedReCheckTips = true;
        TakeRecord(left);
    }

    public void UpdateJinjieMsg(MountAdvanceAdvanceMsg_68_2 msg)
    {
        jinjiemsg = msg;
        // Only the blessing values are copied into the stored record; the level and star of the
        // attempt go on to TakeAttempt.
        if (m_CurMountInfo is { } record) (record.bless, record.blessCount, record.blessExpire) = (msg.bless, msg.blessCount, msg.blessExpire);
        TakeAttempt(new(msg.lvl, msg.star, msg.bless, msg.blessExpire));
    }

    public void UpdateZiZhiMsg(MountAdvanceTalentUpMsg_68_3 msg)
    {
        m_MountTalent = msg;
        DataUpdate(UPDATE_CODE_3);
    }

    public void UpdateGrowUpMsg(MountAdvanceGrowUpMsg_68_4 msg)
    {
        m_MountGrow = msg;
        DataUpdate(UPDATE_CODE_4);
    }

    public void UpdateSkillUpMsg(MountAdvanceSkillUpdateMsg_68_6 msg)
    {
        m_CurSkillInfo = msg;
        // Record reads the skills from the stored message, so the list is renewed there too.
        // Before the first record there is nothing to renew.
        m_CurMountInfo?.skillList = msg.skillList;
        DataUpdate(UPDATE_CODE_6);
    }

    public void UpdataWingEquip2() => DataUpdate(UPDATE_CODE_10);

    /// <summary>
    /// A level without a row gives 0.
    /// </summary>
    protected override uint LookOf(int level) => (uint)(GetSysMountAdVo(level)?.mount ?? 0);

    /// <summary>
    /// One dot speaks for both mount features, so news in either lights it.
    /// </summary>
    [At(MainDot.Mounts)]
    private bool HasNews() => ShowTips || MountMode.Instance.ShowTips;

    [At(Moment.Ready)]
    private static void KeepEquipment() => Keep(FeatureStore.MountAdvanceMode);

    /// <summary>
    /// Goods and money bear on what can be raised, so a change in them marks the tips as due for
    /// another check.
    /// </summary>
    [At(GoodsChanged.MountAdvance, MoneyChanged.Mount)]
    private void LookAgain() => NeedReCheckTips = true;
}
