namespace com.game.module.Community;

/// <summary>Reports a moment, with one of the reasons on offer.</summary>
public sealed partial class CommunityReportView : WindowView<CommunityReportView>
{
    [Child] private Button btn_cancel, btn_report;
    [Child("togs/{0}", 4)] private Toggle[] togs;
    [Child("desc")] private TextInput inputDesc;
    [Child("title")] private Label labTitle;

    private PZoneMoment zoneMoment = new();

    public override string url => "UI/Community/CommunityReportView.assetbundle";

    public void OpenView(PZoneMoment zone)
    {
        zoneMoment = zone;
        OpenView();
    }

    protected override void Init()
    {
        btn_cancel.onClick = _ => CloseView();
        btn_report.onClick = _ => OnReport();
    }

    protected override void HandleAfterOpenView() => labTitle.Text = $"[5b3818]{Word("CommunityReportView_200")}{MomentCard.Named(zoneMoment.name, zoneMoment.servId)}";

    private void OnReport()
    {
        CommunityControl.Instance.ReportMoments(zoneMoment.id, (byte)Math.Max(0, Array.FindIndex(togs, static reason => reason.Value)), inputDesc.Text);
        CloseView();
    }
}
