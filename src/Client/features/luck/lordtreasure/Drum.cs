namespace com.game.module.LordTreasure;

/// <summary>A reel: eight slots round a level axle, drawn as one sees them from the front. At rest the first faces the player.</summary>
internal sealed class Drum
{
    private const float Radius = 92, EdgeOn = 0.2f;

    private readonly ItemContainer[] slots;

    public Drum(SceneObject root)
    {
        slots = [.. root.Children.Select(static child => child.Get<ItemContainer>()!)];
        TurnTo(0);
    }

    /// <summary>No goods leave it empty.</summary>
    public void ShowFace(uint goodsId) => Show(slots[0], goodsId);

    public void FillTheRest(Func<uint> goodsId)
    {
        foreach (var slot in slots.Skip(1)) Show(slot, goodsId());
    }

    public void TurnTo(float degrees)
    {
        for (var i = 0; i < slots.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees + 360f / slots.Length * i));
            slots[i].SetActive(cos > EdgeOn);
            slots[i].Transform.LocalPosition = new(0, Radius * sin, 0);
            slots[i].Transform.LocalScale = new(1, Math.Max(cos, EdgeOn), 1);
        }
    }

    private static void Show(ItemContainer slot, uint goodsId)
    {
        if (goodsId == 0) slot.Clear();
        else slot.Show(goodsId);
    }
}
