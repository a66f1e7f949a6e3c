using System.Numerics;

namespace com.game.module.main;

/// <summary>
/// The buttons of the feature bar. Their rules make them candidates; of these the bar admits whom level and edition allow, and lays
/// them out in the order in which they came. While the player aims at the rows, nobody in them moves.
/// </summary>
public sealed class FeatureButtons
{
    public const float RightX = 126, Pitch = 60;
    public const int PerRow = 7;

    private readonly SceneObject root, rows;
    private readonly FeatureButton[] all;
    private readonly List<FeatureButton> candidates = [], admitted = [];
    private bool hasGaps;

    /// <param name="own">Buttons in the place of those that the features declare.</param>
    public FeatureButtons(SceneObject root, params FeatureButton[] own)
    {
        this.root = root;
        rows = root.Find("container/content/horizontal")!;
        var declared = FeatureButton.Discover<FeatureButton>();
        foreach (var button in own) declared[button.Id] = button;
        all = [.. Enum.GetValues<BarButton>().Select(id => declared.GetValueOrDefault(id) ?? new(id))];
        foreach (var button in all) Bind(button, declared.ContainsKey(button.Id));
        candidates.AddRange(all.Where(static button => button.Row.Place is not (BarPlace.Fixed or BarPlace.Nowhere) && button.IsRuleMet));
    }

    public FeatureButton this[BarButton id] => all[(int)id];
    public ReadOnlySpan<FeatureButton> All => all;

    /// <summary>The open ids of the activities that run, in the order in which they began.</summary>
    public List<int> OpenIds { get; } = [];

    /// <summary>An activity runs: its open id is listed, or its button is a candidate.</summary>
    public bool IsRunning(int activity) => OpenIds.Contains(activity) || OfActivity(activity) is { } button && candidates.Contains(button);

    /// <summary>How many slots of the rows are taken.</summary>
    public int InRows { get; private set; }

    /// <summary>Admits the first row only.</summary>
    public bool IsHideIcon { get; set; }

    public event Action? LaidOut;

    private bool IsAimedAt => UIEvents.At(Input.Pointer) is { } aim && aim.IsUnder(rows);

    /// <summary>The place of the n-th button of the rows.</summary>
    public static Vector3 Slot(int n) => new(RightX - Pitch * (n % PerRow), -Pitch * (n / PerRow + 1), 0);

    /// <summary>The idle hook leads to an activity too, but does not come and go with it.</summary>
    public FeatureButton? OfActivity(int id) => Array.Find(all, button => id != 0 && button.Row.Activity == id && button.Id != BarButton.btn_hook);

    /// <summary>Makes a button a candidate, at the end, or takes it away. The bar is laid out only if that changes what is to be seen.</summary>
    public void Offer(FeatureButton button, bool isWanted)
    {
        if (button.Row.OpenId is not 0 and var openId && OpenIds.Contains(openId) != isWanted)
        {
            if (isWanted) OpenIds.Add(openId); else OpenIds.Remove(openId);
        }
        if (button.Node is not { } node) return;
        if (button.Row.Place == BarPlace.Fixed)
        {
            node.SetActive(isWanted && button.IsBuilt);
            return;
        }
        var wasShown = button.IsShown;
        if (isWanted && !candidates.Contains(button)) candidates.Add(button);
        else if (!isWanted && candidates.Remove(button)) node.SetActive(false);
        if (Admits(button) != admitted.Contains(button)) LayOut();
        if (isWanted && !wasShown && button.IsShown) button.Appeared();
    }

    /// <summary>Asks every rule.</summary>
    public void Refresh()
    {
        foreach (var button in all) button.Refresh();
    }

    /// <summary>Admits and places the candidates. Their dots stay out until the next <see cref="ShowDots"/>.</summary>
    public void LayOut()
    {
        List<FeatureButton> staying = IsAimedAt ? [.. admitted] : [];
        admitted.Clear();
        foreach (var button in candidates)
            if (Admits(button)) admitted.Add(button);
        foreach (var button in all)
            if (ShownToStore(button) && Admits(button) && !admitted.Contains(button)) admitted.Add(button);

        hasGaps = staying.Count > 0;
        if (!hasGaps) InRows = 0;
        var inFirstRow = 0;
        foreach (var button in all)
        {
            if (button.Row.Place is BarPlace.Fixed or BarPlace.Nowhere) continue;
            button.Node!.SetActive(admitted.Contains(button));
            if (button.Row.Place != BarPlace.Welfare || !button.IsShown) button.ShowDot(false);
            if (button.Row.Place == BarPlace.FirstRow && button.IsShown) button.Node.Transform.LocalPosition = new(RightX - Pitch * inFirstRow++, 0, 0);
        }
        foreach (var button in admitted)
        {
            if (button.Row.Place == BarPlace.Rows && !staying.Contains(button)) button.Node!.Transform.LocalPosition = Slot(InRows++);
            if (button.Row.Activity != 0 && button.Row.Place != BarPlace.Welfare) button.GlowOnce();
        }
        LaidOut?.Invoke();
    }

    /// <summary>Closes the gaps that have been left while the player aimed.</summary>
    public void CloseUp()
    {
        if (hasGaps && !IsAimedAt) LayOut();
    }

    public void ShowDots()
    {
        foreach (var button in all) button.ShowDot();
    }

    private bool Admits(FeatureButton button) =>
        (candidates.Contains(button) && button.IsAdmissible || ShownToStore(button))
        && (!IsHideIcon || button.Row.Place == BarPlace.FirstRow) && MainTopGongNengView.Existing is not { IsOpened: true };

    private static bool ShownToStore(FeatureButton button) => button is { IsBuilt: true, Row.ShownToStore: true } && GameConfig.FuncMode == FUNCTION_MODE.TW_CHECK;

    private void Bind(FeatureButton button, bool hasClass)
    {
        var name = button.Row.Node ?? $"{button.Id}";
        var path = button.Row.Place switch
        {
            BarPlace.FirstRow => $"container/content/container/firstRow/{name}",
            BarPlace.Welfare => $"container/content/container/firstRow/btn_welfare/panel/Grid/{name}",
            BarPlace.Rows or BarPlace.Retired => $"container/content/horizontal/{name}",
            BarPlace.Fixed => name,
            _ => null,
        };
        button.Bar = this;
        button.Bind(path == null ? null : root.Find(path) ?? throw new InvalidOperationException($"the feature bar has no {path}"), hasClass);
        button.WatchPresses();
        button.Node?.SetActive(button.Row.Place == BarPlace.Fixed && button.IsBuilt);
    }
}
