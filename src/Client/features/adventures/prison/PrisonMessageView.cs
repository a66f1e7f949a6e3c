namespace com.game.module.Prison;

/// <summary>The gaoler's word: who has little enough to answer for may go.</summary>
[Guide(UIGuideConst.UI_GUILD_PRISON_MESSAGE)]
public sealed partial class PrisonMessageView : BaseView<PrisonMessageView>
{
    [Child] private Button btn_ok;
    [Child] private Label lab_txt;

    public override string url => "UI/Prison/PrisonMessageView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;
    public override int panelID => UIGuideConst.UI_GUILD_PRISON_MESSAGE;

    private static bool MayLeave => MeVo.instance.Evil < PrisonControl.HeldFrom;

    protected override void Init()
    {
        lab_txt.Text = Word("PrisonMessageView_100", ColorConst.RedText($"{MeVo.instance.Evil}"));
        btn_ok.isEnabled = MayLeave;
        btn_ok.onClick = _ =>
        {
            if (MayLeave) CopyMode.Instance.ApplyQuitCopy();
            CloseView();
        };
    }
}
