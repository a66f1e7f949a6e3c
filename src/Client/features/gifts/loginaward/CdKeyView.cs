namespace com.game.module.LoginAward;

/// <summary>A page of the welfare hub: a gift code is typed in, and what it brings pops up.</summary>
[InTemplate(ActivityView.Template, "right_cdkey")]
public sealed partial class CdKeyView : BaseView<CdKeyView>
{
    [Child("input")] private TextInput inputLabel;
    [Child] private Button btn_receive;

    public override void OpenView() => ActivityView.Instance.LeadTo(ActivityView.ActivityType.CDKEY);

    internal void OpenInHub() => base.OpenView();

    public void getCodeReceiveOnClick(SceneObject? go)
    {
        if (inputLabel.Text == "") return;
        WhileOpen.Ask<GiftGetMsg_29_2>(Module_29.write_29_2((ushort)LoginAwardConst.GiftType.ActivationCode, inputLabel.Text), gift =>
        {
            inputLabel.Text = "";
            CommonNewItemsAlertView.Instance.Show(gift.goods);
        });
    }

    public void onCloseClick(SceneObject? go) => CloseView();

    protected override void Init() => btn_receive.onClick = getCodeReceiveOnClick;
}
