using com.world.bases;
using com.world.bases.consts;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.Tests.Scene.Display;

public sealed class HeadNumberTests : IDisposable
{
    private readonly Scenery _scenery = new();
    private readonly HudView _hud;
    private readonly PlayerDisplay _player;

    public HeadNumberTests()
    {
        HeadInfoItemManager.Instance.Clear();
        var eye = new SceneObject("eye") { Tag = "MainCamera" }.Add<Camera>();
        eye.Size = 4;
        eye.Transform.Position = new(2, 1, -10);
        _hud = HudView.On(new SceneObject("hudview", UIRoot.Create().Object));
        var template = SceneObject.CreateTemplate("HeadInfoItem");
        template.Add<Label>();
        HeadInfoItemPool.Instance.Init(template);
        _player = Scenery.Enter(Scenery.Player());
    }

    private string Shown => string.Join(' ', _hud.MountPoint.Children.Select(static item => item.Get<Label>()?.Text).Where(static text => text != null));

    public void Dispose() => _scenery.Dispose();

    [Fact]
    public void Few_start_at_once_the_oldest_of_too_many_never_do_and_crits_do_not_wait()
    {
        for (var i = 10; i < 24; i++) Hit($"{i}");
        Hit("99", isCrit: true);
        Assert.Equal("3_93_9", Shown);
        HeadInfoItemManager.Instance.Update();
        Assert.Equal((8, "3_93_9 3_13_2 3_13_3 3_13_4 3_13_5"), (HeadInfoItemManager.Instance.Waiting, Shown));
    }

    [Fact]
    public void Gold_adds_up_while_it_is_shown()
    {
        foreach (var amount in new[] { "+30", "+20", "+5" }) HeadInfoItemManager.Instance.ShowDropTextByTarget(_player, HeadInfoItemType.Gold, amount, true);
        HeadInfoItemManager.Instance.Update();
        Assert.Equal("t_16_+6_56_5", Shown);
    }

    [Fact]
    public void A_number_rests_after_its_time_and_when_nobody_sees_the_actor()
    {
        Hit("1");
        HeadInfoItemManager.Instance.Update();
        Scenery.Step(26);
        Assert.NotEqual("", Shown);
        Scenery.Step(6);
        Assert.Equal("", Shown);
        _player.Pos(100, 0);
        Hit("2");
        HeadInfoItemManager.Instance.Update();
        Assert.Equal("", Shown);
    }

    private void Hit(string text, bool isCrit = false) => HeadInfoItemManager.Instance.ShowHeadInfoByTarget(
        _player, isCrit ? HeadInfoItemType.Crit : HeadInfoItemType.HP, text, -1, Directions.LeftRightRand, 1, 0.5f, 38, isMe: false, isCrit: isCrit);
}
