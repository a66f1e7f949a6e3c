/*
 * Shows how full one bottle is and pours the chosen potion into it. Init fills the slots and sets
 * the stepper; Refresh brings bottle, stepper and bag to the screen when one of them has changed;
 * Pour leaves the spending to HpMpFlowMode. Chosen is kept in that mode by bottle type, so the
 * choice does not depend on the life of this card.
 */
namespace com.game.module.Bottles;

/// <summary>One bottle with its two potions.</summary>
[InTemplate(HpMpFlowView.Template, "HP")]
internal sealed partial class BottleCard(byte type) : SimpleView
{
    [Child("hpprogress")] private Sprite bar;
    [Child("hpprogress/lnum")] private Label contents;
    [Child("restoring/rnum")] private Label shares;
    [Child] private SceneObject items;
    [Child("numSelect")] private CountStepper stepper;
    [Child("numSelect/use_count/Label")] private Label count;
    [Child("numSelect/btn_use")] private Button btn_use;

    private (ulong Holds, ulong Takes, int Count, int InBag)? shown;

    protected override ViewLayer layerType => ViewLayer.MiddleLayer;

    private bool IsHp => type == HpMpFlowMode.HpBottle;
    private uint potion => Chosen.Potion;
    private PBottle? Bottle => HpMpFlowMode.Instance.GetRecoverInfo(type);
    private int InBag => GoodsMode.Instance.getGoodsCountInBag(potion);

    private (uint Potion, int Count) Chosen { get => HpMpFlowMode.Instance.Chosen[type]; set => HpMpFlowMode.Instance.Chosen[type] = value; }

    public void Refresh()
    {
        var now = (Holds: Bottle?.n ?? 0, Takes: Bottle?.sum ?? 0, Count: stepper.Value, InBag);
        // The count in it was read before stepper.Set; if that call alters the value, the next
        // Refresh sees a difference and runs once more.
        if (now == shown) return;
        shown = now;
        stepper.Set(now.Count, now.InBag);
        Chosen = (potion, stepper.Value);
        // An unknown bottle counts as 0 of 0 and must not reach the division. 30 of 120 gives
        // 0.25, which needs the cast, as whole numbers would give 0.
        bar.FillAmount = now.Takes == 0 ? 0 : (float)now.Holds / now.Takes;
        contents.Text = $"{now.Holds}% / {now.Takes}%";
        count.Text = $"{Math.Min(stepper.Value, now.InBag)}/{now.InBag}";
    }

    protected override void Init()
    {
        var (afield, safe) = IsHp ? (HpMpFlowMode.hpnosafe, HpMpFlowMode.hpsafe) : (HpMpFlowMode.mpnosafe, HpMpFlowMode.mpsafe);
        shares.Text = Word("HpMpFlowView_400", MathF.Round(afield * 100, 2)) + Word("HpMpFlowView_500", MathF.Round(safe * 100, 2));
        foreach (var (i, slot) in items.Children.Index()) Offer(slot, i == 0 ? HpMpFlowMode.PotionsOf(type).Small : HpMpFlowMode.PotionsOf(type).Large);
        stepper.Set(Chosen.Count, InBag);
        stepper.TooMany = () => IsMissing();
        btn_use.onClick = _ => Pour();
    }

    private void Offer(SceneObject slot, uint goodsId)
    {
        var (item, toggle) = (slot.Get<ItemContainer>()!, slot.Get<Toggle>()!);
        slot.Name = $"{goodsId}";
        item.isShowTipsForLongPress = true;
        item.Show(goodsId);
        slot.Get<Label>("name")!.Text = GoodsNames.Coloured(goodsId);
        if (goodsId == potion) toggle.Value = true;
        toggle.OnChange.Add(() =>
        {
            if (!toggle.Value || goodsId == potion) return;
            // Chosen goes first: InBag counts the potion it names, so the stepper would otherwise
            // get the stock of the old one.
            Chosen = (goodsId, 1);
            stepper.Set(1, InBag);
        });
    }

    private bool IsMissing()
    {
        if (InBag == 0) GoodsGuideToGetView.Instance.OpenTheView(potion);
        return InBag == 0;
    }

    private void Pour()
    {
        if (IsMissing() || Bottle is not { } bottle) return;
        // A full bottle costs no potion. Otherwise the mode caps the count: with room for 25 and
        // 10 in each potion, a wish for 5 uses at most 3.
        if (bottle.n >= bottle.sum) MessageManager.Show(Word(IsHp ? "HpMpFlowView_200" : "HpMpFlowView_300"));
        else HpMpFlowMode.Instance.Pour(bottle, potion, stepper.Value);
        // The count falls back to 1 after a full bottle too; only the early return above keeps it.
        stepper.Set(1, InBag);
    }
}
