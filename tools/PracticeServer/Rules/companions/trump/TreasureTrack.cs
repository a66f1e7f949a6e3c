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
    [Paced]
    public static object On(Hero hero, Request_38_50 request) => new TrumpAdvanceMsg_38_50 { isDouble = One.Attempt(hero, request.isAutoBuy) };
    public static object On(Hero hero, Request_38_51 _) => One.TakeTalent<TrumpTalentUpMsg_38_51>(hero);
    public static object On(Hero hero, Request_38_52 _) => One.TakeGrowth<TrumpGrowUpMsg_38_52>(hero);
    public static object On(Hero hero, Request_38_54 request) => One.Claim<TrumpGetAdvanceRewardMsg_38_54>(hero, request.lvl);
    public static object On(Hero hero, Request_38_55 request) => One.PutOn<TrumpPutonEquipMsg_38_55>(hero, request.id);
    public static object On(Hero hero, Request_38_56 request) => One.TakeOff<TrumpPutoffEquipMsg_38_56>(hero, request.id);

    public override TrackStage? StageAt(int level) => FindRow<SysTrumpAdvance>(level) is { } row ? TrumpMode.StageOf(row) : null;

    protected override object Info(Progress it)
    {
        var info = Told<TrumpAdvanceInfoMsg_38_49>(it);
        if (FindRow<SysTrumpAdvance>(it.Stage) is { } row)
        {
            info.talentSkill = row.talent_skill;
            info.normalSkills = [.. row.normal_skill];
        }
        return info;
    }

    protected override object Lapse() => new TrumpBlessExpireMsg_38_53();

    /// <summary>A figure goes out as any treasure does.</summary>
    protected override void ShowLook(Hero hero, Progress progress) => hero.Send(TreasureRules.SendOut(hero, progress.Look));
}
