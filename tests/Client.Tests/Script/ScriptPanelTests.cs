/*
 * Follows one panel written in Lua through its life, from opening over a server reply to its
 * destruction. A template bundle is written where the script's BaseLuaViewGetVariables will look
 * for it, so this must happen before the panel is opened. The script notes each callback in
 * "steps", which the test compares at the end.
 */
using com.game.manager;
using com.game.module.Hotfix;
using com.game.module.test;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;
using Lanternvale.Tests.Framework;

namespace Lanternvale.Tests.Script;

public class ScriptPanelTests
{
    [Fact]
    public void A_script_panel_opens_shows_what_its_own_message_brings_and_closes()
    {
        using var game = new Game();
        Scripts.Start();
        InstallTemplate("UI/Script/Tea.assetbundle");
        game.Connect();
        game.StepUntil(() => BaseLuaControl.Existing != null, "the script control");

        Scripts.Run("class 'LuaRuntime'.OpenViewByLua('Tea')");
        game.Answer("3_7", new Proto.RoleChangeNameMsg_3_7 { id = 7, newName = "tea" });
        game.StepUntil(() => Scripts.Eval("title and title.Text ~= '' and title.Text == heard.msg.newName") is true, "the reply in the panel");
        Assert.True(LuaRuntime.ViewIsOpened("Tea"));

        // Opening a panel that is open repeats "listen" and "open" but not "init"; closing it then
        // runs close, deaf and destroy in that order.
        Scripts.Run("class 'LuaRuntime'.OpenViewByLua('Tea'); class 'LuaRuntime'.CloseViewByLua('Tea')");
        Assert.False(LuaRuntime.ViewIsOpened("Tea"));
        Assert.Equal("init Tea listen open listen open close deaf destroy", Scripts.Eval("table.concat(steps, ' ')"));
    }

    private static void InstallTemplate(string address)
    {
        var template = SceneObject.CreateTemplate("Tea");
        template.Add<Panel>();
        var title = SceneObject.CreateTemplate("title");
        title.SetParent(template);
        title.Add<Label>();
        Files.Write(address, new BundleWriter(address).Add(template).ToArray());
        AssetManager.Instance.StartQueue();
    }
}
