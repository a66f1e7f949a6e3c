namespace com.game.module.Advance;

/// <summary>
/// The hero's own four tracks: weapon, wings, mount and guardian. They number their updates alike, and the reply to an attempt tells
/// its outcome, so the record is only fetched again when a star or a stage has risen.
/// </summary>
public abstract class HeroTrackMode<T> : AdvanceMode<T> where T : HeroTrackMode<T>, new()
{
    public const int
        UPDATE_CODE_1 = 1,
        UPDATE_CODE_2 = 2,
        UPDATE_CODE_3 = 3,
        UPDATE_CODE_4 = 4,
        UPDATE_CODE_5 = 5,
        UPDATE_CODE_6 = 6,
        UPDATE_CODE_7 = 7,
        UPDATE_CODE_8 = 8,
        UPDATE_CODE_9 = 9,
        UPDATE_CODE_10 = 10,
        UPDATE_CODE_12 = 12,
        UPDATE_STOPAUTO = 13;

    private static readonly TrackCodes Numbering = new(
        Info: UPDATE_CODE_1, Advanced: UPDATE_CODE_2, Talent: UPDATE_CODE_3, Growth: UPDATE_CODE_4, Skills: UPDATE_CODE_6,
        Equipped: UPDATE_CODE_10, Worn: UPDATE_CODE_12, Stop: UPDATE_STOPAUTO);

    /// <summary>The last one since the record came.</summary>
    private Attempt? attempt;

    /// <summary>Before the record has come, nothing can wait.</summary>
    protected HeroTrackMode() => NeedReCheckTips = false;

    protected readonly record struct Attempt(int Stage, int Star, uint Wish, uint WishEnds);

    public override TrackCodes Codes => Numbering;

    public override TrackState Now => attempt is { } last
        ? base.Now with { Star = HasRisen ? base.Now.Star : last.Star, Wish = last.Wish, WishEnds = last.WishEnds != 0 ? last.WishEnds : base.Now.WishEnds }
        : base.Now;

    public override bool HasRisen => attempt is { Stage: not 0 and var stage } && stage != Record?.Stage;

    /// <summary>The looks of the stages reached and of the next one; empty until the track has begun.</summary>
    protected List<uint> Looks { get; set; } = [];

    public TrackTalent? zizhi => LastTalent;
    public TrackGrowth? grow => LastGrowth;
    public TrackSkills? skillupdata { get; private set; }

    protected abstract uint LookOf(int level);

    public void InitConfig() => Looks = Now.Stage == 0 ? [] : [.. Enumerable.Range(1, Math.Min(Now.Stage + 1, LastStage)).Select(LookOf)];

    /// <summary>The stages that bring a skill beside their first.</summary>
    public List<TrackStage> StagesWithSkill() => [.. Enumerable.Range(1, LastStage).Select(StageAt).OfType<TrackStage>().Where(static stage => stage.Brings != null)];

    public void UpdataWingEquip(List<PGoods> goodsInfo) => UpdateEquipInfo(goodsInfo);
    public void UpdateZiZhiMsg(TrackTalent msg) => TakeTalent(msg);
    public void UpdateGrowUpMsg(TrackGrowth msg) => TakeGrowth(msg);
    public void UpdateSkillMsg() => DataUpdate(UPDATE_CODE_5);
    public void UpdatelqjlMsg() => DataUpdate(UPDATE_CODE_8);
    public void UpdateImage() => DataUpdate(UPDATE_CODE_9);
    public void UpdataWingEquip2() => DataUpdate(UPDATE_CODE_10);

    public virtual void UpdateSkillUpMsg(TrackSkills msg)
    {
        skillupdata = msg;
        DataUpdate(UPDATE_CODE_6);
    }

    /// <summary>The wish value has lapsed; the record still holds it.</summary>
    public void UpdateZFvMsg()
    {
        Requests.Ask();
        DataUpdate(UPDATE_CODE_7);
    }

    /// <summary>Whether an attempt was refused. The player is then told why, and no other follows by itself.</summary>
    public bool RefusesAttempt(ushort code)
    {
        if (Refused(code)) DataUpdate(UPDATE_STOPAUTO);
        return code != 0;
    }

    /// <summary>Call it when the new record is stored.</summary>
    /// <param name="next">The preview of the stage after that of the record before; none for the first record.</param>
    protected void TakeRecord(TrackAdvancetipsMode? next)
    {
        attempt = null;
        NeedReCheckTips = true;
        InitConfig();
        if (IsNewStage(next?.Left, Now.Stage))
        {
            AdvancetipsView.Instance.OpenView(next!);
            DataUpdate(UPDATE_STOPAUTO);
        }
        DataUpdate(UPDATE_CODE_1);
    }

    protected void TakeAttempt(Attempt outcome)
    {
        var before = attempt is { } last ? (last.Stage, last.Star) : (Now.Stage, Now.Star);
        if (before != (outcome.Stage, outcome.Star)) Requests.Ask();
        attempt = outcome;
        DataUpdate(UPDATE_CODE_2);
    }
}
