/*
 * Leads from the festival's window to the common dungeons, closing the window first.
 */
namespace com.game.module.Festival;

/// <summary>Tells when dungeons count twice, and leads to them.</summary>
[InTemplate(HolidayCelebrationsView.Template, "copyDouble")]
public sealed partial class CopydoubleView() : FestivalPage(FestivalTab.DoubleDungeons, "copyDouble")
{
    [Child] private Button btn_go;

    /// <summary>
    /// Whether it runs follows from the table and the clock, so there is no update to wait for; the
    /// window checks it on opening.
    /// </summary>
    public override (IMode, int)? Report => null;
    public override bool Runs => HolidayCelebrationsMode.DungeonsAreDoubled;

    protected override void Init() => btn_go.onClick = static _ =>
    {
        HolidayCelebrationsView.Instance.CloseView();
        CopyMainView.Instance.OpenNavView(UIGuideConst.UI_JUQINGFUBEN, CopyType.Common);
    };
}
