namespace com.game.module.Confirm;

/// <summary>A question to the player.</summary>
public sealed partial class ConfirmView : BaseView<ConfirmView>
{
    public override string url => "UI/Confirm/ConfirmView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;

    public Button? btnOk;
}

/// <summary>Opens questions with one or two buttons.</summary>
public static partial class ConfirmMgr
{
    /// <summary>The question shown last, if there is one.</summary>
    public static ConfirmView? CurrentConfirmView { get; private set; }

    public static ConfirmView ShowOkAlert(string tip, string cmd, Action? okFun, string txtOk = "")
    {
        CurrentConfirmView = ConfirmView.Instance;
        CurrentConfirmView.OpenView();
        return CurrentConfirmView;
    }

    public static ConfirmView ShowSelectOneAlert(string tip, string cmd, Action? okFun, string txtOk, Action? cancelFun, string txtCancel) =>
        ShowOkAlert(tip, cmd, okFun, txtOk);
}
