namespace com.game.module.Advance;

/// <summary>Claims a track that does not begin by itself: for a diamond on the day of the offer, and for nothing later.</summary>
public sealed class ClaimButton
{
    private const uint firstdaydiamcost = 1;

    private readonly Button button;
    private readonly Label price, hint;

    /// <param name="gate">The feature whose level the hint may name; 0 for no hint.</param>
    public ClaimButton(SceneObject root, Action claim, int gate = 0)
    {
        button = root.Get<Button>()!;
        price = root.Get<Label>("label")!;
        hint = root.Get<Label>("wordtips")!;
        button.onClick = _ => claim();
        hint.Text = gate == 0 ? "" : Word("DancerAdvanceView_1400", OpenLevelLimitManager.GetOpenLevel(gate));
    }

    public void Hide() => button.SetActive(false);

    /// <param name="obstacle">What is still missing, in place of the price.</param>
    public void Show(bool isFree, string? obstacle = null)
    {
        var costs = !isFree && obstacle == null;
        button.SetActive(true);
        button.SetActive("diam", costs);
        hint.Object.SetActive(costs);
        price.Text = obstacle ?? (isFree ? Word("ShenBingView_1700") : Word("ShenBingView_1600", firstdaydiamcost));
    }
}
