/*
 * Shows one line of text as a banner that shrinks into place, stays a while and closes itself.
 * Both OpenView overloads end in the one that takes text, which must store content before opening
 * because HandleAfterOpenView reads it there.
 */
namespace com.game.module.Melee;

/// <summary>A banner that drops onto the screen and fades: a title for kills, or the end of the fight.</summary>
public sealed partial class PVPLuanDouKillAlert : BaseView<PVPLuanDouKillAlert>
{
    private const float FadeSeconds = 0.3f, StaysSeconds = 2.5f, Height = 5;

    [Child] private Label lab_title;

    private string content = "";

    public override string url => "UI/PVPLuanDou/KillAlert.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;
    public override bool waiting => false;
    public override ViewTraits traits => ViewTraits.LeavesKeys;

    public void OpenView(string content)
    {
        this.content = content;
        OpenView();
    }

    public void OpenView(int title)
    {
        // The number is an id in the title table; without a row for it no banner opens.
        if (BaseDataMgr.instance.GetDataById<SysTitleVo>((uint)title) is { } row) OpenView(Word("PVPLuanDouKillAlert.Title", row.name));
    }

    protected override void HandleAfterOpenView()
    {
        lab_title.Text = content;
        TweenUtils.AddTweenAlphaComponent(gameObject!, 0, 1, FadeSeconds, true);
        TweenUtils.AddTweenScaleComponent(gameObject!, new(Height, Height, 1), new(1), FadeSeconds, true);
        WhileOpen.After(StaysSeconds, Fade);
        // The fade starts at 2.5 seconds and lasts 0.3, so closing at 2.8 lets it finish.
        WhileOpen.After(StaysSeconds + FadeSeconds, CloseView);
    }

    private void Fade() => TweenUtils.AddTweenAlphaComponent(gameObject!, 1, 0, FadeSeconds, true);
}
