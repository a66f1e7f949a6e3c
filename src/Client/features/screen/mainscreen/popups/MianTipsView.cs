/*
 * Shows the dig button while DiggerModle asks for it, and looks once per pulse rather than each
 * frame. When the button goes from hidden to shown, WaBaoGuideCheck either starts the guide script
 * or, if that was done before, sets a timer for the automatic dig. A click and the timer both end
 * in the same request.
 */
namespace com.game.module.main;

/// <summary>The spade that shows where a treasure map's spot is. It is explained once; for old hands it soon digs by itself.</summary>
[InMain(MainPart.Digging), InTemplate(MainView.Template, "MainTipsView")]
public sealed partial class MianTipsView : BaseView<MianTipsView>
{
    private const int FirstLevel = 15, OldHand = 40;

    private readonly Pulse second = new();

    [Child("WabaoTips")] private Button btn_wabao;

    public override bool IsCloseCantrol => false;

    protected override void Init() => btn_wabao.onClick = WabaoClick;

    public override void Update()
    {
        if (!second.IsDue() || MeVo.instance.Level < FirstLevel) return;
        // The former state is kept to catch the moment of appearing; without it the guide or a new
        // timer would start on each pulse.
        var wasShown = btn_wabao.Object.ActiveSelf;
        btn_wabao.Object.SetActive(DiggerModle.Instance.ShowTips);
        if (!wasShown && btn_wabao.Object.ActiveSelf) WaBaoGuideCheck();
    }

    public void SetActive(bool active)
    {
        if (IsOpened) Slide.Fade(gameObject!, active, 0.1f);
    }

    public void WaBaoGuideCheck()
    {
        if (LocalVarManager.GetBool(LocalVarConst.WA_BAO))
        {
            WhileOpen.After(3, AutoClickWaBao);
            return;
        }
        GuideScriptManager.Instance.BeginScript(GuideType.GuideWaBao);
        // Stored at once, so later appearances take the branch with the timer.
        LocalVarManager.SetBool(LocalVarConst.WA_BAO, true);
    }

    public void AutoClickWaBao()
    {
        // Checked again after the wait, as the button may have gone in those three seconds.
        if (MeVo.instance.Level >= OldHand && btn_wabao.Object.ActiveInWorld) WabaoClick(null);
    }

    public void WabaoClick(SceneObject? go) => DiggerModle.Instance.Request67_2();
}
