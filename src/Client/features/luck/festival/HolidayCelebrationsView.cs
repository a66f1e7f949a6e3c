/*
 * Joins the table's festival rows to seven pages by number: a row's id is the FestivalTab of its
 * page. Init makes a hidden toggle for each row and builds the pages hidden. When the update named
 * in a page's Report arrives, Reveal activates its tab if the activity runs, and ResetToggle may
 * choose a tab. Turning a toggle on leads to Switch, which sets the banner and swaps the page held
 * in oldOpenView. The double dungeons have no report and are handled on opening.
 */
namespace com.game.module.Festival;

/// <summary>The festival's window. A tab appears when its activity is reported to run, and then stays.</summary>
[Guide(UIGuideConst.UI_HOLIDAY_CELEBRATIONS)]
public sealed partial class HolidayCelebrationsView : WindowView<HolidayCelebrationsView>
{
    public const string Template = "UI/HolidayCelebrations/HolidayCelebrationsView.assetbundle";

    /// <summary>The toggles by the ids of their rows, in the table's order.</summary>
    public readonly OrderedDictionary<int, Toggle> Toggles = [];

    private readonly FestivalPage[] pages =
        [new LandingView(), new HPayView(), new FireworksView(), new CostView(), new CelebrationCrazyView(), new CelebrationDuihuanView(), new CopydoubleView()];

    [Child("function/grid")] private Grid grid;
    [Child("function/grid/0btn_tz")] private SceneObject functionItem;
    [Child("Texture")] private SceneObject texture;
    [Child("Texture/Texture{0}", 3, From = 1)] private SceneObject[] textures;
    [Child("Texture/font")] private Label font1;
    [Child("Texture/font2")] private Label font2;

    /// <summary>
    /// The page shown last; null until the first Switch.
    /// </summary>
    private FestivalPage? oldOpenView;
    private bool hasChosen;

    public override string url => Template;
    public override int panelID => UIGuideConst.UI_HOLIDAY_CELEBRATIONS;
    public override bool IsShowMoney { get => true; set { } }

    /// <summary>False when that tab is not shown.</summary>
    public bool TurnTo(FestivalTab tab) => ToggleOf(tab) is { Object.ActiveSelf: true } toggle && (toggle.Value = true);

    /// <summary>The first report chooses a tab in any case; later ones leave the player where it is.</summary>
    public void ResetToggle()
    {
        var shown = Toggles.Values.Where(static toggle => toggle.Object.ActiveSelf).ToList();
        // Picks the first shown toggle that is off, so that its value really changes and its
        // handler calls Switch.
        if (!hasChosen || !shown.Exists(static toggle => toggle.Value)) shown.Find(static toggle => !toggle.Value)?.Value = true;
        hasChosen = true;
        grid.Reposition();
    }

    protected override void Init()
    {
        texture.SetActive(false);
        // Only the pattern that NewTab copies.
        functionItem.SetActive(false);
        foreach (var row in BaseDataMgr.instance.GetDataListByType<SysHoliday>()) Toggles[row.id] = NewTab(row);
        foreach (var page in pages)
        {
            page.buildView(FindChild(page.Path)!);
            page.Hide();
        }
    }

    public override void RegisterUpdateHandler()
    {
        // A page whose Report is null gets no listener; HandleAfterOpenView deals with it.
        foreach (var page in pages)
            if (page.Report is var (mode, code)) WhileOpen.Listen(mode, () => Reveal(page), code);
    }

    protected override void AskServer() => HolidayCelebrationsMode.Instance.RequestData();

    protected override void HandleAfterOpenView()
    {
        if (HolidayCelebrationsMode.DungeonsAreDoubled)
        {
            // Switch is called directly and the toggle is not turned on, so hasChosen is untouched
            // and the first report still chooses a tab. The row cannot be null here: without one
            // the span is (0, 0), and no time lies inside it.
            ToggleOf(FestivalTab.DoubleDungeons)?.SetActive(true);
            Switch(HolidayCelebrationsMode.RowOf(FestivalTab.DoubleDungeons)!);
        }
        grid.Reposition();
        ShowDots();
        // News can end by the clock alone, as when the board of points reaches its end, so the
        // dots are not left to updates.
        WhileOpen.Every(1, ShowDots);
    }

    protected override void HandleBeforeCloseView() => oldOpenView?.Hide();

    private Toggle? ToggleOf(FestivalTab tab) => Toggles.GetValueOrDefault((int)tab);

    private Toggle NewTab(SysHoliday row)
    {
        var toggle = SceneObject.Copy(functionItem, grid.Object, keepPose: true).Get<Toggle>()!;
        toggle.Object.Name = $"{row.id}";
        toggle.Object.Get<Label>("label")!.Text = row.tab;
        toggle.OnChange.Add(() =>
        {
            // The toggle that goes off does nothing; the one that comes on replaces the page.
            if (toggle.Value) Switch(row);
        });
        toggle.SetActive(false);
        return toggle;
    }

    private void Reveal(FestivalPage page)
    {
        // An update without a running activity leaves the tab as it is, shown or hidden.
        if (!page.Runs) return;
        ToggleOf(page.Tab)?.SetActive(true);
        ResetToggle();
    }

    private void Switch(SysHoliday row)
    {
        ShowBanner(row);
        oldOpenView?.Hide();
        // A row without a page gives null: the banner changes and no page is shown.
        oldOpenView = Array.Find(pages, page => (byte)page.Tab == row.id);
        oldOpenView?.Show();
    }

    private void ShowBanner(SysHoliday row)
    {
        texture.SetActive(row.photo != 0);
        if (row.photo == 0) return;
        // At most two parts, cut at the first comma: "[Feast, cakes, tea]" gives "Feast" and
        // "cakes, tea". Without a comma the second label is emptied.
        var lines = row.language.Trim('[', ']').Split(',', 2, StringSplitOptions.TrimEntries);
        font1.Text = lines[0];
        font2.Text = lines.ElementAtOrDefault(1) ?? "";
        // Photos count from 1 and the array from 0, so photo 2 shows textures[1].
        foreach (var (i, picture) in textures.Index()) picture.SetActive(i + 1 == row.photo);
    }

    private void ShowDots()
    {
        // A page whose row is missing from the table has no toggle and is passed over.
        foreach (var page in pages) ToggleOf(page.Tab)?.FindChild("hhhd")!.SetActive(page.HasNews);
    }
}
