using com.game.module.Advance;
using com.game.module.Ranks;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The mount that everybody is given at its gate. Its look is the stage that is being ridden.</summary>
public sealed class MountTrack() : Track("mount", UIGuideConst.UI_GUIDE_MOUNT_ADVANCE, GoodsConst.REPOS_Mount, GoodsConst.EquipType.MountEquip)
{
    public static readonly MountTrack One = new();

    private const byte GetOn = 1, Grade = 1;

    internal override int Ranking => RankMode.MOUNT;

    public static object On(Hero hero, Request_68_1 _) => One.InfoOf(hero);
    [Paced]
    public static object On(Hero hero, Request_68_2 request) => One.Advance<MountAdvanceAdvanceMsg_68_2>(hero, request.isAutoBuy);
    public static object On(Hero hero, Request_68_3 _) => One.TakeTalent<MountAdvanceTalentUpMsg_68_3>(hero);
    public static object On(Hero hero, Request_68_4 _) => One.TakeGrowth<MountAdvanceGrowUpMsg_68_4>(hero);
    public static object On(Hero hero, Request_68_5 request) => One.RaiseSkill<MountAdvanceSkillUpMsg_68_5, MountAdvanceSkillUpdateMsg_68_6>(hero, request.pos);
    public static object On(Hero hero, Request_68_8 request) => One.Claim<MountAdvanceGetAdvanceRewardMsg_68_8>(hero, request.lvl);

    public static object On(Hero hero, Request_68_9 request)
    {
        var (look, stable) = (request.opt == GetOn ? request.lvl : (byte)0, hero.Record<Stable>());
        if (look == 0 && One.Of(hero).Look == 0 && stable.Riding == 0) return new MountAdvanceRideMsg_68_9(); // whoever has never ridden asks this while walking
        One.Wear(hero, look);
        stable.Saddle(0, 0);
        hero.SeatPartner();
        return new MountAdvanceRideMsg_68_9();
    }

    public static object On(Hero hero, Request_68_10 request) => One.PutOn<MountAdvancePutonEquipMsg_68_10>(hero, request.id);
    public static object On(Hero hero, Request_68_11 request) => One.TakeOff<MountAdvancePutoffEquipMsg_68_11>(hero, request.id);

    public static void On(Hero hero, PRoleAttr sheet)
    {
        if (One.Of(hero) is { Look: not 0 } progress)
        {
            sheet.mountId = progress.Look;
            sheet.mountGrade = Grade;
            sheet.mountSpeed = SpeedOf(progress);
        }
    }

    public override TrackStage? StageAt(int level) => FindRow<SysMountAdvance>(level) is { } row ? TrackStage.Of(row) : null;

    protected override object Info(Progress it) => Told<MountAdvanceInfoMsg_68_1>(it);

    protected override object Lapse() => new MountAdvanceBlessExpireMsg_68_7();

    protected override void ShowLook(Hero hero, Progress progress) =>
        hero.Show(MapTypeConst.ROLE_UPDATE_MOUNT, progress.Look, progress.Look == 0 ? 0u : Grade, SpeedOf(progress), 0);

    /// <summary>Nobody is put into the saddle unasked.</summary>
    protected override void Begun(Hero hero) { }

    private static ushort SpeedOf(Progress progress) => (ushort)(FindRow<SysMountAdvance>(progress.Look)?.speed ?? 0);
}
