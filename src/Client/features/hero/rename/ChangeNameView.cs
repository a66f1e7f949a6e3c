namespace com.game.module.Rename;

public enum ChangeNameType { role, pet }

/// <summary>Asks for a new name. It stays open until the name is accepted.</summary>
public sealed partial class ChangeNameView : BaseView<ChangeNameView>
{
    [Child] private Label title1;
    [Child] private Label title2;
    [Child] private TextInput input;
    [Child] private Button btn_ok;
    [Child("money")] private Label lab_Money;

    private ulong showMoney;
    private Action<string>? callback;
    private ChangeNameType type;

    public override string url => "UI/ChangeName/ChangeNameView.assetbundle";
    public override ViewLayer layerType => ViewLayer.HighLayer;
    public override bool isDestroy => true;

    public void OpenView(Action<string> callback, ChangeNameType type, ulong showMoney)
    {
        this.callback = callback;
        this.type = type;
        this.showMoney = showMoney;
        OpenView();
    }

    protected override void Init()
    {
        btn_ok.onClick = _ => OnOk();
        input.onSubmit = _ => OnOk();
        input.OnChange.Add(() => RoleNames.LimitSpecialChar(input));
    }

    protected override void HandleAfterOpenView()
    {
        lab_Money.Object.SetActive(showMoney != 0);
        lab_Money.Text = $"{showMoney}";
        title1.Text = Word(type == ChangeNameType.role ? "ChangeNameView_200" : "ChangeNameControl_400");
        input.MaxLength = type == ChangeNameType.role ? RoleNames.LongestRole : RoleNames.LongestPet;
        title2.Text = Word("ChangeNameView_300", input.MaxLength);
    }

    private void OnOk()
    {
        if (input.Text == "") MessageManager.Show(Word("ChangeNameView_100"));
        else if (ChatView.ContainsFilterName(input.Text)) MessageManager.Show(Word("RoleCreateView_700"));
        else callback?.Invoke(input.Text);
    }
}
