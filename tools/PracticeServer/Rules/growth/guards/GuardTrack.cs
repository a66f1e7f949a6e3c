using com.game.module.Advance;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The guardian finds a hero at its gate, and always follows in some look.</summary>
public sealed class GuardTrack() : Track("guardian", UIGuideConst.UI_GUIDE_Guard, GoodsConst.REPOS_GuardSprite, GoodsConst.EquipType.GuardEquip)
{
    public static readonly GuardTrack One = new();
    public static readonly Refusal TooSmall = new(6314);

    protected override bool MayDouble => false;
    protected override Refusal DoesNotFit => TooSmall;

    public static object On(Hero hero, Request_63_1 _) => One.InfoOf(hero);

    [Paced]
    public static object On(Hero hero, Request_63_2 request)
    {
        One.Advance(hero, request.isAutoBuy);
        var it = One.Of(hero);
        return new GuardAdvanceMsg_63_2 { lvl = it.Stage, bless = it.Wish, blessCount = it.Tries, blessExpire = it.WishEnds };
    }

    public static object On(Hero hero, Request_63_3 _) => One.TakeTalent<GuardTalentUpMsg_63_3>(hero);
    public static object On(Hero hero, Request_63_4 _) => One.TakeGrowth<GuardGrowUpMsg_63_4>(hero);
    public static object On(Hero hero, Request_63_5 request) => One.RaiseSkill<GuardSkillUpMsg_63_5, GuardSkillUpdateMsg_63_6>(hero, request.pos);
    public static object On(Hero hero, Request_63_8 request) => One.Claim<GuardGetAdvanceRewardMsg_63_8>(hero, request.lvl);
    public static object On(Hero hero, Request_63_9 request) => One.Wear<GuardChangeFigureMsg_63_9>(hero, Math.Max(request.lvl, (byte)1));
    public static object On(Hero hero, Request_63_10 request) => One.PutOn<GuardPutonEquipMsg_63_10>(hero, request.id);
    public static object On(Hero hero, Request_63_11 request) => One.TakeOff<GuardPutoffEquipMsg_63_11>(hero, request.id);

    public static void On(Hero hero, PRoleAttr sheet) => sheet.guard = One.Of(hero).Look;

    public override TrackStage? StageAt(int level) => FindRow<SysGuardAdvance>(level) is { } row ? TrackStage.Of(row) : null;

    protected override object Info(Progress it) => new GuardInfoMsg_63_1
    {
        lvl = it.Stage, talent = it.Talent, grow = it.Grow, bless = it.Wish, blessCount = it.Tries, blessExpire = it.WishEnds, skillList = it.Skills,
    };

    protected override object Lapse() => new GuardBlessExpireMsg_63_7();

    protected override void ShowLook(Hero hero, Progress progress) => hero.Show(MapTypeConst.ROLE_UPDATE_GUARD_CHANGE, progress.Look);

    /// <summary>The wish value itself counts as attack.</summary>
    protected override void AddStar(Attributes sum, Progress progress, TrackStage stage)
    {
        sum.Add(stage.Attributes(progress.Star));
        sum.Add(PropertyConst.att_max, progress.Wish);
    }

    protected override IEnumerable<PKeyValue> SkillsBy(int stage) =>
        from row in Rows<SysGuardAdvance>()
        where row.level <= stage && row.skill is [_, not 0]
        select new PKeyValue { key = (uint)row.skill[0], val = (uint)row.skill[1] };
}
