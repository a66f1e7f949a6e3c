namespace com.game.module.GoldHit;

/// <summary>How a visit to the money tree has ended.</summary>
[InTemplate(GoldHitView.Template, "GoldHitJieSuan")]
public sealed partial class GoldHitJieSuan : BaseView<GoldHitJieSuan>
{
    [Child("nr/shijian")] private Label time;
    [Child("nr/shuzi")] private Label gold;
    [Child] private Button btn_sy;
    [Child("GoldHitSuccess")] private SceneObject successPannel;
    [Child("GoldHitFail")] private SceneObject fialPannel;

    public override bool IsCloseCantrol => false;

    public bool ShowsFailure => IsOpened && fialPannel.ActiveSelf;

    public void Open(bool isWon)
    {
        OpenView();
        successPannel.SetActive(isWon);
        fialPannel.SetActive(!isWon);
    }

    protected override void Init() => btn_sy.onClick = _ =>
    {
        CloseView();
        if (MeVo.instance.CurHp != 0) CopyMode.Instance.ApplyQuitCopy();
        else CopyFailView.Instance.ReviveReturnCity();
    };

    protected override void Fill()
    {
        time.Text = GoldHitMainView.FormatTime(GoldHitMode.Instance.useTime);
        gold.Text = $"+{GoldHitMode.Instance.nGold}";
    }
}
