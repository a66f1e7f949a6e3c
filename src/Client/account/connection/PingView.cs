using System.Globalization;

namespace com.game.account;

/// <summary>Five bars for the connection, the server's clock and the battery, on a widget that a screen brings along.</summary>
public sealed class PingView
{
    private const float Interval = 3, _keepTime = 6, SlideSeconds = 0.5f, SlideHeight = 40;
    private const int BarCount = 5, LongestDelay = 2000;

    private static readonly Color white_color = Color.White, gray_color = Color.Bytes(168, 168, 168);

    private SceneObject? container;
    private Sprite[] items = [];
    private Label? lab_Time;
    private Slider? battery;
    private float current = 1;
    private double _enterSceneTime = double.NegativeInfinity, updateTime;

    public static PingView Instance { get => field ??= new(); }

    public void OpenViewByGameObject(SceneObject obj)
    {
        container = obj.Find("container")!;
        items = [.. Enumerable.Range(1, BarCount).Select(number => container.Get<Sprite>($"sign/item{number}")!)];
        lab_Time = container.Get<Label>("Time");
        battery = container.Get<Slider>("battery");
        updateTime = Clock.Time;
        UpdateTime();
        SetCurrentBatteryUI();
    }

    /// <summary>Every frame while the screen is there.</summary>
    public void Update()
    {
        if (!container.Exists || Clock.Time - updateTime <= Interval) return;
        updateTime = Clock.Time;
        UpdateTime();
        var lit = Bars();
        for (var i = 0; i < items.Length; i++) items[i].Color = i < lit ? white_color : gray_color;
    }

    public void UpdateTime() => lab_Time?.Text = TimeUtil.GetServerDateTime().ToString("HH:mm", CultureInfo.InvariantCulture);

    /// <param name="value">The level and the highest one, such as "80-100".</param>
    public void SetCurrentBattery(string value)
    {
        if (value.Split('-', StringSplitOptions.RemoveEmptyEntries) is [var level, var full]
            && float.TryParse(level, CultureInfo.InvariantCulture, out var now) && float.TryParse(full, CultureInfo.InvariantCulture, out var most) && most > 0)
            current = now / most;
        SetCurrentBatteryUI();
    }

    public void SetCurrentBatteryUI() => battery?.Value = current;

    /// <summary>The delay of a loading scene says nothing of the connection.</summary>
    public void ResetEnterScene() => _enterSceneTime = Clock.Time;

    /// <param name="active">The screen hides its icons: this one gives way as well.</param>
    public void SetActive(bool active)
    {
        if (!container.Exists) return;
        var place = container.Transform.LocalPosition with { Y = active ? SlideHeight : 0 };
        Tweens.Alpha(container, active ? 0 : 1, SlideSeconds);
        Tweens.MoveLocal(container, place, SlideSeconds);
    }

    private int Bars()
    {
        var isDown = AppNet.main is { connected: false };
        var delay = isDown ? LongestDelay : Math.Clamp((int)((LoginControl.Existing?.getLastDelayTime() ?? 0) * 1000), 0, LongestDelay);
        if (delay <= 250 || updateTime - _enterSceneTime < _keepTime) return BarCount;
        return delay switch { <= 500 => 4, <= 750 => 3, <= 1000 => 2, _ => 1 };
    }
}
