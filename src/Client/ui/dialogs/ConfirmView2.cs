namespace com.game.module.Confirm;

/// <summary>A question that the player can ask not to be asked again before the program ends.</summary>
public sealed partial class ConfirmView2 : ConfirmView
{
    /// <summary>The names of the questions that are answered with OK by themselves.</summary>
    public static readonly List<string> NotTipsList = [];

    /// <summary>Whether the box is ticked when a question appears.</summary>
    public static bool defultCkbValue;

    [Child("tanchuang1/notTips/ckb_danxuan_gou")] private Toggle checkBox;
    [Child("tanchuang1/notTips/label")] private Label notTips;

    protected override string url => "UI/Confirm/ConfirmView2.assetbundle";

    public override void OpenView()
    {
        if (Cmd != null && NotTipsList.Contains(Cmd)) CallOk();
        else base.OpenView();
    }

    protected override void UpdateInfo()
    {
        base.UpdateInfo();
        notTips.Text = LanguageManager.GetWord("ConfirmView2_100");
        checkBox.Value = defultCkbValue;
    }

    protected override void OkOnClick()
    {
        if (checkBox.Value && Cmd != null) NotTipsList.Add(Cmd);
        base.OkOnClick();
    }
}
