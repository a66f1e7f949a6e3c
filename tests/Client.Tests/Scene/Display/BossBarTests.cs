using com.world.bases;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.Tests.Scene.Display;

public sealed class BossBarTests
{
    private readonly UIBloodBarNew _bar;

    public BossBarTests()
    {
        Headless.Start();
        var root = new SceneObject("bar", UIRoot.Create().Object);
        _bar = root.Add<UIBloodBarNew>();
        _bar.foregroundWidget = Part("front");
        _bar.backgroundWidget = Part("back");
        _bar.thumb = Part("thumb");
        App.Step();

        Sprite Part(string name) => new SceneObject(name, root).Add<Sprite>();
    }

    [Theory]
    [InlineData(0, "hp1", "")]
    [InlineData(1, "hp8", "")]
    [InlineData(2, "hp3", "hp8")]
    [InlineData(6, "hp1", "hp6")]
    [InlineData(7, "hp8", "hp7")]
    [InlineData(11, "hp6", "hp5")]
    public void The_layers_come_again_in_their_colours(int left, string front, string back)
    {
        _bar.SetValue("", "", 0.5f, 0.6f, left, 1, 0, 0);
        Assert.Equal((front, back), (_bar.foregroundWidget!.SpriteName, _bar.backgroundWidget!.Enabled ? _bar.backgroundWidget.SpriteName : ""));
    }

    [Fact]
    public void Only_the_newest_loss_shows_and_a_new_layer_at_once()
    {
        _bar.SetValue("", "", 0.9f, 1, 3, 1, 0, 0);
        _bar.SetValue("", "", 0.5f, 0.6f, 3, 1, 0, 0);
        Assert.Equal(1, _bar.value);
        App.Step();
        Assert.Equal((0.5f, 0.6f, true), (_bar.value, _bar.thumb!.DrawRegion.Z, _bar.thumb.Object.ActiveSelf));
        _bar.SetValue("", "", 0.4f, 0.5f, 3, 1, 0, 0);
        _bar.SetValue("", "", 1, 0, 2, 1, 0, 0);
        Assert.Equal(1, _bar.value);
        for (var i = 0; i < 12; i++) App.Step();
        Assert.Equal((1f, false), (_bar.value, _bar.thumb.Object.ActiveSelf));
    }
}
