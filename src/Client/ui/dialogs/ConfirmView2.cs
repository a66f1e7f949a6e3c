namespace com.game.module.Confirm;

/// <summary>A question that the player can ask not to be asked again.</summary>
public sealed partial class ConfirmView2 : ConfirmView
{
    /// <summary>The names of the questions that this player answers with yes for good.</summary>
    [OfPlayer] public static readonly List<string> NotTipsList = [];

    /// <summary>Whether the box is ticked when a question appears.</summary>
    [OfPlayer] public static bool defultCkbValue;

    [Child("tanchuang1/notTips/ckb_danxuan_gou")] private Toggle checkBox;
    [Child("tanchuang1/notTips/label")] private Label notTips;

    protected override string url => "UI/Confirm/ConfirmView2.assetbundle";

    public override void UpdateInfo()
    {
        base.UpdateInfo();
        notTips.Text = LanguageManager.GetWord("ConfirmView2_100");
        checkBox.Value = defultCkbValue;
    }

    public override void OkOnClick()
    {
        if (checkBox.Value && Question?.Tick is { Length: > 0 } name) NotTipsList.Add(name);
        base.OkOnClick();
    }
}
