/*
 * Lays out a list of entries as a grid of buttons, three to a row, and opens what the pressed one
 * stands for. Two lists share one pool of buttons: setItems adds copies until there are enough,
 * then renames and places them and hides the surplus. The node name of a button is its entry's
 * key, and Enter and GetGuideButton both rely on that. GuideOf turns the key into the guide id
 * that decides what opens.
 */
using static com.game.consts.UIGuideConst;

namespace com.game.module.main;

/// <summary>A small grid of doors to activities or to benefits. Scripts may add to both.</summary>
[InMain(MainPart.Activities), InTemplate(MainView.Template, "activity")]
public sealed partial class MainActivityListView : BaseView<MainActivityListView>
{
    private const int Columns = 3, RowHeight = 100, FrameHeight = 70;

    private readonly List<Entry> activities = [], benefits = [];
    private readonly List<Button> activityButtons = [];

    [Child("btn_qiandao")] private Button btnObj;
    [Child] private Button background;
    [Child] private Sprite ground;
    [Child] private SceneObject none;

    private sealed record Entry(string Key, string Icon, string Plate);

    /// <summary>
    /// Each call appends, so a key that is given twice gets two buttons.
    /// </summary>
    public void SetActivityImage(string key, string bgImage, string nameImage) => activities.Add(new(key, bgImage, nameImage));

    public void SetBenefitImage(string key, string bgImage, string nameImage) => benefits.Add(new(key, bgImage, nameImage));

    public void openActivityView() => setItems(activities);

    public void openBenefitView() => setItems(benefits);

    /// <summary>
    /// Hidden buttons keep the name of their last entry, so one that is not active in the world
    /// does not count.
    /// </summary>
    public Button? GetGuideButton(string name) => activityButtons.Find(button => button.Object is { ActiveInWorld: true } node && node.Name == name);

    protected override void Init()
    {
        SetActivityImage("wxt", "icon_fyb", "wangxiantai");
        SetActivityImage("dzfc", "icon_dzfc", "douzhanfachang");
        SetActivityImage("dmdb", "icon_dzfc", "douzhanfachang");
        // The button from the template is the first in the pool and the pattern for the copies.
        Take(btnObj);
        background.onClick += _ => CloseView();
    }

    private void setItems(List<Entry> entries)
    {
        // Comes first, because the copies below need the button and the root that an initialised
        // view has.
        OpenView();
        while (activityButtons.Count < entries.Count) Take(SceneObject.Copy(btnObj.Object, gameObject).Get<Button>()!);
        none.SetActive(entries.Count == 0);
        // The division rounds up: 4 entries give (4 + 2) / 3 = 2 rows and a height of 270. An
        // empty list still gets one row, 170 high, for the node that says there is nothing.
        ground.Height = FrameHeight + RowHeight * Math.Max(1, (entries.Count + Columns - 1) / Columns);
        foreach (var (i, button) in activityButtons.Index())
        {
            button.SetActive(i < entries.Count);
            if (i >= entries.Count) continue;
            var (key, icon, plate) = entries[i];
            button.Object.Name = key;
            // Index 4 is column 1 of row 1, which puts it at x = 80 - 90 = -10 and y = -100 + 88.5
            // = -11.5.
            button.Transform.LocalPosition = new(80 * (i % Columns) - 90, -RowHeight * (i / Columns) + 88.5f, 0);
            button.Object.Get<Label>("label")!.Text = GuideOf(key) == 0 ? "" : Word($"ActivityList.{key}");
            MainView.Instance.SetFuncIcon(button, icon + "_2", icon + "_1", plate);
        }
    }

    private void Take(Button button)
    {
        button.onClick = Enter;
        activityButtons.Add(button);
    }

    private void Enter(SceneObject button)
    {
        // The other windows are closed before the new one opens, or it would be caught by this
        // call too.
        ViewManager.CloseAllView(false);
        var guide = GuideOf(button.Name);
        if (guide == UI_GUIDE_SIGN)
        {
            if (OpenLevelLimitManager.CheckOpenState(guide, true)) LoginAwardView.Instance.OpenView();
        }
        else if (guide == UI_GUIDE_DAILY_WELFARE) DailyGoalView.Instance.OpenView();
        else if (guide != 0) openByUIGuideID2(guide);
        CloseView();
    }

    /// <summary>
    /// A key that is not listed gives 0: its button has no caption, and a press opens nothing but
    /// still closes the grid.
    /// </summary>
    private static int GuideOf(string key) => key switch
    {
        "qd" => UI_GUIDE_SIGN,
        "dzfc" => UI_GUIDE_ADVENTURE,
        "wxt" => UI_GUIDE_CLIMB_TOWER,
        "dmdb" => UI_GUIDE_EXPLORATION,
        "youjian" => UI_GUIDE_MAIL,
        "phb" => UI_GUIDE_RANK,
        "dljl" => UI_GUIDE_LOGIN_AWARD,
        "mrfl" => UI_GUIDE_DAILY_WELFARE,
        "fyb" => UI_GUIDE_ARENA,
        _ => 0,
    };
}
