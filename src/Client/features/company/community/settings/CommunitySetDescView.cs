namespace com.game.module.Community;

/// <summary>A few words about oneself.</summary>
public sealed partial class CommunitySetDescView : WindowView<CommunitySetDescView>
{
    [Child] private Button btn_quxiao, btn_queding;
    [Child("desc")] private TextInput inputDesc;

    private string lastDesc = "";

    public override string url => "UI/Community/CommunitySetDescView.assetbundle";

    public void OpenView(string desc)
    {
        lastDesc = desc;
        OpenView();
    }

    protected override void Init()
    {
        inputDesc.Text = lastDesc;
        btn_quxiao.onClick = _ => CloseView();
        btn_queding.onClick = _ =>
        {
            CommunityControl.Instance.SetNote(inputDesc.Text);
            CloseView();
        };
    }
}
