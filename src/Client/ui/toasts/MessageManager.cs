using System.Numerics;

namespace com.game.manager;

/// <summary>
/// Says things in passing: lines that rise from below the middle of the screen and are gone, and one red line for what went wrong.
/// Until their template is there, both go to the log.
/// </summary>
public static partial class MessageManager
{
    public enum ShowType { NORMAL, FAST }

    public const string URL = "UI/Public/MessageView.assetbundle";

    private const string PoolName = "MessageItem";
    private const float ErrorHeight = 30;
    private static MessageView? _errorInstance;

    /// <summary>Every line, as it is shown.</summary>
    public static event Action<string>? Said;

    /// <summary>The line shown last.</summary>
    public static MessageView? CurItem { get; private set; }

    /// <summary>How many lines are rising; the next one begins below them.</summary>
    public static int ItemCount { get; private set; }

    private static TemplatePool? Pool => TemplatePool.Find(PoolName);

    [At(Moment.BaseLoaded)]
    public static void Init() => AssetManager.Instance.LoadAsset<SceneObject>(URL, static template =>
    {
        if (template == null || Pool != null) return;
        ItemCount = 0;
        _ = new TemplatePool(PoolName, template, prepared: 3);
    });

    public static void Show(string? message, ShowType type = ShowType.NORMAL)
    {
        if (Pool is not { } pool)
        {
            Log.Info(message ?? "");
            return;
        }
        CurItem = Take(pool, -MessageView.HEIGHT * ++ItemCount);
        CurItem.Show(message, type);
        Said?.Invoke(message ?? "");
    }

    public static void ShowError(string? message)
    {
        if (Pool is not { } pool)
        {
            Log.Warning(message ?? "");
            return;
        }
        if (!_errorInstance.Exists) _errorInstance = Take(pool, ErrorHeight);
        _errorInstance.ShowError(message);
        Said?.Invoke(message ?? "");
    }

    /// <summary>Takes a line back that still rises, since it no longer holds.</summary>
    public static void Withdraw(string message)
    {
        foreach (var line in Viewport.go.GetAllBelow<MessageView>().Where(line => line.Text == message))
        {
            line.Get<PositionTween>()?.Enabled = false;
            HasRisen(line);
        }
    }

    /// <summary>For scripts that end a warning: each one goes by itself.</summary>
    public static void SetWarmFalse() { }

    internal static void HasRisen(MessageView item)
    {
        Pool?.Return(item.Object);
        ItemCount--;
    }

    private static MessageView Take(TemplatePool pool, float height)
    {
        var item = pool.Take(Viewport.go);
        item.Transform.LocalPosition = new(0, height, 0);
        item.Transform.LocalRotation = Quaternion.Identity;
        item.Transform.LocalScale = Vector3.One;
        return item.GetOrAdd<MessageView>();
    }
}
