namespace com.game.module.Goods;

/// <summary>
/// A line of item slots with their tips: the piece <c>rewards</c>. The slots are as high as the strip, and shrink when they are too many for
/// it.
/// </summary>
public sealed class RewardStrip : Component
{
    private const float SlotSize = 72;

    /// <summary>Between two slots of full size.</summary>
    public float gap = 8;

    /// <summary>0 begins at the left, 0.5 keeps to the middle, 1 ends at the right.</summary>
    public float side;

    private readonly List<ItemContainer> slots = [];
    private int shown;

    /// <summary>The slots that show something, for marks of the panel's own.</summary>
    public IEnumerable<ItemContainer> Slots => slots.Take(shown);

    public void Show(string rows) => Show(Rewards.Of(rows));

    public void Show(IEnumerable<int[]> rows) => Show(Rewards.Of(rows));

    public void Show(IEnumerable<uint[]> rows) => Show(Rewards.Of(rows));

    public void Show(IEnumerable<PKeyValue> pairs) => Show(Rewards.Of(pairs));

    public void Show(IEnumerable<PGoodsSimple> rewards)
    {
        if (slots.Count == 0) slots.AddRange(Object.GetAllBelow<ItemContainer>(includeInactive: true));
        shown = 0;
        foreach (var reward in rewards)
        {
            if (shown == slots.Count) slots.Add(Another());
            slots[shown++].Show(reward);
        }
        foreach (var (i, slot) in slots.Index()) slot.SetActive(i < shown);
        if (shown > 0) Place();
    }

    private ItemContainer Another()
    {
        var slot = SceneObject.Copy(slots[0].Object, Object).Get<ItemContainer>()!;
        slot.Name = $"{slots.Count}";
        return slot;
    }

    private void Place()
    {
        var room = Get<Widget>()!.LocalArea;
        var (width, length) = (room.Z - room.X, shown * (SlotSize + gap) - gap);
        var scale = Math.Min((room.W - room.Y) / SlotSize, width / length);
        var first = room.X + (width - length * scale) * side + SlotSize * scale / 2;
        foreach (var (i, slot) in Slots.Index())
        {
            slot.Transform.LocalPosition = new(first + i * (SlotSize + gap) * scale, (room.Y + room.W) / 2, 0);
            slot.Transform.LocalScale = new(scale, scale, 1);
        }
    }
}
