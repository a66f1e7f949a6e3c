using static com.game.consts.GoodsConst;

namespace com.game.module.Elf;

/// <summary>The tip of a piece that an elf wears.</summary>
public sealed partial class ElfEquipInfoTip : PieceTip<ElfEquipInfoTip>
{
    [Child("touxiang/location")] private Label pos;
    [Child("panel/refineStar/{0}", 5)] private Sprite[] stars;

    public override string url => "UI/Elf/ElfEquipInfoTip.assetbundle";

    /// <summary>A worn piece has left the bag, and is known by its kind alone.</summary>
    public void OpenView(PElfEquip pgoods, bool b) => OpenView(new PGoods { id = pgoods.id, goodsId = pgoods.id, star = pgoods.star }, b);

    protected override void ShowHead(Label name, PGoods piece, SysEquipVo row)
    {
        stars.Light(piece.star);
        name.Text = $"{row.name}+{piece.star}".InQuality(row.color);
        pos.Text = Word("WingEquipView_1300") + GetEquipPosName(row.pos);
    }

    protected override void Use(PGoods piece, EquipType type)
    {
        if (type is >= EquipType.WingEquip and <= EquipType.ShenBingEquip) AdvanceTracks.Wearing(type)?.PutOn(piece.id);
    }
}
