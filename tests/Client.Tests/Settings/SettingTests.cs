/*
 * Checks the system settings: how they are stored for each role, what they let the player pick up,
 * and how two windows show and change them. SystemSettingMode is a singleton that stores values
 * under the current role, so NewRole sets the id first, then clears the mode and reads. Tests with
 * windows open a Screen, let time pass until the window is up, and then tap or set its controls.
 */
using com.game;
using com.game.manager;
using com.game.module.SystemSetting;
using com.game.Public.core;
using com.game.vo;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;
using Lanternvale.ProtocolMirror;
using Lanternvale.Tests.Framework;
using Lanternvale.Tests.Ui;

namespace Lanternvale.Tests.Settings;

public class SettingTests
{
    private static SystemSettingMode Mode => SystemSettingMode.Instance;

    /// <summary>As for a role that has never played on this device.</summary>
    private static void NewRole(ulong id)
    {
        MeVo.ClearInstance();
        MeVo.instance.Id = id;
        Mode.Clear();
        Mode.ReadSystemSettingFromLocal();
    }

    [Fact]
    public void Settings_are_kept_for_each_role_and_the_quality_for_all()
    {
        using var game = Screen.Open();
        NewRole(71);
        Assert.Equal((50u, 70u, 0.7f, 0.7f), (Mode.SceneVolumn, Mode.EffectVolumn, Mode.AutoEatHpPer, Mode.AutoEatMpPer));
        Assert.Equal((true, true, false, 3), (Mode.sysAutoTaskAI, Mode.sysAutoPickWhite, Mode.AutoBuyHp, Mode.sysAutpPopup_Select));

        Mode.EffectVolumn = 35;
        // Shares are kept as whole percents, so 0.354 comes back as 0.35.
        Mode.AutoEatHpPer = 0.354f;
        Mode.AutoBuyHp = true;
        Mode.GameQuality = SystemSettingMode.GAME_QUALITY_GOOD;
        Mode.SaveSystemSettingToLocal();
        // The mode is cleared for the second role, so the quality it shows must come from storage,
        // while the other values fall back to their defaults.
        NewRole(72);
        Assert.Equal((70u, 0.7f, false, SystemSettingMode.GAME_QUALITY_GOOD), (Mode.EffectVolumn, Mode.AutoEatHpPer, Mode.AutoBuyHp, Mode.GameQuality));
        MeVo.instance.Id = 71;
        Mode.ReadSystemSettingFromLocal();
        Assert.Equal((35u, 0.35f, true), (Mode.EffectVolumn, Mode.AutoEatHpPer, Mode.AutoBuyHp));
    }

    /// <summary>
    /// "wanted" switches on one setting and leaves the other five off; the empty text leaves all
    /// six off. The pairs mark the borders: with "simple", quality 2 is taken and 3 is not, and
    /// with "other", item 100055 is taken as type 5 but not as type 20.
    /// </summary>
    [Theory]
    [InlineData(900003, 1, 99, "", true)] // gold is always welcome
    [InlineData(100130, 1, 20, "special", true)]
    [InlineData(100130, 1, 20, "potions", true)]
    [InlineData(100130, 1, 20, "other", false)]
    [InlineData(100055, 1, 20, "other", false)]
    [InlineData(100055, 1, 5, "other", true)]
    [InlineData(10001, 2, 1, "simple", true)]
    [InlineData(10001, 3, 1, "simple", false)]
    [InlineData(10001, 5, 1, "better", true)]
    [InlineData(10001, 5, 1, "orange", true)]
    [InlineData(10001, 4, 1, "orange", false)]
    public void Only_what_is_wanted_is_picked_up(int id, int quality, int type, string wanted, bool isTaken)
    {
        // A separate instance, so the settings shared by the other tests stay as they are.
        var mode = new SystemSettingMode
        {
            sysAutoPickWhite = wanted == "simple", sysAutoPickBlue = wanted == "better", sysAutoPickGold = wanted == "orange", sysAutoPickEat = wanted == "potions",
            sysAutoPick = wanted == "special", sysAutoPickOther = wanted == "other",
        };
        Assert.Equal(isTaken, mode.SysAutoPickCheck(quality, id, type));
    }

    [Fact]
    public void Lines_are_counted_from_one_in_the_order_of_their_numbers()
    {
        using var game = Screen.Open();
        var outbox = new Outbox();
        AppNet.gameNet = outbox;
        // Sorted, the lines are 3, 7 and 12 and are labelled 1, 2 and 3. The player is on 7, so
        // the second entry sends nothing and the third asks for 12, the line's number and not its
        // label.
        Mode.MyMap_instance = [12, 3, 7];
        Mode.My_instance = 7;
        FenXianView.Instance.OpenView();
        game.Pass(0.3f);
        // Only active children count as lines.
        var lines = FenXianView.Instance.FindChild("fenxian/scrollview/grid")!.Children.Where(child => child.ActiveSelf).ToArray();
        Assert.Equal(["000 1", "001 2", "002 3"], lines.Select(line => $"{line.Name} {line.Get<Label>("label")!.Text.Trim()}"));

        game.Tap(lines[1].Get<Button>()!); // here already
        Assert.Empty(outbox.Sent);
        game.Tap(lines[2].Get<Button>()!);
        Assert.Equal(12u, Assert.IsType<Request_4_33>(Assert.Single(outbox.Sent)).instance);
        FenXianView.Instance.CloseView();
    }

    [Fact]
    public void The_window_shows_applies_and_keeps_the_settings()
    {
        using var game = Screen.Open();
        NewRole(73);
        // Starts one level below what automatic buying needs, so that the refusal can be tested
        // before the permission.
        MeVo.instance.vip = 1;
        SystemSettingNewView.Instance.OpenView();
        game.Pass(0.3f);
        T Find<T>(string path) where T : Component => SystemSettingNewView.Instance.FindInChild<T>(path)!;

        var music = Find<Toggle>("window/window/chkMusic");
        Assert.Equal((true, 50u), (music.Value, Mode.SceneVolumn));
        game.Tap(music);
        Assert.Equal(0u, Mode.SceneVolumn);

        game.Tap(Find<Toggle>("tab/tog_onhook"));
        game.Pass(0.1f);
        Assert.False(SystemSettingView.Instance.gameObject!.ActiveInWorld);
        var health = Find<Slider>("onhook/scrollView/grids/item1/sliderhp");
        Assert.Contains("70%", health.Object.Get<Label>("lab_name")!.Text);
        // The slider's full value is held to 0.99, so the share never reaches the whole.
        health.Value = 1;
        Assert.Equal(0.99f, Mode.AutoEatHpPer);

        var buys = Find<Toggle>("onhook/scrollView/grids/item3/tog_autoBuyHp");
        buys.Value = true;
        // The refused toggle jumps back by itself, and neither it nor the setting stays on; the
        // message names the level needed.
        Assert.Equal((false, false), (buys.Value, Mode.AutoBuyHp)); // not for everybody
        Assert.Contains("VIP 2", MessageManager.CurItem!.Object.Get<Label>("ContentLabel")!.Text);
        MeVo.instance.vip = 2;
        buys.Value = true;
        Assert.True(Mode.AutoBuyHp);

        SystemSettingNewView.Instance.CloseView();
        // Reading again after closing replaces the values in memory by the stored ones, which
        // shows that the window saved them without a separate call.
        Mode.ReadSystemSettingFromLocal();
        Assert.Equal((0u, 0.99f, true), (Mode.SceneVolumn, Mode.AutoEatHpPer, Mode.AutoBuyHp));
    }
}
