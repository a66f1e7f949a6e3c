namespace com.game.module.Prison;

/// <summary>Asks whose name is to stand on a warrant.</summary>
[Guide(UIGuideConst.UI_GUILD_PRISON)]
public sealed partial class PrisonView : BaseView<PrisonView>
{
    [Child] private Button btn_ok;
    [Child] private TextInput input;
    [Child("diban/lab_title")] private Label lab_title;

    public override string url => "UI/Prison/PrisonView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;
    public override int panelID => UIGuideConst.UI_GUILD_PRISON;

    protected override void Init()
    {
        lab_title.Text = GoodsNames.Plain(PrisonControl.Warrant);
        input.MaxLength = RoleNames.LongestRole;
        btn_ok.onClick = _ => OnOk();
        input.OnChange.Add(() =>
        {
            var plain = input.Text.Replace(" ", "").ReplaceLineEndings("");
            if (plain != input.Text) input.Text = plain;
        });
    }

    private void OnOk()
    {
        if (string.IsNullOrWhiteSpace(input.Text)) MessageManager.Show(Word("ChangeNameView_100"));
        else if (ChatView.ContainsFilterName(input.Text)) MessageManager.Show(Word("RoleCreateView_700"));
        else
        {
            PrisonControl.Instance.Send3_12(input.Text);
            CloseView();
        }
    }
}
