namespace com.game.module.StormDay;

/// <summary>Tells of today's storm, and leads to its track.</summary>
[Guide(UIGuideConst.UI_STORM_DAT)]
public sealed partial class StormDayView : WindowView<StormDayView>
{
    [Child("lab_1")] private Label Lab1;
    [Child("lab_2")] private Label Lab2;
    [Child("lab_3")] private Label Lab3;
    [Child] private Button btn_go;

    public override string url => "UI/StormDay/StormDay.assetbundle";
    public override ViewType viewType => ViewType.CityView;
    public override int panelID => UIGuideConst.UI_STORM_DAT;

    private static StormDayMode Mode => StormDayMode.Instance;

    protected override void Init()
    {
        btn_go.onClick = _ =>
        {
            CloseView();
            UIGuideConst.openByUIGuideID2(Mode.GuideId);
        };
    }

    protected override void AskServer() => StormDayControl.Instance.GetInfo();

    /// <summary>A window that has outlasted its storm tells of none.</summary>
    protected override void Fill() =>
        (Lab1.Text, Lab2.Text, Lab3.Text) = Mode.StormDayList is [var storm, ..] ? (storm.name, $"{storm.value / 100}%", storm.name) : ("", "", "");
}
