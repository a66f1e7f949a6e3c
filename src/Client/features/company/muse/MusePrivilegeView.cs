namespace com.game.module.Muse;

/// <summary>What each level of heat brings. Here a muse also dissolves her group, and a knight leaves.</summary>
[InTemplate(MuseView.Template, "knightSuccess/privilegeView")]
public sealed partial class MusePrivilegeView : MusePage<MusePrivilegeView>
{
    private const int PrizesARow = 4;

    [Child] private Button btn_last, btn_next;
    [Child("btn")] private Button btn_dessolve;
    [Child("desMuse/label")] private Label lab_describe;
    [Child("lvl")] private Label lab_lvl;
    [Child("zhi/value")] private Label lab_value;
    [Child("zhi")] private ProgressBar sli_zhi;
    [Child("scrollView/grid")] private RowList grid;

    private int currentLvl;

    protected override void Init()
    {
        btn_last.onClick = _ => UpdateInfo(currentLvl - 1);
        btn_next.onClick = _ => UpdateInfo(currentLvl + 1);
        btn_dessolve.onClick = _ => WhileOpen.Ask(Word(Mode.IsOwnGroup ? "MusePrivilegeView_300" : "MusePrivilegeView_400"), Leave);
    }

    protected override void HandleAfterOpenView()
    {
        UpdateInfo(Mode.hotLvl);
        btn_dessolve.SetActive(Mode.checkMuse == null);
        btn_dessolve.label!.Text = Word(Mode.IsOwnGroup ? "MusePrivilegeView_100" : "MusePrivilegeView_200");
        grid.ScrollToStartIfNew();
    }

    private void UpdateInfo(int level)
    {
        currentLvl = Math.Clamp(level, 1, MuseMode.TopLevel);
        var row = Mode.LevelRow(currentLvl);
        lab_describe.Text = row.words;
        lab_lvl.Text = $"{currentLvl}";
        ShowHeat(sli_zhi, lab_value, currentLvl);
        grid.Show(row.rewark, ShowPrizes);
    }

    /// <summary>The muse's come first, then the head knight's, then the others'.</summary>
    private static void ShowPrizes(ListRow row, uint[][] prizes)
    {
        row.Stripe();
        row.Text("who", row.Index switch { 0 => Word("Muse.Muse"), 1 => Word("Muse.HeadKnight"), _ => Word("Muse.NthKnight", row.Index) });
        for (var i = 0; i < PrizesARow; i++)
            ShowPrize(row.Get<ItemContainer>($"grid/{i}"), prizes.ElementAtOrDefault(i) is [var item, var count, ..] ? new() { key = item, val = count } : null);
    }

    private void Leave()
    {
        if (Mode.IsOwnGroup) Mode.DessolveKnight();
        else Mode.RemoveMuse();
        CloseView();
        MuseView.Instance.CloseView();
    }
}
