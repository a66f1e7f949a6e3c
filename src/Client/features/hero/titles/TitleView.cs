namespace com.game.module.Titles;

/// <summary>All titles by kind, what each gives and how it is won; those that the player owns can be worn.</summary>
public sealed partial class TitleView : WindowView<TitleView>
{
    /// <summary>The "type" of a title. Those of the great muddle have no tab.</summary>
    public enum SubViewType { rank = 3, timeLimit = 4, daluandou = 6, consume = 7, diy = 8 }

    private const float Shift = 10, CountdownEvery = 0.5f;

    private static readonly (string Toggle, SubViewType Kind)[] Tabs =
        [("ckb_ph", SubViewType.rank), ("ckb_xs", SubViewType.timeLimit), ("ckb_xf", SubViewType.consume), ("ckb_diy", SubViewType.diy)];

    [Child("tabs")] private Grid tabBar;
    [Child("list/grid")] private RowList rows;

    private TabHost? tabs;
    private SubViewType subViewType = SubViewType.rank;

    /// <summary>The server has said which titles the player owns.</summary>
    private bool isKnown;

    public override string url => "UI/Title/TitleView.assetbundle";
    public override int panelID => UIGuideConst.UI_GUIDE_TITLE;
    public override bool IsShowMoney => true;

    private static RoleMode Role => RoleMode.Instance;

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Role, () =>
    {
        isKnown = true;
        curTitleVo = null;
    }, RoleMode.UPDATE_TITLE_LIST);

    protected override void Init()
    {
        btn_wear.onClick = OnOk;
        List<Tab> offered = [];
        foreach (var (name, kind) in Tabs)
        {
            var toggle = tabBar.Object.Get<Toggle>(name)!;
            toggle.SetActive(TitlesOf(kind).Any());
            if (toggle.Object.ActiveSelf) offered.Add(new(toggle, new(() => Turn(kind))));
        }
        tabBar.Reposition();
        if (offered.Count > 0) tabs = new(WhileOpen, null, [.. offered]);
    }

    protected override void AskServer() => Role.RequestTitleList();

    protected override void HandleAfterOpenView()
    {
        transform!.LocalPosition = transform.LocalPosition with { X = Shift };
        tabs?.Show(tabs.Current);
        WhileOpen.Every(CountdownEvery, ShowTime);
    }

    private static IEnumerable<SysTitleVo> TitlesOf(SubViewType kind) => BaseDataMgr.instance.GetDataListByType<SysTitleVo>()
        .Where(title => title.type == (int)kind && !GameConfig.IsDisplayClose((uint)title.id, DisplayCloseType.Title));

    private static bool Owns(SysTitleVo title) => Role.titleList.Contains((uint)title.id);

    private static bool Wears(SysTitleVo title) => MeVo.instance.titleList.Contains((uint)title.id);

    private void Turn(SubViewType kind)
    {
        subViewType = kind;
        curTitleVo = null;
        Fill();
    }

    protected override void Fill()
    {
        var titles = TitlesOf(subViewType).OrderByDescending(Owns).ThenBy(static title => title.id).ToList();
        if (!isKnown) return;
        rows.Show(titles, (row, title) =>
        {
            ShowName(row.Get<Sprite>("title"), row.Get<Label>("name"), title);
            row.Show("lock", !Owns(title));
            row.OnClick(() => Select(row.Index, title));
        });
        rows.ScrollToStartIfNew();
        var chosen = Math.Max(0, titles.FindIndex(title => title == curTitleVo)); // the first until the player chooses
        Select(chosen, titles.ElementAtOrDefault(chosen));
    }

    private void Select(int index, SysTitleVo? title)
    {
        rows.Selected = index;
        curTitleVo = title;
        UpdateCurTitle();
    }

    private static void ShowName(Sprite picture, Label name, SysTitleVo title)
    {
        picture.SpriteName = $"{title.res_id}";
        picture.MakePixelPerfect();
        name.Text = title.name;
        if (StringUtils.GetStringToInt(title.border_color) is [var red, var green, var blue, ..]) name.Color = new(red / 256f, green / 256f, blue / 256f, 255 / 256f);
    }
}
