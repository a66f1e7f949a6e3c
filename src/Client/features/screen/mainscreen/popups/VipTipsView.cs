/*
 * Slides a teaser with a model for the player's job into view, and closes it by itself after
 * twelve seconds. HandleAfterOpenView starts the tweens forward, shows the model and sets two
 * timers, one for the way back and one for closing. A click leads to the mall and closes the
 * teaser at once.
 */
namespace com.game.module.main;

/// <summary>Slides in for a few seconds, to show what a first top-up would make of the player.</summary>
[InMain(MainPart.VipTeaser), InTemplate(MainView.Template, "vipTipsView")]
public sealed partial class VipTipsView : BaseView<VipTipsView>
{
    private const int FirstGiftTaken = 3;

    [Child] private SceneObject container;
    [Child("container/mask")] private Button btn;
    [Child("container/item/icon")] private ModelStage modeParent;

    protected override void Init() => btn.onClick = _ =>
    {
        // Once the first gift is taken, the plain top-up page opens instead of the offer.
        MallMainView.Instance.OpenView(MallMode.Instance.isGetFirstPay == FirstGiftTaken ? MallMainView.OpenType.Pay : MallMainView.OpenType.FirstPay);
        CloseView();
    };

    protected override void HandleAfterOpenView()
    {
        container.Get<PositionTween>()!.PlayForward();
        container.Get<ScaleTween>()!.PlayForward();
        var job = MeVo.instance.job;
        var offer = BaseDataMgr.instance.Find<SysInitialCharge>(job);
        // A job without a row in the table still gets its model, with zeros in the pose.
        modeParent.Show(UrlUtils.GetUIEffectUrl($"{job}0441"), pose: new(offer?.model_size ?? 0, Angle: 0, offer?.model_little ?? 0));
        WhileOpen.After(10, PlayRevers);
        // Two seconds after the way back begins, so that the tweens have time to play before the
        // view goes.
        WhileOpen.After(12, CloseView);
    }

    public void PlayRevers()
    {
        container.Get<PositionTween>()!.PlayReverse();
        container.Get<ScaleTween>()!.PlayReverse();
    }
}
