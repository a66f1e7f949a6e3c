namespace com.game.module.Elf;

/// <summary>The catalogue: a page of all kinds of elves, and one of all team skills.</summary>
[InTemplate(ElfView.Template, "map")]
public sealed partial class ElfMapView : BaseView<ElfMapView>
{
    [Child("function/tog_Elf")] private Toggle tog_Elf;
    [Child("function/tog_Skill")] private Toggle tog_Skill;
    [Child] private SceneObject list, skill;

    private TabHost tabs = null!;

    /// <summary>Each of the two pages is one object, which goes to whoever shows it.</summary>
    internal static TabHost Tabs(Lifetime host, Toggle elves, SceneObject elfPlace, Toggle skills, SceneObject skillPlace) =>
        new(host, null, new(elves, PageIn<ElfElfListView>(elfPlace)), new(skills, PageIn<ElfSkillListView>(skillPlace)));

    protected override void Init()
    {
        ElfElfListView.Instance.HostIn(list);
        ElfSkillListView.Instance.HostIn(skill);
        tabs = Tabs(WhileOpen, tog_Elf, gameObject!, tog_Skill, gameObject!);
    }

    protected override void AskServer() => ElfControl.Instance.Send_110_18();

    protected override void HandleAfterOpenView()
    {
        tabs.Show(tog_Elf);
        ElfElfListView.Instance.TopAfterOpenView();
    }

    private static TabPage PageIn<V>(SceneObject place) where V : BaseView<V>, new() => new(() =>
    {
        var root = BaseView<V>.Instance.gameObject!;
        var offset = root.Transform.LocalPosition;
        root.SetParent(place);
        root.Transform.LocalPosition = offset;
        BaseView<V>.Instance.OpenView();
    }, static () => BaseView<V>.Existing?.CloseView());
}

/// <summary>The catalogue's two pages as a book that the team page opens. It remembers where it was left.</summary>
[InTemplate(ElfView.Template, "info")]
public sealed partial class ElfInfoView : ElfPanel<ElfInfoView>
{
    [Child("togle/grid/item{0}", 2)] private Toggle[] toggles;
    [Child] private SceneObject elflist, skilllist;
    [Child] private Button btn_back;

    private TabHost tabs = null!;

    protected override void Init()
    {
        btn_back.onClick = _ => ElfView.Instance.ShowTeam();
        tabs = ElfMapView.Tabs(WhileOpen, toggles[0], elflist, toggles[1], skilllist);
    }

    protected override void HandleAfterOpenView() => tabs.Show(tabs.Current);
}
