/*
 * Fills one shared panel for whichever type is on offer and hands the rest to the matching
 * Showcase. OpenView stores the type and opens; HandleAfterOpenView resets the widgets, then lets
 * the showcase draw and tick. The showcase writes to the internal widgets and may call ShowAction
 * for the button. A click on the button runs its Take and closes the panel.
 */
namespace com.game.module.main;

/// <summary>Presents one thing that the player can take up now. What it shows and does for each is a <see cref="Showcase"/>.</summary>
[InMain(MainPart.Offer), InTemplate(MainView.Template, "topright/container/aheadActiveThing")]
public sealed partial class MainActiveThingView : BaseView<MainActiveThingView>
{
    private const float SecondsShown = 5;

    [Child] internal Label name;
    [Child] internal Label wordtips;
    [Child] internal Label point;
    [Child("item/icon")] internal ModelStage stage;
    [Child] internal Button btn_FirstDay;
    [Child] internal ItemContainer itemcontainer;
    [Child("btn_FirstDay/label")] private Label btn_FirstDayLabel;
    [Child("btn_FirstDay/diam")] private SceneObject btn_FirstDayIcon;
    [Child("wordtips/modeldi")] private SceneObject modeldi;
    [Child("item/icon")] private PositionTween tw;
    [Child] private Button mask;

    public enum Type { Shenbing, Halidom, Dancer, Spellbook, LevelCard }

    public Type type { get; private set; }

    public void OpenView(Type type, bool isAutoClose)
    {
        // An open panel is closed first, so that it is set up afresh for the new type.
        if (IsOpened) CloseView();
        // Must be set before opening, since HandleAfterOpenView picks the showcase by it.
        this.type = type;
        OpenView();
        if (isAutoClose) WhileOpen.After(SecondsShown, CloseView);
    }

    protected override void Init()
    {
        mask.onClick = _ => CloseView();
        btn_FirstDay.onClick = _ =>
        {
            Showcase.Of(type).Take();
            CloseView();
        };
    }

    protected override void HandleAfterOpenView()
    {
        var showcase = Showcase.Of(type);
        // The widgets are shared by the types, so what the last one left is cleared before Show; a
        // reset after it would wipe out the showcase's own settings.
        point.Text = wordtips.Text = "";
        stage.Transform.LocalPosition = default;
        tw.Enabled = type == Type.Shenbing;
        modeldi.SetActive(type != Type.LevelCard);
        itemcontainer.SetActive(type == Type.LevelCard);
        btn_FirstDay.SetActive(true);
        showcase.Show(this);
        // Ticks once at once, so that the first second does not pass with empty values.
        showcase.Tick(this);
        WhileOpen.Every(1, () => showcase.Tick(this));
    }

    internal void ShowAction(string caption, bool costsDiamonds)
    {
        btn_FirstDayLabel.Text = caption;
        btn_FirstDayIcon.SetActive(costsDiamonds);
    }
}
