/*
 * Drives one prize card: it can show its prize, move to the middle and back while face down, and
 * turn up with a flash. The caller previews the cards, shuffles them, and then calls TurnUp with
 * the goods to be shown, which may differ from the preview. Fill writes the face and SetEffects
 * switches the glow and the flash.
 */
using System.Numerics;

namespace com.game.module.Copy;

/// <summary>A card with a prize on its face, after a dungeon or from a gift.</summary>
internal sealed class AwardCard(SceneObject root)
{
    private static readonly ButtonEffect.Look Glow = new("30043", Name: "30043"), Flash = new("30044", Name: "30044");

    private readonly SceneObject face = root.Find("kapai")!;
    private readonly FlipCard card = new(root.Find("Beimian")!, root.Find("kapai")!);
    /// <summary>
    /// Read once, when the card is made, so the card must already stand at its place by then;
    /// Shuffle brings it back here.
    /// </summary>
    private readonly Vector3 place = root.Transform.LocalPosition;

    public Button Back { get; } = root.Get<Button>("Beimian")!;

    public void Write(string onTheBack) => Back.Object.Get<Label>("Label")!.Text = onTheBack;

    public void Preview(PGoodsSimple goods)
    {
        Fill(goods);
        SetEffects(IsFine(goods.id), flash: false);
    }

    /// <summary>Turns down, goes to the middle of the row, and comes back.</summary>
    public void Shuffle(float seconds, float rest)
    {
        // The glow marks fine goods, so left on it would tell them apart while the cards lie face
        // down.
        SetEffects(glow: false, flash: false);
        if (card.IsFaceUp) card.Turn(faceUp: false);
        // Only X changes, to 0; height and depth stay. The way back is started when the way there
        // has ended, and waits for the rest first.
        Tweens.MoveLocal(root, place with { X = 0 }, seconds).Then(() => Tweens.MoveLocal(root, place, seconds).After(rest));
    }

    /// <summary>
    /// The face is written before the turn, so the right prize is there when it comes into view.
    /// The effects wait until the turn is done.
    /// </summary>
    public void TurnUp(PGoodsSimple goods)
    {
        Fill(goods);
        card.Turn(faceUp: true, () => SetEffects(IsFine(goods.id), flash: true));
    }

    private void Fill(PGoodsSimple goods)
    {
        face.Get<ItemContainer>("item")!.Show(goods);
        face.Get<Label>("itemName")!.Text = GoodsNames.Coloured(goods.id);
    }

    private void SetEffects(bool glow, bool flash)
    {
        root.Find("effect")!.GetOrAdd<ButtonEffect>().Set(glow, Glow);
        root.GetOrAdd<ButtonEffect>().Set(flash, Flash);
    }

    /// <summary>
    /// Fine means a colour above purple; purple itself is not enough, and gold never counts. Goods
    /// missing from the table give null, and that comparison is false.
    /// </summary>
    private static bool IsFine(uint goodsId) =>
        goodsId != GoodsConst.GOLD_GOODS_ID
        && (GoodsConst.IsBaseGoods(goodsId) ? BaseDataMgr.instance.getGoodsVo(goodsId)?.color : BaseDataMgr.instance.getEquipVo(goodsId)?.color) > GoodsConst.PURPLE;
}
