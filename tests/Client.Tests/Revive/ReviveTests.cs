/*
 * Runs the revive window with a clock moved by hand and checks which Request_3_20 goes out, by
 * itself or after the player's taps. Open rebuilds the singletons that the window reads (purse,
 * bag, settings, map) and puts an Outbox in place of the connection, so a test calls it before it
 * touches any of them. The tests then open the window, let time pass and look at what the outbox
 * has caught.
 */
using com.game;
using com.game.consts;
using com.game.data;
using com.game.manager;
using com.game.module.Goods;
using com.game.module.Revive;
using com.game.module.SystemSetting;
using com.game.vo;
using com.world.bases;
using Lanternvale.Engine.UI;
using Lanternvale.ProtocolMirror;
using Lanternvale.Tests.Data;
using Lanternvale.Tests.Framework;
using Lanternvale.Tests.Ui;
using PCustomDataType;

namespace Lanternvale.Tests.Revive;

public class ReviveTests
{
    /// <summary>What is sent by itself: who can pay gets up after five seconds, the others are taken to safety after eight.</summary>
    [Theory]
    [InlineData(0, 0, 0, "after 6 s: revive 1")]
    [InlineData(1, 0, 20, "after 6 s: revive 1")]
    [InlineData(1, 1, 0, "after 6 s: revive 2")]
    [InlineData(0, 1, 0, "after 6 s: revive 1")] // what costs nothing needs no scroll
    [InlineData(1, 0, 10, "after 9 s: revive 4")]
    [InlineData(7, 0, 49, "after 9 s: revive 4")] // the last price holds on
    public void The_hero_gets_up_alone(int before, ushort scrolls, uint diamonds, string sent)
    {
        using var game = Open(scrolls, diamonds, out var outbox);
        // Has to follow Open, which switches this setting off.
        SystemSettingMode.Instance.sysAutoRevive = true;
        ReviveView.Instance.OpenView(before);

        game.Pass(4.5f);
        Assert.Empty(outbox.Sent);
        // The clock goes from 4.5 s to 6 s and then to 9 s, so each deadline is passed by one
        // second. With one earlier revival and 10 diamonds the price is 20: nothing is sent by 6
        // s, and type 4 is found at 9 s.
        foreach (var seconds in (int[])[6, 9])
        {
            game.Pass(seconds == 6 ? 1.5f : 3);
            // The pattern wants exactly one request, so a second one sent in the same span also
            // ends in the failure below.
            if (outbox.Sent is not [Request_3_20 request]) continue;
            Assert.Equal(sent, $"after {seconds} s: revive {request.type}");
            return;
        }
        Assert.Fail("nothing was sent");
    }

    [Fact]
    public void Diamonds_are_asked_for_first()
    {
        using var game = Open(scrolls: 0, diamonds: 100, out var outbox);
        ReviveView.Instance.OpenView(1);
        game.Pass(0.3f);
        var here = ReviveView.Instance.FindInChild<Button>("btn_queding")!;
        Assert.Equal("20", here.Object.Get<Label>("cost/lab_num")!.Text);
        game.Tap(here);
        game.Pass(0.3f);
        Assert.Empty(outbox.Sent);
        game.Tap(com.game.module.Confirm.ConfirmMgr.Instance.CurrentConfirmView!.btnOk);
        Assert.Equal(1, Assert.IsType<Request_3_20>(Assert.Single(outbox.Sent)).type);
    }

    private static Game Open(ushort scrolls, uint diamonds, out Outbox outbox)
    {
        var game = Screen.Open();
        BaseDataMgr.instance.init(BaseDataMgrTests.Store(new SysItemVo { unikey = GoodsConst.DIAM_GOODS_ID }).data!);
        AppNet.gameNet = outbox = new();
        MeVo.ClearInstance();
        MeVo.instance.diamond = diamonds;
        GoodsMode.Instance.AllDic.Clear();
        if (scrolls > 0) GoodsMode.Instance.AllDic[1] = new PGoods { id = 1, goodsId = GoodsConst.FUHUO_GOODS_ID, count = scrolls };
        SystemSettingMode.Instance.sysAutoRevive = false;
        // The number of earlier revivals picks the price: 0 is free, 1 costs 20, and from 2 on it
        // is 50, which is why 49 diamonds are too few after 7.
        MapParser.Instance.MapVo = new() { type = MapTypeConst.WILD_BOSS_MAP, subtype = 1, revive = 8, revive_cost = [0, 20, 50] };
        return game;
    }
}
