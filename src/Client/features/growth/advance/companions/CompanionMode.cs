namespace com.game.module.Advance;

/// <summary>A track that raises a companion. The server sends the whole record before it answers an attempt.</summary>
public abstract class CompanionMode<T> : AdvanceMode<T> where T : CompanionMode<T>, new()
{
    public override uint Power => GoodsConst.CalcFightPoint(AllAttr(), useMyWX: true);

    protected virtual int Mastery => StageSum.UsualMastery;

    /// <summary>A track that has not begun promises its first star.</summary>
    private TrackState Counted => Now.Stage == 0 ? TrackState.First : Now;

    public override Dictionary<PropertyConst, int> AllAttr() => AllAttr(0);

    /// <param name="level">0 for the stage reached.</param>
    public Dictionary<PropertyConst, int> AllAttr(uint level) =>
        StageAt(level == 0 ? Counted.Stage : (int)level) is { } stage ? SumAt(stage).WithWish(stage, Counted.Wish) : [];

    /// <summary>What a stage gives with today's pills and pieces, row by row.</summary>
    public string[] RowsAt(TrackStage stage) => SumAt(stage).Rows(stage);

    private Dictionary<PropertyConst, int> SumAt(TrackStage stage) =>
        StageSum.Of(stage, StageAt(Counted.Stage) ?? stage, Counted, Worn.SelectMany(AttributesOf), Mastery);
}

/// <summary>A companion with pills, skills and equipment. These number their updates alike, but for the one that stops the attempts.</summary>
public abstract class CompanionTrackMode<T>(int stop) : CompanionMode<T> where T : CompanionTrackMode<T>, new()
{
    public const int UpdatePetEquip = 11;

    protected const int
        Recorded = 20,
        Advanced = 21,
        Talent = 22,
        Growth = 23,
        Rewarded = 26,
        Equipped = 27,
        Out = 29,
        SkillRaised = 30;

    public override TrackCodes Codes { get; } = new(Recorded, Advanced, stop, Talent, Growth, SkillRaised, Equipped, UpdatePetEquip);

    protected TrackInfo? Info { get; private set; }

    protected override TrackState? Record =>
        Info is { } it ? new(it.lvl, it.star, it.talent, it.grow, it.bless, it.blessExpire, (it as CompanionInfo)?.normalSkills ?? []) : null;

    /// <summary>The server has said that the track has not begun.</summary>
    public bool IsUnclaimed => Record is { Stage: 0 };

    /// <summary>The skill that the look of a stage brings along; 0 for none.</summary>
    public abstract uint TalentSkillAt(int level);

    public void UpdateGetAdvanceReward() => DataUpdate(Rewarded);

    /// <summary>The preview of the stage that comes after a record.</summary>
    protected abstract TrackAdvancetipsMode NextAfter(TrackInfo left);

    protected bool IsOffered(int gate) => IsUnclaimed && MeVo.instance.Level >= OpenLevelLimitManager.GetOpenLevel(gate);

    protected void TakeInfo(TrackInfo info)
    {
        var before = Info;
        Info = info;
        if (IsNewStage(before?.lvl, info.lvl))
        {
            AdvancetipsView.Instance.OpenView(NextAfter(before!));
            DataUpdate(Codes.Stop);
        }
        DataUpdate(Codes.Info);
    }

    protected void TakeSkill(PKeyValue? slot, uint skill)
    {
        slot?.val = skill;
        DataUpdate(SkillRaised);
    }

    protected int CountWorn(uint goodsId) => Worn.Where(piece => piece.goodsId == goodsId).Sum(static piece => piece.count);

    /// <summary>What a piece can be made into, if enough of its kind are worn.</summary>
    /// <param name="isCounted">The piece in question is not to be added to them.</param>
    protected SysItemVo? ProductOf(uint goodsId, bool isCounted) =>
        BaseDataMgr.instance.getCompositeRelations().TryGetValue(goodsId, out var made) && BaseDataMgr.instance.Find<SysItemVo>(made) is { } product
        && StringUtils.GetArrayStringToInt(product.formula) is [_, var need, ..] && CountWorn(goodsId) + (isCounted ? 0 : 1) >= need ? product : null;
}
