namespace com.game.module.Arena;

/// <summary>The player's latest fights in the arena.</summary>
[InTemplate(ArenaView.Template, "ArenaRecordView")]
public sealed partial class ArenaRecordView : BaseView<ArenaRecordView>
{
    private const int MostRows = 16;

    [Child] private UIWidgetContainer background;
    [Child("list/grid")] private RowList uiRecord;

    public override ViewLayer layerType => ViewLayer.NoneLayer;

    protected override void Init() => background.onClick = _ => CloseView();

    protected override void HandleAfterOpenView() => gameObject!.SetLayer(Layers.Viewport);

    protected override void AskServer() => ArenaMode.Instance.ApplyArenaRecord();

    protected override void Fill() => uiRecord.Show(ArenaMode.Instance.record?.Take(MostRows), static (row, fight) =>
    {
        row.Text("time", fight.sTime);
        row.Text("fail", fight.nFail != 0
            ? ColorUtils.GetColorText("[FF0001]", Word("ArenaRecordView.fail"))
            : ColorUtils.GetColorText("[5b3818]", Word("ArenaRecordView.success")));
        row.Text("content", fight.sContent);
    });
}
