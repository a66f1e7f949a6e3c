/*
 * Checks four things apart from each other: what opening a guide id does, the request that a guide
 * sends for a task, how a box of words moves off an obstacle, and when rebirth is announced.
 * Opening a guide ends either in a Go handler, which appends to the static _went, or in a walk
 * whose target AutoRoad keeps. The constructor registers the handlers of this assembly, so they
 * are known before any test opens a guide.
 */
using com.game;
using com.game.consts;
using com.game.data;
using com.game.module.Guide;
using com.game.vo;
using com.world.bases;
using Lanternvale.Engine.UI;
using Lanternvale.ProtocolMirror;
using Lanternvale.Tests.Framework;

namespace Lanternvale.Tests.Model;

public class GuideTests
{
    private const int Followed = -5, Bare = -6, AtNpc = -8;
    private static string _went = "";

    /// <summary>
    /// xUnit builds a new instance for each case, so this runs repeatedly; the expected text still
    /// holds each handler's output once.
    /// </summary>
    public GuideTests() => Guides.Register(typeof(GuideTests).Assembly);

    [Guide(Followed), Guide(AtNpc)]
    private static void Go(int id, object? otherData) => _went += $"{id}:{otherData} ";

    [Guide(Bare)]
    private static void Go() => _went += "bare ";

    [Fact]
    public void Features_lead_to_themselves_or_to_their_npc()
    {
        // The key is unsigned, so -8 has to wrap to 4294967288 to be found again. Both AtNpc and
        // Bare get an npc here.
        using var stage = new Stage(
            new SysGuideLimitVo { unikey = unchecked((uint)AtNpc), start_npc = 100002 }, new SysNpcVo { unikey = 100002, mapid = 10001 },
            new SysGuideLimitVo { unikey = unchecked((uint)Bare), start_npc = 100003 }, new SysNpcVo { unikey = 100003, mapid = 10001 });
        _went = "";
        UIGuideConst.openByUIGuideID(Followed, 3);
        // openByUIGuideID2 runs the handler even though Bare has an npc row. In the same way -8
        // first walks to 100002 and then, through the second method, runs Go. Nothing is
        // registered for -7, which leaves no trace.
        UIGuideConst.openByUIGuideID2(Bare);
        UIGuideConst.openByUIGuideID(-7);
        UIGuideConst.openByUIGuideID(AtNpc);
        UIGuideConst.openByUIGuideID2(AtNpc);
        Assert.Equal(("-5:3 bare -8: ", "100002"), (_went, AutoRoad.targetPoint?.targetID));

        // While the player follows a team, the guide neither runs its handler nor changes the
        // target to 100003.
        Stage.Me.TeamFollowState = true;
        UIGuideConst.openByUIGuideID(Bare);
        Assert.Equal(("-5:3 bare -8: ", "100002"), (_went, AutoRoad.targetPoint?.targetID));
    }

    /// <summary>Scripts count in 64 bits.</summary>
    [Theory]
    [InlineData(7)]
    [InlineData(7L)]
    public void A_guide_challenges_the_npc_of_a_task(object task)
    {
        using var stage = new Stage();
        var outbox = new Outbox();
        AppNet.gameNet = outbox;
        UIGuideConst.openByUIGuideID(UIGuideConst.UI_TIAO_ZHAN_NPC);
        Assert.Empty(outbox.Sent);
        // The task arrives boxed as an int or a long. Unboxing needs the exact type, so a plain
        // cast to either one would throw for the other.
        UIGuideConst.openByUIGuideID(UIGuideConst.UI_TIAO_ZHAN_NPC, task);
        var request = Assert.IsType<Request_6_22>(Assert.Single(outbox.Sent));
        Assert.Equal((1ul, 7u), (request.roleId, request.taskId));
    }

    /// <summary>A box of 100 by 40 in the middle of a screen of 400 by 200, and what stands in its way.</summary>
    [Theory]
    [InlineData(0, 0, 60, -10, 80, 10)]
    [InlineData(-16, 0, 40, -60, 90, 60)]
    [InlineData(0, 21, -150, -60, 150, -5)]
    [InlineData(126, 0, -190, -90, 70, 90)]
    [InlineData(0, 0, -190, -90, 190, 90)]
    public void Words_step_aside_by_the_shortest_way(float x, float y, float left, float bottom, float right, float top) => Assert.Equal(new(x, y),
        FreePlace.WayTo(new(new(-50, -20, 0), new(50, 20, 0)), [Bounds.None, new(new(left, bottom, 0), new(right, top, 0))], new(400, 200)) ?? default);

    /// <summary>
    /// The level to reach grows by 150 with each rebirth: 150, 300, 450. Gold 10 and power 20 just
    /// meet row 0, fall one gold short of row 1, and there is no row 2 to pay for.
    /// </summary>
    [Theory]
    [InlineData(149, 0, false, false)]
    [InlineData(150, 0, true, true)]
    [InlineData(150, 1, false, false)]
    [InlineData(300, 1, true, false)]
    [InlineData(450, 2, true, false)]
    public void Rebirth_is_announced(int level, int rebirths, bool isAtTop, bool canAfford)
    {
        using var stage = new Stage(new SysRoleRebirthVo { unikey = 0, gold = 10, power = 20 }, new SysRoleRebirthVo { unikey = 1, gold = 11 });
        Stage.Me.Level = level;
        Stage.Me.RebirthLevel = rebirths;
        Stage.Me.gold = 10;
        Stage.Me.FightPoint = 20;
        Assert.Equal((isAtTop, canAfford), (RoleRebornMode.Instance.ShowTips, RoleRebornMode.Instance.ShowReborenTips));
        Assert.Equal(1, RoleRebornMode.Instance.RebornMax);
    }
}
