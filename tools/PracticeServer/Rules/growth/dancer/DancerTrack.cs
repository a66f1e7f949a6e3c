using com.game.account;
using com.game.module.Advance;
using com.game.module.Dancer;
using com.game.module.Ranks;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The dancer comes for a diamond on the day of the offer, and for nothing later. Each of her stages can be given a name.</summary>
public sealed class DancerTrack() : CompanionTrack(WeaponTrack.Dancer, UIGuideConst.UI_DANCER, GoodsConst.REPOS_Dancer, GoodsConst.EquipType.DancerEquip)
{
    public static readonly DancerTrack One = new();

    private const int OneInTheCast = 5;

    protected override bool BeginsByItself => false;

    internal override int Ranking => RankMode.DANCER;

    public static object On(Hero hero, Request_124_1 _) => One.InfoOf(hero);
    public static object On(Hero hero, Request_124_2 request) => One.Wear<DancerActiveMsg_124_2>(hero, (byte)Math.Min(request.lvl, byte.MaxValue));
    [Paced]
    public static object On(Hero hero, Request_124_3 request) => new DancerAdvanceMsg_124_3 { isDouble = One.Attempt(hero, request.isAutoBuy) };
    public static object On(Hero hero, Request_124_4 _) => One.TakeTalent<DancerTalentUpMsg_124_4>(hero);
    public static object On(Hero hero, Request_124_5 _) => One.TakeGrowth<DancerGrowUpMsg_124_5>(hero);

    public static object On(Hero hero, Request_124_7 request)
    {
        One.Claim(hero, request.lvl);
        return new DancerGetAdvanceRewardMsg_124_7 { lvl = request.lvl };
    }

    public static object On(Hero hero, Request_124_8 request) => One.PutOn<DancerPutonEquipMsg_124_8>(hero, request.id);
    public static object On(Hero hero, Request_124_9 request) => One.TakeOff<DancerPutoffEquipMsg_124_9>(hero, request.id);

    public static object On(Hero hero, Request_124_10 _)
    {
        One.AcceptOffer(hero);
        hero.Send(WeaponTrack.One.InfoOf(hero)); // which has waited for her
        return new DancerGetDancerMsg_124_10();
    }

    public static object On(Hero hero, Request_124_11 request) => new DancerSkillUpMsg_124_11 { pos = request.pos, newSkill = One.Teach(hero, request.pos) };

    public static object On(Hero hero, Request_124_12 _) =>
        new DancerActiveTimeMsg_124_12 { time = hero.Level >= Row<SysGuideLimitVo>(UIGuideConst.UI_DANCER).lvl ? One.OfferedAt(hero) : 0 };

    /// <summary>Whoever is named goes out.</summary>
    public static object On(Hero hero, Request_124_13 request)
    {
        var progress = One.Of(hero);
        Need(request.lvl >= 1 && request.lvl <= progress.Stage, TooEarly);
        Need(request.name.Length <= RoleNames.LongestRole && !string.IsNullOrWhiteSpace(request.name) && IsLegible(request.name), RenameRules.BadName);
        hero.Pay(Diamonds(Row<SysPriceVo>(PriceConst.DANCER_CHANGE_NAME).diam[0]));
        progress.Look = request.lvl;
        progress.Names[request.lvl] = request.name;
        var news = Naming(hero, progress);
        hero.Place?.Tell(news, except: hero);
        return news;
    }

    public static void On(Hero hero, PRoleAttr sheet)
    {
        var progress = One.Of(hero);
        sheet.dancerLvl = progress.Look;
        sheet.dancerName = progress.Names.GetValueOrDefault(progress.Look, "");
    }

    public override TrackStage? StageAt(int level) => FindRow<SysDancerAdvanceVo>(level) is { } row ? DancerMode.StageOf(row) : null;

    internal override void OutfitInvented(Hero hero)
    {
        base.OutfitInvented(hero);
        if (hero.Id % OneInTheCast == 0) Of(hero).Look = Of(hero).Stage;
    }

    protected override object Info(Progress it)
    {
        var info = Told<DancerAdvanceInfoMsg_124_1>(it);
        info.talentSkill = FindRow<SysDancerAdvanceVo>(it.Stage)?.talent_skill ?? 0;
        info.nameList = [.. it.Names.Select(static name => new PKeyString { key = name.Key, val = name.Value })];
        return info;
    }

    protected override object Lapse() => new DancerBlessExpireMsg_124_6();

    /// <summary>The change of a look has no room for a name, which follows it.</summary>
    protected override void ShowLook(Hero hero, Progress progress)
    {
        hero.Show(MapTypeConst.ROLE_DANCER, progress.Look);
        if (progress.Names.ContainsKey(progress.Look)) hero.Place?.Tell(Naming(hero, progress));
    }

    private static DancerChangeNameMsg_124_13 Naming(Hero hero, Progress it) => new() { id = hero.Id, lvl = it.Look, name = it.Names[it.Look] };
}
