namespace com.game.module.Medicine;

/// <summary>So many of one medicine in the bag, and what one is worth.</summary>
public sealed record MedicineItemInfo(uint goodsId, string exp, string name, int count);

/// <summary>One medicine that the bag holds.</summary>
[InTemplate(PracticeMainView.Template, "Medicine/right/content/grid/item1")]
public sealed partial class MedicineRightItem : ListRow
{
    [Child] private ItemContainer icon;
    [Child] private Label name, exp;

    public void SetItemInfo(MedicineItemInfo info)
    {
        name.Text = info.name;
        exp.Text = info.exp + Word("MedicineRightItem_100");
        icon.setTipsActive(false);
        icon.Show(info.goodsId, (uint)info.count);
    }
}
