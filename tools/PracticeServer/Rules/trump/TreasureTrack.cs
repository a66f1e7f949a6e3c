using com.game.module.Advance;
using com.game.module.Ranks;
using com.game.module.Trump;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The treasures' own track, which everybody is given at its gate.</summary>
public sealed class TreasureTrack() : CompanionTrack("treasure", UIGuideConst.UI_GUIDE_TRUMP_MAIN, GoodsConst.REPOS_PETEQUIP, GoodsConst.EquipType.TrumpEquip)
{
    public static readonly TreasureTrack One = new();

    internal override int Ranking => RankMode.PET;

    public static object On(Hero hero, Request_38_49 _) => One.InfoOf(hero);

    public static object On(Hero hero, Request_38_50 request) => new TrumpAdvanceMsg_38_50 { isDouble = One.Attempt(hero, request.isAutoBuy) };

    public static object On(Hero hero, Request_38_51 _) => new TrumpTalentUpMsg_38_51 { talent = One.TakeTalent(hero) };

    public static object On(Hero hero, Request_38_52 _) => new TrumpGrowUpMsg_38_52 { grow = One.TakeGrowth(hero) };

    public static object On(Hero hero, Request_38_54 request)
    {
        One.Claim(hero, request.lvl);
        return new TrumpGetAdvanceRewardMsg_38_54();
    }

    public static object On(Hero hero, Request_38_55 request)
    {
        One.PutOn(hero, request.id);
        return new TrumpPutonEquipMsg_38_55();
    }

    public static object On(Hero hero, Request_38_56 request)
    {
        One.TakeOff(hero, request.id);
        return new TrumpPutoffEquipMsg_38_56();
    }

    public override TrackStage? StageAt(int level) => FindRow<SysTrumpAdvance>(level) is { } row ? TrumpMode.StageOf(row) : null;

    protected override object Info(Progress it) => new TrumpAdvanceInfoMsg_38_49
    {
        lvl = it.Stage, star = it.Star, talent = it.Talent, grow = it.Grow, bless = it.Wish, blessCount = it.Tries, blessExpire = it.WishEnds,
        talentSkill = FindRow<SysTrumpAdvance>(it.Stage)?.talent_skill ?? 0, normalSkills = [.. FindRow<SysTrumpAdvance>(it.Stage)?.normal_skill ?? []],
    };

    protected override object Lapse() => new TrumpBlessExpireMsg_38_53();

    /// <summary>A figure goes out as any treasure does.</summary>
    protected override void ShowLook(Hero hero, Progress progress) => hero.Send(TreasureRules.SendOut(hero, progress.Look));
}
