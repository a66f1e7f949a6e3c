namespace com.game.module.Muse;

/// <summary>For who is neither: become a muse, or a knight.</summary>
[InTemplate(MuseView.Template, "startMuse")]
public sealed partial class MuseStartView : MusePage<MuseStartView>
{
    [Child("left")] private Button btn_left;
    [Child("right")] private Button btn_right;
    [Child("left/icon")] private ItemContainer leftItem;
    [Child("right/icon")] private ItemContainer rightItem;

    public void UpdateItem()
    {
        ShowPrize(leftItem, Mode.musePassReward.FirstOrDefault());
        ShowPrize(rightItem, Mode.knightPassReward.FirstOrDefault());
    }

    protected override void Init()
    {
        btn_left.onClick = static _ => MuseIdentifyView.Instance.OpenView();
        btn_right.onClick = _ =>
        {
            if (!MuseView.Instance.canChange) return;
            CloseView();
            Mode.RefreshMuseList();
            MuseView.Instance.tog_list.Value = true;
        };
    }

    protected override void HandleAfterOpenView() => UpdateItem();
}
