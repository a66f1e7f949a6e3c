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

    protected override bool BeginsByItself => false;

    internal override int Ranking => RankMode.SHENBING;

    public static object On(Hero hero, Request_69_1 _) => One.InfoOf(hero);
    [Paced]
    public static object On(Hero hero, Request_69_2 request) => One.Advance<WeaponAdvanceMsg_69_2>(hero, request.isAutoBuy);
    public static object On(Hero hero, Request_69_3 _) => One.TakeTalent<WeaponTalentUpMsg_69_3>(hero);
    public static object On(Hero hero, Request_69_4 _) => One.TakeGrowth<WeaponGrowUpMsg_69_4>(hero);
    public static object On(Hero hero, Request_69_5 request) => One.RaiseSkill<WeaponSkillUpMsg_69_5, WeaponSkillUpdateMsg_69_6>(hero, request.pos);
    public static object On(Hero hero, Request_69_8 request) => One.Claim<WeaponGetAdvanceRewardMsg_69_8>(hero, request.lvl);
    public static object On(Hero hero, Request_69_9 request) => One.Wear<WeaponChangeFigureMsg_69_9>(hero, request.lvl);
    public static object On(Hero hero, Request_69_10 request) => One.PutOn<WeaponPutonEquipMsg_69_10>(hero, request.id);
    public static object On(Hero hero, Request_69_11 request) => One.TakeOff<WeaponPutoffEquipMsg_69_11>(hero, request.id);

    public static object On(Hero hero, Request_69_12 _)
    {
        hero.NeedGate(UIGuideConst.UI_ShenBing);
        Need(HasDancer(hero), NoDancer);
        One.AcceptOffer(hero);
        return new WeaponActiveMsg_69_12();
    }

    public static object On(Hero hero, Request_69_13 _) => new WeaponActiveTimeMsg_69_13 { time = HasDancer(hero) ? One.OfferedAt(hero) : 0 };

    public static void On(Hero hero, PRoleAttr sheet)
    {
        if (One.Of(hero).Look is not 0 and var stage) sheet.weapon = stage;
    }

    public override TrackStage? StageAt(int level) => FindRow<SysWeaponAadvance>(level) is { } row ? TrackStage.Of(row, job: 1) : null;

    protected override object Info(Progress it) => Told<WeaponInfoMsg_69_1>(it);

    protected override object Lapse() => new WeaponBlessExpireMsg_69_7();

    protected override void ShowLook(Hero hero, Progress progress) => hero.Show(MapTypeConst.RoleEquipIdChange, hero.Sheet().weapon, 0);

    private static bool HasDancer(Hero hero) => hero.Record<Tracks>().On(Dancer).Stage > 0;
}
