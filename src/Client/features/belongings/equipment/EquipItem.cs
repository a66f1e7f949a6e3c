namespace com.game.module.Equipment;

/// <summary>One place of a <see cref="SimpleEquipList"/>.</summary>
public sealed class EquipItem
{
    private readonly SceneObject upTips;

    public EquipItem(ItemContainer slot, byte place, SceneObject arrow)
    {
        Slot = slot;
        Place = place;
        upTips = SceneObject.Copy(arrow, slot.Object);
        upTips.Name = "upTips";
        upTips.Transform.LocalPosition = new(30, 5, 0); // below the level
    }

    public ItemContainer Slot { get; }
    public byte Place { get; }
    public PGoods? data { get; private set; }
    public PEquipPos? equipPos => data == null ? null : WornPlaces.Of(data);

    public void setStars(int count) => Slot.SetStar(count);

    /// <param name="lockedUntil">The level that the place waits for; until then it counts as empty.</param>
    internal void Show(PGoods? worn, int? lockedUntil)
    {
        data = lockedUntil == null ? worn : null;
        Slot.ShowQuietly(data);
        Slot.SetActive("polish", lockedUntil != null);
        Write("place", data == null && lockedUntil == null ? GoodsConst.GetEquipPosName(Place) : null);
        if (lockedUntil is { } level) Write("polish/lvl", VoUtils.GetLevelString((uint)level, false).First);
    }

    internal void Frame(bool isChosen) => Slot.SetActive("select", isChosen);

    /// <summary>How far the place has come in a craft, and whether it can go further.</summary>
    internal void ShowProgress(SimpleEquipParentType craft)
    {
        var place = equipPos;
        upTips.SetActive(data != null && craft switch
        {
            SimpleEquipParentType.Alchemy => false,
            SimpleEquipParentType.Polish => PolishMode.Instance.GetPartsUpTipShow(place),
            _ => AlchemyMode.Instance.GetPartsUpTipShow(data, place),
        });
        Write("refine", craft == SimpleEquipParentType.Refine && place is { refine: > 0 } ? $" {place.refine}" : null);
        Write("stren", craft == SimpleEquipParentType.Strength && place is { stren: > 0 } ? $"+{place.stren}" : null);
        Write("gemgrade", craft == SimpleEquipParentType.Gem && place is { gemList.Count: > 0 } ? $" {RuneMode.Instance.getEquipTotalRuneLv(place)}" : null);
    }

    private void Write(string label, string? text)
    {
        Slot.SetActive(label, text != null);
        Slot.FindInChild<Label>(label)!.Text = text ?? "";
    }
}
