/*
 * Opens the couple's window on one of three pages. OpenDetailView stores the page before opening,
 * because HandleAfterOpenView reads it to choose the page and to request the copy page's data. The
 * ring view is placed in its slot by Init and is closed together with the window.
 */
namespace com.game.module.marry;

/// <summary>The couple's window. Of its pages only the ring's stands so far; it has no tabs yet.</summary>
[Unbuilt]
public sealed partial class MarryLifeView : BaseView<MarryLifeView>
{
    public const string Template = "UI/MarryLifeView/MarryLifeView.assetbundle";

    [Child] private Button btnClose;
    [Child("right/ring")] private SceneObject ring;

    private NAVIGATION_TYPE shown = NAVIGATION_TYPE.NAV_Ring;

    public override string url => Template;
    public override ViewLayer layerType => ViewLayer.MiddleLayer;
    public override bool isDestroy => true;

    public void OpenDetailView(NAVIGATION_TYPE page)
    {
        shown = page;
        // The ring page opens only if its own view agrees; the other pages open without that
        // check.
        if (page != NAVIGATION_TYPE.NAV_Ring || LoveRingView.Instance.CheckOpen()) OpenView();
    }

    protected override void Init()
    {
        btnClose.onClick = _ => CloseView();
        LoveRingView.Instance.HostIn(ring);
    }

    protected override void HandleAfterOpenView()
    {
        if (shown == NAVIGATION_TYPE.NAV_Copy) LoveControl.Instance.GetCopyInfo();
        if (shown == NAVIGATION_TYPE.NAV_Copy) LoveControl.Instance.GetCopyRankInfo();
        // Whatever is neither copy nor skill ends at the ring, which is also the page when none
        // was ever chosen.
        var page = shown switch
        {
            NAVIGATION_TYPE.NAV_Copy => TabPage.Of<LoveCopyView>(FindChild("right/copy")!),
            NAVIGATION_TYPE.NAV_Skill => TabPage.Of<LoveSkillView>(FindChild("right/LoveSkill")!),
            _ => TabPage.Of<LoveRingView>(ring),
        };
        page.Open();
    }

    protected override void HandleBeforeCloseView() => LoveRingView.Instance.CloseView();
}

/// <summary>
/// Counting goes on from 3, so NAV_Copy is 4 and NAV_Ring is 5; an entry put between them would
/// shift the later numbers.
/// </summary>
[Unbuilt]
public enum NAVIGATION_TYPE { NAV_Skill = 3, NAV_Copy, NAV_Ring }
