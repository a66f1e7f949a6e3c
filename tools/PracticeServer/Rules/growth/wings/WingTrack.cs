using com.game.module.Advance;
using com.game.module.Ranks;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Wings grow by themselves at their gate.</summary>
public sealed class WingTrack() : Track("wings", UIGuideConst.UI_GUIDE_WING, GoodsConst.REPOS_Wing, GoodsConst.EquipType.WingEquip)
{
    public static readonly WingTrack One = new();

    internal override int Ranking => RankMode.WIND;

    public static object On(Hero hero, Request_51_1 _) => One.InfoOf(hero);
    [Paced]
    public static object On(Hero hero, Request_51_2 request) => One.Advance<WingAdvanceMsg_51_2>(hero, request.isAutoBuy);
    public static object On(Hero hero, Request_51_3 _) => One.TakeTalent<WingTalentUpMsg_51_3>(hero);
    public static object On(Hero hero, Request_51_4 _) => One.TakeGrowth<WingGrowUpMsg_51_4>(hero);
    public static object On(Hero hero, Request_51_5 request) => One.RaiseSkill<WingSkillUpMsg_51_5, WingSkillUpdateMsg_51_6>(hero, request.pos);
    public static object On(Hero hero, Request_51_8 request) => One.Claim<WingGetAdvanceRewardMsg_51_8>(hero, request.lvl);
    public static object On(Hero hero, Request_51_9 request) => One.Wear<WingChangeFigureMsg_51_9>(hero, request.lvl);
    public static object On(Hero hero, Request_51_10 request) => One.PutOn<WingPutonEquipMsg_51_10>(hero, request.id);
    public static object On(Hero hero, Request_51_11 request) => One.TakeOff<WingPutoffEquipMsg_51_11>(hero, request.id);

    public static void On(Hero hero, PRoleAttr sheet)
    {
        if (LookOf(One.Of(hero)) is not 0 and var wings && Cast.PersonaOf(hero) is not { Wing: not 0 }) sheet.wing = wings;
    }

    public override TrackStage? StageAt(int level) => FindRow<SysWingGrowVo>(level) is { } row ? TrackStage.Of(row, color: 0) : null;

    protected override object Info(Progress it) => Told<WingInfoMsg_51_1>(it);

    protected override object Lapse() => new WingBlessExpireMsg_51_7();

    protected override void ShowLook(Hero hero, Progress progress) => hero.Show(MapTypeConst.RoleWingChange, hero.Sheet().wing, 0);

    private static uint LookOf(Progress progress) => (uint)(FindRow<SysWingGrowVo>(progress.Look)?.wing ?? 0);
}
