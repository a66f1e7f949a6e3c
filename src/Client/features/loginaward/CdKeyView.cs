namespace com.game.module.LoginAward;

/// <summary>A page of the welfare hub: a gift code is typed in, and what it brings pops up.</summary>
[InTemplate(ActivityView.Template, "right_cdkey")]
public sealed partial class CdKeyView : BaseView<CdKeyView>
{
    [Child("input")] private TextInput inputLabel;
    [Child] private Button btn_receive;

    private static LoginAwardMode Mode => LoginAwardMode.Instance;

    public override void OpenView() => ActivityView.Instance.LeadTo(ActivityView.ActivityType.CDKEY);

    internal void OpenInHub() => base.OpenView();

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Mode, ShowGift, LoginAwardMode.UPDATE_CODE_SUCCESS);

    public void getCodeReceiveOnClick(SceneObject? go)
    {
        if (inputLabel.Text == "") return;
        WaitingView.Instance.OpenView(true, null);
        Mode.ApplyActivationCode((ushort)LoginAwardConst.GiftType.ActivationCode, inputLabel.Text);
    }

    public void onCloseClick(SceneObject? go) => CloseView();

    protected override void Init() => btn_receive.onClick = getCodeReceiveOnClick;

    private void ShowGift()
    {
        inputLabel.Text = "";
        CommonNewItemsAlertView.Instance.Show(Mode.MediaGiftGoodsList);
    }
}
