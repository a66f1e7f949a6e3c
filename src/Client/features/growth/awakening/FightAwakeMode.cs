namespace com.game.module.FightAwake;

/// <summary>The fight spirit: a track without pills or equipment, one of whose stages is called into fights. Its updates all carry a parameter.</summary>
public sealed partial class FightAwakeMode : CompanionMode<FightAwakeMode>
{
    public const int
        UPDATE_FIGHT_SPIRIT_INFO = 1,
        UPDATE_SPIRIT_ANGER = 2,
        UPDATE_WORK = 3,
        UPDATE_FIGHT_SPIRIT_STOPAUTO = 4,
        UPDATE_FIGHT_SPIRIT_ADVANCE = 5;

    public FightSpiritInfoMsg_108_1? m_CurFightSpiritInfo { get; private set; }

    /// <summary>There is no kind for it, so it goes by the spellbook's.</summary>
    public override TrackTraits Traits { get; } = new(AdvancetipsView.Tipstype.Spellbook, Equipment: 0, ConfirmCommands.BuyFightAwakeSkillGoods, Feast: 10009);

    public override TrackCodes Codes { get; } = new(UPDATE_FIGHT_SPIRIT_INFO, UPDATE_FIGHT_SPIRIT_ADVANCE, UPDATE_FIGHT_SPIRIT_STOPAUTO);

    public override TrackRequests Requests => FightAwakeControl.Instance.Requests;
    public override int LastStage => BaseDataMgr.instance.CountOf<SysFightAwakeVo>();
    public override bool ShowQiPao => ShowTips;

    protected override TrackState? Record => m_CurFightSpiritInfo is { } it ? new(it.lvl, it.star, 0, 0, it.bless, it.blessExpire, []) : null;

    public static TrackStage StageOf(SysFightAwakeVo row) =>
        new((int)row.id, row.name, row.color, row.att, row.bless_value, row.goods, row.clear, row.rewards) { StarIcons = (int)row.level_2 - 1 };

    public override TrackStage? StageAt(int level) => GetSysFightAwakeVo((uint)level) is { } row ? StageOf(row) : null;
    public override void OpenPanel() => FightAwakeNewView.Instance.OpenViewbyid(UIGuideConst.UI_HUANLING);
    public override bool CheckShowTips() => HoldsAdvanceCost;
    public override bool checkAdvancedQiPqoTips() => HoldsAdvanceCost;

    public SysFightAwakeVo? GetSysFightAwakeVo(uint lvl) => Row<SysFightAwakeVo>((int)lvl);
    public List<PKeyValue[]> GetSpellbookAttrList(uint lvl) => PairsOf(lvl);

    public void UpdateFightSpiritInfo(FightSpiritInfoMsg_108_1 info)
    {
        var before = m_CurFightSpiritInfo;
        m_CurFightSpiritInfo = info;
        if (IsNewStage(before?.lvl, info.lvl))
        {
            AdvancetipsView.Instance.OpenView(new FightAwakeAdvancetipsMode(before!));
            DataUpdateWithParam(UPDATE_FIGHT_SPIRIT_STOPAUTO, null);
        }
        DataUpdateWithParam(UPDATE_FIGHT_SPIRIT_INFO, info);
    }

    public void ChooseFightSpirit(byte lvl)
    {
        if (m_CurFightSpiritInfo is not { } info) return;
        info.activeLvl = lvl;
        DataUpdateWithParam(UPDATE_FIGHT_SPIRIT_INFO, info);
    }

    public void UpdateSpellbookAdvance(bool isstop) => DataUpdateWithParam(isstop ? UPDATE_FIGHT_SPIRIT_STOPAUTO : UPDATE_FIGHT_SPIRIT_ADVANCE, null);

    [At(MainDot.FightSpirit)]
    private bool HasNews() => ShowTips || ImpressMode.Instance.isShowHHHD;
}
