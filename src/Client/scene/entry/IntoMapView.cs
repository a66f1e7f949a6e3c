namespace com.game.module.map;

/// <summary>Counts three seconds down before the player enters a map, and lets the player go at once or stay.</summary>
public sealed partial class IntoMapView : BaseView<IntoMapView>
{
    private const int Countdown = 3;

    [Child("anchor/btn_close")] private Button btn_close;
    [Child("anchor/btn_ok")] private Button btn_ok;
    [Child("anchor/time")] private Label labTime;

    private double time;
    private Action? intoMap;

    public override string url => "UI/Map/IntoMapView.assetbundle";
    public override ViewLayer layerType => ViewLayer.MiddleLayer;

    public void OpenView(Action? intoMap)
    {
        this.intoMap = intoMap;
        OpenView();
    }

    protected override void Init()
    {
        btn_close.onClick = _ => CloseView();
        btn_ok.onClick = _ => IntoMap();
    }

    protected override void HandleAfterOpenView() => time = Clock.Time + Countdown;

    public override void Update()
    {
        var left = time - Clock.Time;
        labTime.Text = $"{(int)(left + 1)}";
        if (left <= 0) IntoMap();
    }

    public void IntoMap()
    {
        CloseView();
        intoMap?.Invoke();
    }
}

/// <summary>Marks an NPC in a template; scripts may fill it.</summary>
public sealed class NpcLink : Component;
