using com.game.module.Advance;
using com.game.module.Ranks;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Wings grow by themselves at their gate.</summary>
public sealed class WingTrack() : Track("wings", UIGuideConst.UI_GUIDE_WING, GoodsConst.REPOS_Wing, GoodsConst.EquipType.WingEquip)
{
    public static readonly WingTrack One = new();

    internal override int Ranking => RankMode.WIND;

    public static object On(Hero hero, Request_51_1 _) => One.InfoOf(hero);

    public static object On(Hero hero, Request_51_2 request)
    {
        var (isDouble, it) = (One.Advance(hero, request.isAutoBuy), One.Of(hero));
        return new WingAdvanceMsg_51_2
        {
            lvl = it.Stage, star = it.Star, bless = it.Wish, blessCount = it.Tries, blessExpire = it.WishEnds, isDouble = isDouble ? (byte)1 : (byte)0,
        };
    }

    public static object On(Hero hero, Request_51_3 _) => new WingTalentUpMsg_51_3 { talent = One.TakeTalent(hero) };

    public static object On(Hero hero, Request_51_4 _) => new WingGrowUpMsg_51_4 { grow = One.TakeGrowth(hero) };

    public static object On(Hero hero, Request_51_5 request)
    {
        hero.Send(new WingSkillUpdateMsg_51_6 { skillList = One.RaiseSkill(hero, request.pos) });
        return new WingSkillUpMsg_51_5();
    }

    public static object On(Hero hero, Request_51_8 request)
    {
        One.Claim(hero, request.lvl);
        return new WingGetAdvanceRewardMsg_51_8();
    }

    public static object On(Hero hero, Request_51_9 request)
    {
        One.Wear(hero, request.lvl);
        return new WingChangeFigureMsg_51_9();
    }

    public static object On(Hero hero, Request_51_10 request)
    {
        One.PutOn(hero, request.id);
        return new WingPutonEquipMsg_51_10();
    }

    public static object On(Hero hero, Request_51_11 request)
    {
        One.TakeOff(hero, request.id);
        return new WingPutoffEquipMsg_51_11();
    }

    public static void On(Hero hero, PRoleAttr sheet)
    {
        if (LookOf(One.Of(hero)) is not 0 and var wings && Cast.PersonaOf(hero) is not { Wing: not 0 }) sheet.wing = wings;
    }

    public override TrackStage? StageAt(int level) => FindRow<SysWingGrowVo>(level) is { } row ? TrackStage.Of(row, color: 0) : null;

    protected override object Info(Progress it) => new WingInfoMsg_51_1
    {
        lvl = it.Stage, star = it.Star, talent = it.Talent, grow = it.Grow, bless = it.Wish, blessCount = it.Tries, blessExpire = it.WishEnds, skillList = it.Skills,
    };

    protected override object Lapse() => new WingBlessExpireMsg_51_7();

    protected override void ShowLook(Hero hero, Progress progress) => hero.Show(MapTypeConst.RoleWingChange, LookOf(progress), 0);

    private static uint LookOf(Progress progress) => (uint)(FindRow<SysWingGrowVo>(progress.Look)?.wing ?? 0);
}
