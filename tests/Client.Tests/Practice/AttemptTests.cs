using com.game.consts;
using Lanternvale.PracticeServer;
using Lanternvale.PracticeServer.Map;
using Lanternvale.PracticeServer.Rules;
using Lanternvale.ProtocolMirror;
using Proto;
using static com.game.consts.UIGuideConst;

namespace Lanternvale.Tests.Practice;

/// <summary>What the day's list counts of the dungeons that allow so many attempts.</summary>
public sealed class AttemptTests : IDisposable
{
    private readonly Caller _ada = new();

    public AttemptTests()
    {
        Hero.SetLevel(100);
        Hero.Set(Currency.Diamonds, 10_000);
        _ada.Go();
    }

    private Hero Hero => _ada.Hero;

    public void Dispose() => _ada.Dispose();

    [Theory]
    [InlineData(UI_JUQINGFUBEN, 23101)]
    [InlineData(UI_GUIDE_ELITE_COPY, 21011)]
    [InlineData(UI_GUIDE_DIFFICULT_COPY, 22021)]
    [InlineData(UI_DAILY_DUNGEON_EXP, 44001)]
    [InlineData(UI_DAILY_DUNGEON_GOLD, 44002)]
    [InlineData(UI_GUIDE_TEAMCOPY, 42999)]
    [InlineData(UI_GUIDE_GUARD_SHENGZONG, MapTypeConst.GuardGuild_MAP)]
    [InlineData(UI_GUIDE_EXPLORATION, 95001)]
    [InlineData(UI_SURVIVE_COPY, MapTypeConst.ID_SURVIVE_DUNGEON)]
    public void One_counts_once_from_the_way_in_whether_it_is_won_or_left(int activity, uint map)
    {
        Hero.Record<Grades>().ByMap[map] = 1;
        foreach (var (count, isWon) in new[] { (1, true), (2, false) })
        {
            if (map == MapTypeConst.GuardGuild_MAP) Hero.Ask(new Request_8_35 { teammateIds = [] });
            _ada.Go(map);
            Assert.Equal(count, Counted(activity));

            if (isWon) Assert.IsAssignableFrom<Instance>(Hero.Place).Win();
            Hero.SendBack();
            _ada.Go();
            Assert.Equal(count, Counted(activity));
            _ada.World.Advance(TimeSpan.FromMinutes(2)); // explorers rest
        }
    }

    [Theory]
    [InlineData(UI_JUQINGFUBEN, 23101, 2)]
    [InlineData(UI_GUIDE_ELITE_COPY, 21011, 2)]
    [InlineData(UI_GUIDE_GUARD_SHENGZONG, MapTypeConst.GuardGuild_MAP, 1)]
    [InlineData(UI_GUIDE_EXPLORATION, 95001, 1)]
    public void Those_that_are_swept_count_too(int activity, uint map, byte times)
    {
        Hero.Record<Grades>().ByMap[map] = 3;
        _ada.Ask(Module_8.write_8_15(map, times, false));
        Assert.Equal(times, Counted(activity));
    }

    private int Counted(int activity) => Hero.Record<LivenessRules.Day>().Done.Find(done => done.id == activity)?.count ?? 0;
}
