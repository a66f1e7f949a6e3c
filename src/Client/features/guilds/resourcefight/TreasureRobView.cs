namespace com.game.module.ResourceFight;

/// <summary>Tells the rules of an event, and takes the player there.</summary>
public sealed partial class TreasureRobView : WindowView<TreasureRobView>
{
    public const string Url = "UI/ResourceFight/TreasureRobView.assetbundle";

    [Child("bgs/Sprite/Label")] private Label lbl_title;
    [Child("Label")] private Label lbl_desc;
    [Child] private Sprite icon;
    [Child] private RewardStrip rewards;
    [Child] private Button btnGo;

    private int panelId;
    private uint mapId;
    private Action? goBack;

    private uint Goal => panelId is UIGuideConst.UI_CONVOY or UIGuideConst.UI_SKY_DROP_ITEM ? MapTypeConst.FirstCityMap : mapId;

    public override string url => Url;
    public override int panelID => panelId;

    /// <param name="mapId">0 while the event is not on.</param>
    public void OpenView(int panelId, uint mapId)
    {
        this.panelId = panelId;
        this.mapId = mapId;
        goBack = null;
        OpenView();
    }

    public void OpenView(int panelId, Action goBack)
    {
        this.panelId = panelId;
        mapId = 0;
        this.goBack = goBack;
        OpenView();
    }

    /// <summary>Its sign and its rewards, as the list of the day's activities has them.</summary>
    internal static void ShowActivity(int feature, Sprite icon, RewardStrip rewards)
    {
        if (BaseDataMgr.instance.Find<SysDailyActivityVo>((uint)feature) is not { } activity) return;
        icon.SetItemIcon(activity.icon);
        rewards.Show(Rewards.OfIds(StringUtils.GetArrayStringToInt(activity.rewards)));
    }

    protected override void Init() => btnGo.onClick = _ => AutoRoad.LeaveFor(Goal, Go);

    protected override void HandleAfterOpenView()
    {
        if (BaseDataMgr.instance.Find<SysGuideLimitVo>((uint)panelId) is { } feature)
        {
            lbl_title.Text = feature.name;
            lbl_desc.Text = feature.rules;
        }
        ShowActivity(panelId, icon, rewards);
    }

    private void Go()
    {
        if (goBack != null) goBack();
        else if (mapId != 0) AutoRoad.moveTo(new RunPathVo(mapId));
        else MessageManager.ShowError(Word("TreasureRobView_200"));
        ViewManager.CloseAllView(false);
    }
}
