/*
 * Checks from which level a feature is open, and when the player is told that it is not. The rows
 * go into the shared BaseDataMgr, and hints are counted by listening to the log.
 */
using com.game.data;
using com.game.manager;
using com.game.vo;
using Lanternvale.Engine;

namespace Lanternvale.Tests.Data;

public class OpenLevelTests
{
    [Fact]
    public void Features_open_at_their_level()
    {
        Headless.Start(); // messages without a template go to the log
        // The second row has key 42 but ID 43, so feature 42 counts as having no limit.
        BaseDataMgr.instance.init(BaseDataMgrTests.Store(
            new SysGuideLimitVo { unikey = 41, ID = 41, lvl = 30 }, new SysGuideLimitVo { unikey = 42, ID = 43, lvl = 30 }).data!);
        var tips = 0;
        // Errors are left out, so only the hints are counted.
        void Count(string text, string stack, LogKind kind) => tips += kind == LogKind.Error ? 0 : 1;
        Log.Written += Count;

        MeVo.instance.Level = 29;
        Assert.False(OpenLevelLimitManager.CheckOpenState(41, isShowTips: false));
        Assert.Equal(0, tips);
        Assert.False(OpenLevelLimitManager.CheckOpenState(41, isShowTips: true));
        // The answer has the opposite sense of CheckOpenState: true means still locked. It also
        // gives a hint, the second one.
        Assert.True(OpenLevelLimitManager.checkLeveByGuideLimitID(41, 29));
        Assert.Equal(2, tips);

        MeVo.instance.Level = 30;
        Assert.True(OpenLevelLimitManager.CheckOpenState(41, isShowTips: true));
        Assert.False(OpenLevelLimitManager.checkLeveByGuideLimitID(41, 30));
        Assert.Equal(30, OpenLevelLimitManager.GetOpenLevel(41));

        MeVo.instance.Level = 1;
        foreach (var withoutLimit in new[] { 42, 99 })
        {
            Assert.True(OpenLevelLimitManager.CheckOpenState(withoutLimit, isShowTips: true));
            Assert.Equal(0, OpenLevelLimitManager.GetOpenLevel(withoutLimit));
        }
        Assert.Empty(BaseDataMgr.instance.nullTable); // a feature without a gate is no missing row
        Assert.Equal(2, tips);
        // The log outlives the test and would keep calling this counter.
        Log.Written -= Count;
    }
}
