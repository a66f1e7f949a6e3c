namespace com.game.module.Muse;

/// <summary>Who would like to be the player's knight.</summary>
[InTemplate(MuseView.Template, "knightSuccess/knightApply")]
public sealed partial class MuseApplyView : MusePage<MuseApplyView>
{
    [Child("btn")] private Button btn_onekey;
    [Child("scrollView/grid")] private RowList grid;

    public void UpdateRank(List<PMuseKnightApply> list) => grid.Show(list, static (row, applicant) =>
    {
        Alternate(row);
        row.Text("name", Verbatim(applicant.name));
        row.Text("num", applicant.weekRepu);
        row.OnClick("add", () => Accept(applicant.id));
        row.OnClick("sub", () => Mode.KnightApplyDispose(applicant.id, MuseMode.Refuse));
    });

    protected override void Fill() => UpdateRank(Mode.knightApplyList);

    protected override void Init() => btn_onekey.onClick = static _ => Mode.KnightApplyDispose(MuseMode.Anybody, MuseMode.Accept);

    protected override void HandleBeforeCloseView() => MuseSuccessView.Instance.UpdateTips();

    private static void Accept(ulong id)
    {
        Mode.KnightApplyDispose(id, MuseMode.Accept);
        Mode.RefreshMuseInfo(MeVo.instance.Id);
    }
}
