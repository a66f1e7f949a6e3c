using com.game.module.Map;

namespace com.game.module.Activities;

/// <summary>Tells for a few seconds that an activity has begun, and leads there.</summary>
public sealed partial class ActivityOpenHintView : BaseView<ActivityOpenHintView>, ICard, IEndsWithMap
{
    private const float Seconds = 10;

    [Child("btn_queding")] private Button btn_go;
    [Child("title/label")] private Label title_name;
    [Child] private Sprite icon;
    [Child("icon/effectBackground")] private Sprite effect_background;

    private SysDailyActivityVo activity = new();
    private Func<bool>? isOn;

    public override string url => "UI/ActivityOpen/ActivityOpenHintView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;

    /// <summary>It waits for its turn, as long as the hero is in a dungeon. The activity that has begun last is the one to tell of.</summary>
    public void OpenTheView(SysDailyActivityVo vo, Func<bool>? isOn = null)
    {
        if (MapView.Existing is { IsOpened: true } || MapParser.Instance.MapVo == null) return;
        activity = vo;
        this.isOn = isOn;
        OpenView();
    }

    public override void OpenView()
    {
        if (isOn?.Invoke() != false) base.OpenView();
    }

    protected override void Init() => btn_go.onClick = _ => Go();

    protected override void HandleAfterOpenView()
    {
        title_name.Text = activity.name;
        icon.SetItemIcon(activity.icon);
        effect_background.SpriteName = UIUtils.getItemFrameNameByColor2(activity.color);
        WhileOpen.After(Seconds, CloseView);
    }

    /// <summary>It would lie on the window that the player has opened meanwhile, perhaps that of the very activity.</summary>
    public override void Update()
    {
        if (ViewManager.IsReading || isOn?.Invoke() == false) CloseView();
    }

    private void Go()
    {
        ViewManager.CloseAllView(force: false);
        if (MapParser.Instance.MapVo is { type: MapTypeConst.COPY_MAP }) MessageManager.Show(Word("ActivityOpenHintView_100"));
        else if (activity.id == UIGuideConst.UI_STAR_MAZE_CHALLENGE_MMO) StarMazeActivityView.Instance.OpenView();
        else ExperienceMode.Instance.OpenExperieItem(activity.id);
    }
}
