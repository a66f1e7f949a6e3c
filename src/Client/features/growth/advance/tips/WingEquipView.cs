namespace com.game.module.Advance;

/// <summary>The tip of a piece that any of the tracks wears.</summary>
public sealed partial class WingEquipView : PieceTip<WingEquipView>
{
    [Child("touxiang/claim")] private Label need;
    [Child("touxiang/refineStar/{0}", 5)] private Sprite[] stars;

    public override string url => "UI/Tips/WingTips/WingEquipView.assetbundle";

    protected override void ShowHead(Label name, PGoods piece, SysEquipVo row)
    {
        stars.Light(piece.star);
        name.Text = row.name.InQuality(row.color);
        need.Text = TrackPiece.Requirement(row);
    }

    protected override void Use(PGoods piece, GoodsConst.EquipType type)
    {
        if (type == GoodsConst.EquipType.GuardEquip)
        {
            ViewManager.CloseAllView(false);
            ElfView.Instance.OpenView();
        }
        else AdvanceTracks.Wearing(type)?.PutOn(piece.id);
    }
}
