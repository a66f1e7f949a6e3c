using com.game.module.Advance;
using com.game.module.Ranks;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The divine weapon wakes for whoever has a dancer: for a diamond on the day of the offer, for nothing later.</summary>
public sealed class WeaponTrack() : Track("weapon", UIGuideConst.UI_ShenBing, GoodsConst.REPOS_ShenBing, GoodsConst.EquipType.ShenBingEquip)
{
    public static readonly WeaponTrack One = new();
    public static readonly Refusal NoDancer = new(6904);

    /// <summary>The name of the dancer's track.</summary>
    public const string Dancer = "dancer";

    public sealed class Offered { public uint At; }

    protected override bool BeginsByItself => false;

    internal override int Ranking => RankMode.SHENBING;

    public static object On(Hero hero, Request_69_1 _) => One.InfoOf(hero);

    public static object On(Hero hero, Request_69_2 request)
    {
        var (isDouble, it) = (One.Advance(hero, request.isAutoBuy), One.Of(hero));
        return new WeaponAdvanceMsg_69_2
        {
            lvl = it.Stage, star = it.Star, bless = it.Wish, blessCount = it.Tries, blessExpire = it.WishEnds, isDouble = isDouble ? (byte)1 : (byte)0,
        };
    }

    public static object On(Hero hero, Request_69_3 _) => new WeaponTalentUpMsg_69_3 { talent = One.TakeTalent(hero) };

    public static object On(Hero hero, Request_69_4 _) => new WeaponGrowUpMsg_69_4 { grow = One.TakeGrowth(hero) };

    public static object On(Hero hero, Request_69_5 request)
    {
        hero.Send(new WeaponSkillUpdateMsg_69_6 { skillList = One.RaiseSkill(hero, request.pos) });
        return new WeaponSkillUpMsg_69_5();
    }

    public static object On(Hero hero, Request_69_8 request)
    {
        One.Claim(hero, request.lvl);
        return new WeaponGetAdvanceRewardMsg_69_8();
    }

    public static object On(Hero hero, Request_69_9 request)
    {
        One.Wear(hero, request.lvl);
        return new WeaponChangeFigureMsg_69_9();
    }

    public static object On(Hero hero, Request_69_10 request)
    {
        One.PutOn(hero, request.id);
        return new WeaponPutonEquipMsg_69_10();
    }

    public static object On(Hero hero, Request_69_11 request)
    {
        One.TakeOff(hero, request.id);
        return new WeaponPutoffEquipMsg_69_11();
    }

    public static object On(Hero hero, Request_69_12 _)
    {
        hero.NeedGate(UIGuideConst.UI_ShenBing);
        Need(One.Of(hero).Stage == 0, No.AlreadyYours);
        Need(HasDancer(hero), NoDancer);
        if (OfferedAt(hero) >= hero.Clock.Midnight) hero.Pay(Diamonds(1));
        One.Begin(hero);
        return new WeaponActiveMsg_69_12();
    }

    public static object On(Hero hero, Request_69_13 _) => new WeaponActiveTimeMsg_69_13 { time = HasDancer(hero) ? OfferedAt(hero) : 0 };

    public static void On(Hero hero, PRoleAttr sheet)
    {
        if (One.Of(hero).Look is not 0 and var stage) sheet.weapon = stage;
    }

    public override TrackStage? StageAt(int level) => FindRow<SysWeaponAadvance>(level) is { } row ? TrackStage.Of(row, job: 1) : null;

    protected override object Info(Progress it) => new WeaponInfoMsg_69_1
    {
        lvl = it.Stage, star = it.Star, talent = it.Talent, grow = it.Grow, bless = it.Wish, blessCount = it.Tries, blessExpire = it.WishEnds, skillList = it.Skills,
    };

    protected override object Lapse() => new WeaponBlessExpireMsg_69_7();

    protected override void ShowLook(Hero hero, Progress progress) => hero.Show(MapTypeConst.RoleEquipIdChange, hero.Sheet().weapon, 0);

    private static bool HasDancer(Hero hero) => hero.Record<Tracks>().On(Dancer).Stage > 0;

    private static uint OfferedAt(Hero hero) => hero.Record<Offered>() is { At: 0 } offer ? offer.At = hero.Clock.Now : hero.Record<Offered>().At;
}
