/*
 * Draws one goods entry of the mall as a list row: icon, name, price, badge, glow, terms and
 * countdown. Fill does the whole job and may run again on the same cell with another entry, so it
 * switches parts off as well as on. The glow is what the cell remembers between calls, so that an
 * unchanged one is kept running. ShowPrice and Terms are static and work from their arguments
 * alone; the VIP gift row uses ShowPrice too.
 */
using static com.game.consts.ColorConst;

namespace com.game.module.Mall;

/// <summary>One entry in the mall's list.</summary>
[InTemplate(MallShopView.Url, "mall/scrollView/grid/item")]
public sealed partial class MallCell : ListRow
{
    private const string Glow = "effect";
    private const int Badges = 6;

    [Child] private ItemContainer item;
    [Child] private SceneObject sq, price;
    [Child] private Label name, desc, time;
    [Child] private Sprite tag;
    [Child("tag/label")] private Label tagWord;

    /// <summary>
    /// Number of the effect asked for last, 0 for none. ShowGlow compares it with the new entry's
    /// effect.
    /// </summary>
    private uint glowing;

    public void Fill(PLimitGoods entry, Action choose)
    {
        var face = entry.Face;
        Object.Name = $"{entry.order}:{entry.id}";
        // A player below the entry's VIP level does not see this mark, even when the entry is sold
        // out.
        sq.SetActive(MeVo.instance.vip >= entry.vipLimit && entry.IsSoldOut);
        item.setGoods(face.id, 0, showEffect: false);
        item.setItemCount(face.count);
        item.SetBind(face.bind);
        item.updateGoodsSprite();
        ShowGlow(entry.effect);
        name.Text = entry.OwnName;
        name.Color = GoodsConst.GetColor(face.id);
        // Badges run from 1 to 6 inclusive. For another number the badge is hidden, and its old
        // sprite and word stay behind unseen.
        tag.Object.SetActive(entry.tag is >= 1 and <= Badges);
        if (tag.Object.ActiveSelf)
        {
            tag.SpriteName = $"mall_{entry.tag}";
            tagWord.Text = Word($"Mall.Badge{entry.tag}");
        }
        ShowPrice(price, entry);
        desc.Text = Terms(entry, MeVo.instance.vip);
        time.Object.SetActive(entry.startTime != 0);
        // An entry with startTime 0 has no time limit and gets no countdown. The text turns empty
        // once nothing is left.
        if (entry.startTime != 0) WhileShown.CountDown(time, Deadline.At(entry.endTime), static left => left > 0 ? TimeUtil.GetTimeHhmmss(left) : "");
        OnClick(choose);
    }

    /// <summary>A reduced price stands beside the old one, which is struck through.</summary>
    public static void ShowPrice(SceneObject price, PLimitGoods entry)
    {
        // A value of 0 means no reduction. With value 100 and price 80, old_price shows 100 under
        // the line and cur_price shows 80; with value 0, old_price shows 80 alone.
        var isReduced = entry.value != 0;
        price.Get<Label>("old_price")!.Text = $"{(isReduced ? entry.value : entry.price)}";
        price.Get<Label>("cur_price")!.Text = $"{entry.price}";
        price.Get<Sprite>("old_price/icon")!.SpriteName = price.Get<Sprite>("cur_price/icon")!.SpriteName = entry.MoneyIcon;
        price.Find("cur_price")!.SetActive(isReduced);
        price.Find("line")!.SetActive(isReduced);
    }

    /// <summary>For whom the entry is, and how much of it is left.</summary>
    public static string Terms(PLimitGoods entry, int vip)
    {
        var left = $"{entry.count}/{entry.sum}";
        // With vipLimit 3 and 2/5 left, a ForVip entry shows a VIP 1 player "VIP3" and no count,
        // but shows a VIP 4 player "VIP4" and 2/5. ServerStock ignores the level; Limited below
        // its level ends in the empty text.
        return (entry.saleType, vip >= entry.vipLimit) switch
        {
            (SaleType.ForVip, false) => RedText($"VIP{entry.vipLimit}") + Color4Text(Word("MallView_400")),
            (SaleType.ForVip, true) => RedText($"VIP{vip}") + Color4Text(Word("MallView_600")) + GreenText(left),
            (SaleType.Limited, true) => Color4Text(Word("MallView_600")) + GreenText(left),
            (SaleType.VipDaily or SaleType.VipWeekly, false) => RedText($"VIP{entry.vipLimit}") + Color4Text(Word("MallView_500")) + Color1Text(left),
            (SaleType.VipDaily or SaleType.VipWeekly, true) => RedText($"VIP{vip}") + Color4Text(Word("MallView_800")) + GreenText(left),
            (SaleType.ServerStock, _) => Color4Text(Word("MallView_700", GreenText(entry.sum == MallEntries.Unlimited ? Word("MallView_1300") : $"{entry.sum}"))),
            _ => "",
        };
    }

    private void ShowGlow(uint effect)
    {
        if (effect == glowing && item.FindChild(Glow) != null) return; // drawn again, it would begin anew
        glowing = effect;
        item.FindChild(Glow)?.Destroy();
        if (effect == 0) return;
        var url = UrlUtils.GetUIEffectUrl($"{effect}");
        WhileShown.Load<SceneObject>(url, template =>
        {
            var glow = SceneObject.Copy(template, item.Object);
            CommonEffectControler.DoGameObject(glow, url);
            // The name is how the next call finds this copy, either to keep it or to destroy it.
            glow.Name = Glow;
            glow.Transform.LocalPosition = default;
            glow.Transform.LocalScale = new(0.8f);
        });
    }
}
