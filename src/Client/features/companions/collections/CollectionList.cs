namespace com.game.module.Collections;

/// <summary>What the pages of a collection ask of its list.</summary>
public interface ICollectionList
{
    event Action? OnSelectChange;

    Collectible? Selected { get; }
}

/// <summary>All mounts or all pets, the owned ones first, beside the pages that show the chosen one: the piece "collection".</summary>
public abstract partial class CollectionList<T> : BaseView<T>, ICollectionList where T : CollectionList<T>, new()
{
    /// <summary>Asks for the first page, as the gates of the other two ask for them.</summary>
    public const int InfoPage = 1;

    [Child("trumplist/grid")] private RowList m_TrumpGrid;
    [Child("function/grid")] private Grid toggles;
    [Child("function/grid/item1")] private Toggle m_TrumpToggle;
    [Child("function/grid/item2")] private Toggle m_EvolveToggle;
    [Child("function/grid/item3")] private Toggle m_TrainToggle;

    private List<Collectible> entries = [];

    public event Action? OnSelectChange;

    public Collectible? Selected { get; private set; }

    /// <summary>It has been open before.</summary>
    public bool isInit { get; private set; }

    protected TabHost Tabs { get; private set; } = null!;

    protected abstract (int Evolve, int Train) Gates { get; }
    protected abstract string PowerKey { get; }
    protected abstract string DotName { get; }

    /// <summary>The window was opened from a red dot, and the first entry that can grow is still to be chosen.</summary>
    protected abstract bool SeeksGrowth { get; set; }

    public void UpdateTips() => Tabs.RefreshDots();

    /// <summary>The pages also stop what they do by themselves when they hear this.</summary>
    public void RaiseSelectChange() => OnSelectChange?.Invoke();

    /// <summary>In the order of the list.</summary>
    protected abstract IEnumerable<Collectible> Entries();

    protected abstract (TabPage Info, TabPage Evolve, TabPage Train) Pages();

    protected virtual bool Glows(Collectible entry) => entry.hav;

    protected override void Init()
    {
        var (info, evolve, train) = Pages();
        Tabs = new(WhileOpen, null, new(m_TrumpToggle, info),
            new(m_EvolveToggle, evolve) { Gate = Gates.Evolve, Dot = () => Selected is { hav: true, CanEvolve: true } },
            new(m_TrainToggle, train) { Gate = Gates.Train, Dot = () => Selected is { hav: true } one && (one.CanTrain || one.CanReborn) });
        m_EvolveToggle.SetActive(GameConfig.isFuncOpen(Gates.Evolve));
        m_TrainToggle.SetActive(GameConfig.isFuncOpen(Gates.Train));
        toggles.Reposition();
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Fill(Rebuild);
        Tabs.Show(Tabs.Current);
        m_EvolveToggle.SetActive("dis", !OpenLevelLimitManager.CheckOpenState(Gates.Evolve, false));
        m_TrainToggle.SetActive("dis", !OpenLevelLimitManager.CheckOpenState(Gates.Train, false));
        isInit = true;
    }

    protected SceneObject ItemAt(int index) => m_TrumpGrid[index].Object;

    protected void ShowPage(int page)
    {
        if (page == InfoPage) Tabs.Show(m_TrumpToggle);
        else if (page == Gates.Evolve) Tabs.Show(m_EvolveToggle);
        else if (page == Gates.Train) Tabs.Show(m_TrainToggle);
    }

    protected void Rebuild()
    {
        entries = [.. Entries()];
        m_TrumpGrid.Show(entries, Fill);
        var growing = SeeksGrowth ? entries.Find(static entry => entry.hav && (entry.CanTrain || entry.CanEvolve)) : null;
        if (growing != null) SeeksGrowth = false;
        Select(growing ?? entries.Find(entry => entry.Id == Selected?.Id) ?? entries.FirstOrDefault());
    }

    private void Fill(ListRow row, Collectible entry)
    {
        row.Object.Name = $"{entry.Id}";
        row.Text("lab_name", entry.Name);
        row.Text("lab_txt", Word(PowerKey, entry.Power));
        row.Show(DotName, entry.HasNews);
        entry.ShowHead(row.Object, Glows(entry));
        row.OnClick(() => Select(entry));
    }

    private void Select(Collectible? entry)
    {
        var isOther = entry?.Id != Selected?.Id;
        Selected = entry;
        m_TrumpGrid.Selected = entries.IndexOf(entry!);
        if (isOther || m_TrumpToggle.Value) RaiseSelectChange();
        UpdateTips();
    }
}
