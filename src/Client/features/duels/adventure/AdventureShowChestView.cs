namespace com.game.module.Adventure;

/// <summary>What was in a stage's chest.</summary>
[InTemplate(AdventureView.Template, "ChestView")]
public sealed partial class AdventureShowChestView : BaseView<AdventureShowChestView>
{
    private const float Spacing = 120;

    [Child("item/slot")] private ItemContainer slot;
    [Child("item/num")] private Label itemCount;
    [Child("gold/num")] private Label goldCount;
    [Child("expedition/num")] private Label expeditionCount;
    [Child("item")] private SceneObject itemEntry;
    [Child("gold")] private SceneObject goldEntry;
    [Child("expedition")] private SceneObject expeditionEntry;

    public override ViewLayer layerType => ViewLayer.NoneLayer;

    public void Show(uint gold, uint expedition, List<PAdventureReward> bets)
    {
        OpenView();
        goldCount.Text = $"{gold}";
        expeditionCount.Text = $"{expedition}";
        expeditionEntry.SetActive(expedition != 0);
        itemEntry.SetActive(bets.Count > 0);
        if (bets is [var first, ..])
        {
            slot.Show(first.goodsId, 1);
            itemCount.Text = $"x {first.num}";
        }
        var shown = Array.FindAll([itemEntry, goldEntry, expeditionEntry], static entry => entry.ActiveSelf);
        foreach (var (index, entry) in shown.Index())
            entry.Transform.LocalPosition = entry.Transform.LocalPosition with { X = (index - (shown.Length - 1) / 2f) * Spacing };
    }
}
