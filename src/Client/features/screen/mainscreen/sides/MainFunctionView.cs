/*
 * Runs a drawer of menu buttons that slides out beside its own button. ToggleMenuSwitch,
 * globalHandler and Update all go through FunctionMenuSwitch, which keeps the drawer and the mask
 * of MainTopRightView in step. Once per pulse the buttons are refreshed, and the grid is measured
 * again if that changed anything. Refresh has to come before ReSizeGrid, because the width is
 * counted from the active buttons.
 */
namespace com.game.module.main;

/// <summary>The drawer at the foot of the right column. Any click closes it again.</summary>
[InMain(MainPart.Drawer), InTemplate(MainView.Template, "right/nodes/grid/btn_gongNeng")]
public sealed partial class MainFunctionView : BaseView<MainFunctionView>
{
    private const int Cell = 56, Height = 82;

    private readonly Pulse second = new();

    [Child("nodes")] private SceneObject gnObj;
    [Child("nodes/grid")] private Grid grid;
    [Child("nodes/Sprite")] private Sprite ground;

    private MenuButtons buttons = null!;

    public bool gnIsOpen => gnObj.ActiveSelf;

    protected override void Init()
    {
        FindInChild<Button>()!.onClick = _ => ToggleMenuSwitch();
        buttons = new(MenuPlace.Drawer, grid.Object);
    }

    protected override void HandleAfterOpenView()
    {
        gameObject!.SetActive(!MainView.IsQuizMap);
        buttons.Refresh();
        ReSizeGrid();
        // The drawer starts closed, whatever state it was left in.
        FunctionMenuSwitch(false);
    }

    public override void Update()
    {
        if (gnIsOpen && ViewManager.hasOpen) FunctionMenuSwitch(false); // a window that opens on the press swallows the click
        if (!second.IsDue()) return;
        if (buttons.Refresh()) ReSizeGrid();
        RedDots.Show(gameObject!);
    }

    public void ReSizeGrid()
    {
        // Three active buttons give a width of 168, and the grid then starts at x = -170, two
        // units further left.
        var width = Cell * grid.Object.Children.Count(static button => button.ActiveSelf);
        grid.Transform.LocalPosition = new(-(width + 2), 0, 0);
        ground.Width = width;
        ground.Height = Height;
        grid.Reposition();
    }

    public void ToggleMenuSwitch() => FunctionMenuSwitch(!gnIsOpen);

    public void FunctionMenuSwitch(bool open)
    {
        gnObj.SetActive(open);
        MainTopRightView.Instance.mask.SetActive(open);
        if (!open) return;
        var at = gnObj.Transform.LocalPosition;
        // Slides from the grid's own offset to 0, so a wider grid starts further out; ReSizeGrid
        // must have set that offset before.
        TweenUtils.AddTweenPositionComponent(gnObj, at with { X = grid.Transform.LocalPosition.X }, at with { X = 0 }, 0.2f, true);
        // Set on each opening, to catch the click that follows.
        UIEvents.Clicks.Next = globalHandler;
    }

    /// <summary>The drawer's own button closes it by its click.</summary>
    public void globalHandler(SceneObject? target)
    {
        // A click on the drawer's own button is left to ToggleMenuSwitch; if both acted on it, one
        // could undo the other.
        if (gnIsOpen && target != gameObject) FunctionMenuSwitch(false);
    }
}
