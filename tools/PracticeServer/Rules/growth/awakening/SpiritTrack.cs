using com.game.module.Advance;
using com.game.module.FightAwake;
using com.game.module.Ranks;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The fight spirit wakes at its gate and pays its rewards unasked. Its look is the stage that answers the call.</summary>
public sealed class SpiritTrack() : CompanionTrack("spirit", UIGuideConst.UI_HUANLING, location: 0, equipment: 0)
{
    public static readonly SpiritTrack One = new();

    private const int VeteranStage = 3;

    internal override int Ranking => RankMode.HUANLING;

    public static object On(Hero hero, Request_108_1 _) => One.InfoOf(hero);

    public static object On(Hero hero, Request_108_4 request)
    {
        Need(request.lvl != 0, No.SuchThing);
        One.Wear(hero, request.lvl);
        return new FightSpiritChooseMsg_108_4 { lvl = request.lvl };
    }

    [Paced]
    public static object On(Hero hero, Request_108_6 request) => new FightSpiritAdvanceMsg_108_6 { isDouble = One.Attempt(hero, request.isAutoBuy) };

    public static void On(Hero hero, StageReached deed)
    {
        if (deed.Track is SpiritTrack) One.Claim(hero, (byte)(deed.Stage - 1));
    }

    public override TrackStage? StageAt(int level) => FindRow<SysFightAwakeVo>(level) is { } row ? FightAwakeMode.StageOf(row) : null;

    internal override void AddTo(Attributes sum, Hero hero)
    {
        if (FindRow<SysFightAwakeVo>(Of(hero).Stage) is not { } row) return;
        AddStar(sum, Of(hero), FightAwakeMode.StageOf(row));
        foreach (var skill in row.passive_skill.Where(static pair => pair[1] != 0).Select(static pair => Row<SysSkillBaseVo>(pair[0])))
            sum.Add((PropertyConst)skill.key, skill.value);
    }

    internal override void Stock(Shelves shelves) => shelves.Sell(StageAt(1)!.Item, 10);

    internal override void OutfitVeteran(Hero hero)
    {
        var progress = Reach(hero, VeteranStage);
        progress.Star = 2;
        progress.Wish = 20;
        progress.Look = VeteranStage;
        progress.Claimed = [1, 2];
        hero.Give(Item(StageAt(VeteranStage)!.Item, 30));
    }

    protected override void Begun(Hero hero) => Wear(hero, 1);

    protected override object Info(Progress it) =>
        new FightSpiritInfoMsg_108_1 { lvl = it.Stage, star = it.Star, bless = it.Wish, blessCount = it.Tries, blessExpire = it.WishEnds, activeLvl = it.Look };

    protected override object Lapse() => new FightSpiritBlessExpireMsg_108_7();

    protected override void ShowLook(Hero hero, Progress progress) { }
}
