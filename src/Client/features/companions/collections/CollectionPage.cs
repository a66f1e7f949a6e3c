namespace com.game.module.Collections;

/// <summary>A page beside a collection's list. It follows the entry that is chosen there.</summary>
public abstract class CollectionPage<T> : BaseView<T> where T : CollectionPage<T>, new()
{
    protected abstract ICollectionList List { get; }

    protected Collectible? Shown => List.Selected;

    public virtual void OnSelectChange() => UpdateInfo();

    public void UpdateInfo()
    {
        if (Shown is { } one) Show(one);
    }

    protected abstract void Show(Collectible one);

    protected override void HandleAfterOpenView()
    {
        var list = List;
        WhileOpen.AtEnd(list, () => list.OnSelectChange -= OnSelectChange);
        list.OnSelectChange += OnSelectChange;
    }

    protected override void Fill() => UpdateInfo();

    /// <summary>For a button that needs an entry.</summary>
    protected VoidDelegate WithShown(Action<Collectible> click) => _ =>
    {
        if (Shown is { } one) click(one);
    };
}

/// <summary>A page on which an entry grows. It has the entry's head at its top, and leads to its looks.</summary>
public abstract partial class GrowthPage<T> : CollectionPage<T> where T : GrowthPage<T>, new()
{
    /// <summary>So many talents have a row.</summary>
    protected const int TalentRows = 4;

    [Child("pet/head")] private SceneObject head;
    [Child("pet/lab_name")] private Label lab_name;
    [Child] private Button btn_property;
    [Child("attrs/attr{0}", TalentRows)] private SceneObject[] m_attrs;

    protected override void Init()
    {
        base.Init();
        btn_property.onClick = WithShown(static one => one.OpenPreview());
    }

    protected override void Show(Collectible one)
    {
        lab_name.Text = one.Title;
        one.ShowHead(head, glows: one.hav);
    }

    protected void ShowTalents(Collectible one, Action<SceneObject, TrainedValue, int> fill)
    {
        var talents = one.Talents;
        foreach (var (i, row) in m_attrs.Index())
        {
            row.SetActive(i < talents.Count);
            if (i < talents.Count) fill(row, talents[i], i);
        }
    }
}
