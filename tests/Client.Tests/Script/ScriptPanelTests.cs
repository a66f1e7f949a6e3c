using com.game.manager;
using com.game.module.Hotfix;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;
using Lanternvale.Tests.Framework;

namespace Lanternvale.Tests.Script;

public class ScriptPanelTests
{
    [Fact]
    public void A_script_opens_its_own_panel_and_closes_it()
    {
        using var game = new Game();
        Scripts.Start();
        const string address = "UI/Script/Tea.assetbundle";
        var template = SceneObject.CreateTemplate("Tea");
        template.Add<Panel>();
        SceneObject.CreateTemplate("title").SetParent(template);
        Files.Write(address, new BundleWriter(address).Add(template).ToArray());
        AssetManager.Instance.StartQueue();

        Scripts.Run("class 'LuaRuntime'.OpenViewByLua('Tea')");
        game.StepUntil(() => Steps() is "init Tea title listen open", "the open panel");
        Assert.True(LuaRuntime.ViewIsOpened("Tea"));

        Scripts.Run("class 'LuaRuntime'.OpenViewByLua('Tea'); class 'LuaRuntime'.CloseViewByLua('Tea')");
        Assert.False(LuaRuntime.ViewIsOpened("Tea"));
        Assert.Equal("init Tea title listen open listen open close deaf destroy", Steps());
        Assert.Empty(game.Errors);
    }

    private static object? Steps() => Scripts.Eval("table.concat(steps or {}, ' ')");
}
