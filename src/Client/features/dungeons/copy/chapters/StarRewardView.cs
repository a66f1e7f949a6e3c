namespace com.game.module.Copy;

/// <summary>The three star boxes of a node, inside one of the dungeon windows.</summary>
[InTemplate(CopyView.Template, "StarRewardView")]
public sealed partial class StarRewardView : BaseView<StarRewardView>
{
    [Child] private Button btn_close;
    [Child("bg/mask")] private UIWidgetContainer mask;
    [Child("star/Label")] private Label labStar;
    [Child] private RowList rewards;

    private uint copyPointId;

    public override bool waiting => false;

    public void OpenView(uint pointId)
    {
        copyPointId = pointId;
        OpenView();
    }

    protected override void Init() => btn_close.onClick = mask.onClick = _ =>
    {
        if (btn_close.Object.ActiveSelf) CloseView();
    };

    protected override void Fill()
    {
        var mode = CopyPointMode.Instance;
        var states = mode.getStarAwardStatusList(copyPointId);
        labStar.Text = $"X{mode.getSectionTotalStars(copyPointId)}";
        rewards.Show(Enumerable.Range(0, CopyPointMode.Boxes).Select(box => mode.getStarRewradInfo(copyPointId, box))
            .OfType<SingleKeyAndKeyPairArrayData>(), (row, box) =>
        {
            var (state, button) = (states[row.Index], row.Get<Button>("btn_get"));
            row.Text("name", Word("StarRewardView_100", box.key));
            row.Get<RewardStrip>("items").Show(CopyPointMode.GoodsOf(box));
            row.Icon("box", state switch { CopyBoxAwardStatus.Get => "copy_box_open", CopyBoxAwardStatus.Enough => "copy_box_ready", _ => "copy_box" });
            row.Show("geted", state == CopyBoxAwardStatus.Get);
            button.SetActive(state != CopyBoxAwardStatus.Get);
            button.isEnabled = state == CopyBoxAwardStatus.Enough;
            button.label!.Text = Word(state == CopyBoxAwardStatus.Get ? "StarRewardView_200" : "StarRewardView_300");
            row.OnClick("btn_get", () => CopyMode.Instance.ApplyGetAllstarsReward(copyPointId, (byte)(row.Index + 1)));
        });
    }
}
