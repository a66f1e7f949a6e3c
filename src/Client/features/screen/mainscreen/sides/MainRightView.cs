namespace com.game.module.main;

/// <summary>The column at the right edge, which comes with the menu.</summary>
[InMain(MainPart.Right), InTemplate(MainView.Template, "right")]
public sealed partial class MainRightView : BaseView<MainRightView>
{
    private const float AwayX = 55;

    private readonly Pulse second = new();

    [Child("nodes/grid/btn_achieve/hhhd")] public Sprite hhhd_achieve;
    [Child("nodes")] private SceneObject gnObj;
    [Child("nodes/grid")] private Grid grid;

    private MenuButtons buttons = null!;

    protected override void Init() => buttons = new(MenuPlace.Right, grid.Object);

    public override void Update()
    {
        if (second.IsDue() && buttons.Refresh()) ReSizeGrid();
    }

    public void ReSizeGrid() => grid.Reposition();

    public void SetActive(bool active) => Slide.Across(gnObj, active, 0, AwayX);
}
