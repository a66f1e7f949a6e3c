namespace com.game.module.Muse;

/// <summary>The muses whom one might serve.</summary>
[InTemplate(MuseView.Template, "chooseMuse")]
public sealed partial class MuseChooseView : MusePage<MuseChooseView>
{
    [Child("inp_account")] private TextInput input;
    [Child("refresh")] private Button btn_refresh;
    [Child("onekey")] private Button btn_onekey;
    [Child("find")] private Button btn_find;
    [Child("scrollView/grid")] private RowList grid;

    private string openBy = "";

    private static bool MayApply => Mode.GetMeState() == MuseMode.MuseState.None;

    /// <param name="openBy">A name to search for.</param>
    public void OpenTheView(string openBy)
    {
        this.openBy = openBy;
        OpenView();
    }

    public void UpdateRank(List<PMuseInfo> list)
    {
        if (!isInited) return;
        btn_onekey.SetActive(MayApply);
        grid.Show(list, ShowMuse);
    }

    protected override void Init()
    {
        btn_refresh.onClick = _ => Refresh();
        btn_find.onClick = _ => Mode.FindMuse(input.Text);
        btn_onekey.onClick = static _ => Mode.ApplyKnight(MuseMode.Anybody);
    }

    protected override void HandleAfterOpenView()
    {
        input.Text = openBy;
        if (openBy != "") Mode.FindMuse(openBy);
        UpdateRank(Mode.museList);
        grid.ScrollToStartIfNew();
    }

    protected override void HandleBeforeCloseView() => Refresh();

    private void Refresh()
    {
        input.Text = "";
        Mode.RefreshMuseList();
    }

    private static void ShowMuse(ListRow row, PMuseInfo muse)
    {
        row.Stripe();
        row.Text("name", Verbatim(muse.name));
        row.Text("num", $"{muse.knightNum}/{Mode.LevelRow(muse.hotLvl).nub}");
        row.Text("lvl", muse.hotLvl);
        ShowFace(row.FindChild("item")!, muse.id, muse.job, muse.customIcon);
        row.Show("apply", MayApply);
        row.OnClick("apply", () => Mode.ApplyKnight(muse.id));
        row.OnClick("check", () => MuseCheckView.Inspect(muse));
    }
}
