/*
 * Shows the wing track in the shared AdvanceWindow and lets the player put on or take off the look
 * of the stage being viewed. OpenView notes the kind of view, ShowFigure dresses the hero
 * accordingly, and OnLookClick sends the choice to WingControl. Stage numbers become looks through
 * LookOf, on which the caption, the figure and the click all depend. The button and the notice at
 * the end are ways into the window.
 */
namespace com.game.module.Wings;

public enum WingViewType { Advanced, Awaken, Change }

/// <summary>The wings on the player's back.</summary>
public sealed partial class WingView : AdvanceWindow<WingView>
{
    public const string Template = "UI/Wing/WingView.assetbundle";

    /// <summary>
    /// The star the figure wears in the Awaken view, whatever the player has reached.
    /// </summary>
    private const byte AwakenedStar = 10;

    [Child("WingUpAlert")] private SceneObject alert;

    private WingViewType subViewType;

    public override string url => Template;
    public override int panelID => UIGuideConst.UI_GUIDE_WING;

    protected override IAdvanceTrack Track => WingNewMode.Instance;

    /// <summary>Later stages have higher ids.</summary>
    protected override string? LookCaption => IsWorn ? "ShenBingView_1300" : Look > LookOf(Shown.Stage) ? null : "ShenBingView_1400";

    /// <summary>
    /// Follows the stage being viewed, which may differ from the player's own stage in Shown.
    /// </summary>
    private uint Look => LookOf(Viewed);
    private bool IsWorn => Look == MeVo.instance.WingId;

    public void OpenView(WingViewType subViewType)
    {
        // Set before opening, because ShowFigure reads it to choose the star.
        this.subViewType = subViewType;
        OpenView();
    }

    public void ChangeWing(uint wingId, byte star)
    {
        // Without a figure only the button is refreshed. Its caption compares the look with what
        // the player wears, so it has to follow each change.
        figure.Display?.ChangeWing(wingId, star);
        ShowLookButton();
    }

    [Guide(UIGuideConst.UI_GUIDE_WING), Guide(UIGuideConst.UI_WING_AWAKEN)]
    private static void Lead(int guide, object? _) => Instance.OpenView(guide == UIGuideConst.UI_WING_AWAKEN ? WingViewType.Awaken : WingViewType.Advanced);

    protected override AdvanceBox NewBox(SceneObject root) => new(root, Track, new("WingView_1600", "WingView_1700", "WingView_2000"));

    protected override void Init()
    {
        base.Init();
        // The alert's template lies inside this window, so it gets its host here, once the
        // window's own parts are ready.
        WingUpAlert.Instance.HostIn(alert);
        alert.SetLayer(Layers.TopUI);
    }

    protected override void ShowFigure()
    {
        // The hero is built only once; later calls just change the wings on the figure that stands
        // there.
        if (figure.Display == null) figure.ShowHero(weapon: 0, Look, RoleDisplay.Unarmed);
        ChangeWing(Look, subViewType == WingViewType.Awaken ? AwakenedStar : WingMode.Instance.GetWingStar(Look));
    }

    protected override void OnLookClick()
    {
        // 0 instead of a stage takes off the wings now worn.
        if (IsWorn) WingControl.Instance.request9(0);
        else if (BaseDataMgr.instance.GetDataListByType<SysWingGrowVo>().FindLast(row => row.wing == Look) is { } owner)
        {
            Browse(owner.level);
            WingControl.Instance.request9((byte)owner.level);
            ClosetControl.Instance.request1(ClosetDataType.all); // wings of the wardrobe have come off
        }
    }

    protected override void OpenTalentTip(TrackStage stage) => ZizhitipsView.Instance.OpenView(stage.TalentPill);
    /// <summary>
    /// The growth tip also needs the first talent pill, so the stage must have at least one.
    /// </summary>
    protected override void OpenGrowthTip(TrackStage stage) => GrowuptipsView.Instance.OpenView(stage.GrowthPill, stage.TalentPill[0]);
    protected override void OpenSkillTip(uint skill, int pos) => SkilltipsView.Instance.OpenView(skill, pos);

    /// <summary>
    /// Stage 1 is index 0. Stage 0 or one beyond the list gives look 0.
    /// </summary>
    private static uint LookOf(int level) => WingNewMode.Instance.WingAdvancedIdList.ElementAtOrDefault(level - 1);
}

internal sealed class WingButton() : MenuButton(MenuEntry.btn_wing)
{
    protected override void Open()
    {
        // With no looks loaded the window would have nothing to show, so the player gets a message
        // instead.
        if (WingNewMode.Instance.WingAdvancedIdList is []) MessageManager.Show(Word("RoleView_2300"));
        else base.Open();
    }
}

internal sealed class WingNotice() : NoticeButton(Notice.WingTips)
{
    protected override bool IsWanted => WingNewMode.Instance.ShowQiPao;

    protected override void Open() => WingNewMode.Instance.OpenPanel();
}
