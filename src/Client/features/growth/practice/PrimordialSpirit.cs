namespace com.game.module.Practice;

// The game gives these nothing to do. Downloaded scripts find them by name and may.

public sealed partial class PrimordialSpiritControl : BaseControl<PrimordialSpiritControl>;

public sealed partial class PrimordialSpiritModel : BaseMode<PrimordialSpiritModel>;

public sealed partial class PrimordialSpiritView : BaseView<PrimordialSpiritView>;

/// <summary>A tab whose button is hidden while the server has closed its feature.</summary>
public sealed class TabItem
{
    public TabItem(string title, Toggle tabBtn, IView view, int panelId)
    {
        this.title = title;
        this.tabBtn = tabBtn;
        this.view = view;
        this.panelId = panelId;
        CheckIsOpen();
    }

    public string title { get; }
    public Toggle tabBtn { get; }
    public IView view { get; }
    public int panelId { get; }

    public void CheckIsOpen() => tabBtn.Object.SetActive(GameConfig.isFuncOpen(panelId));
}
