/*
 * Lets the player drink one of two draughts, and holds the rules for when that is allowed. A click
 * runs Drink, which hands the id to UseMedicine and closes the view whatever came of it.
 * UseMedicine looks the draught up in the bag and passes it to Use, which also starts the
 * cooldown. The last id asked for stays in goodsId, where OpenShowBuyItemView finds it.
 */
namespace com.game.module.main;

/// <summary>Two draughts to drink at once: one that heals, and one that wakes the fight spirit.</summary>
[InMain(MainPart.Eating), InTemplate(MainView.Template, "eatview")]
public sealed partial class EatView : BaseView<EatView>
{
    private const uint Healing = GoodsConst.SUN_MEDICINE, Temper = GoodsConst.ANGER_MEDICINE;

    [Child] private Button mask;
    [Child] private UIWidgetContainer item1;
    [Child] private UIWidgetContainer item2;
    [Child("item2/icon")] private ItemContainer m_Item2;
    [Child("item2/lab_name")] private Label lab_Name2;
    [Child("item2/lab_txt")] private Label lab_Txt2;

    private uint goodsId;

    /// <summary>The page of the mall on which <see cref="OpenShowBuyItemView"/> looks.</summary>
    public byte pagetype { get; set; }

    protected override void Init()
    {
        mask.onClick = _ => CloseView();
        item1.onClick = _ => Drink(Healing);
        item2.onClick = m_Item2.onClick = _ => Drink(Temper);
        m_Item2.setTipsActive(false);
        m_Item2.setGoods(Temper);
        lab_Name2.Text = GoodsNames.Coloured(Temper);
        // Temper must have a row in the goods table, or Init throws here.
        lab_Txt2.Text = BaseDataMgr.instance.getGoodsVo(Temper)!.desc;
    }

    /// <summary>
    /// Healing is checked for cooldown, then full health, then stock, and the first that fails ends
    /// it; a running cooldown does so without a message. Another id is checked for stock alone, and
    /// when there is none the player is led to where it can be had.
    /// </summary>
    public void UseMedicine(uint id)
    {
        goodsId = id;
        var (draught, me) = (GoodsMode.Instance.GetPGoodsByGoodsId(id), MeVo.instance);
        if (id != Healing)
        {
            if (draught != null) Use(draught);
            else
            {
                CloseView();
                GoodsGuideToGetView.Instance.OpenTheView(id);
            }
        }
        else if (SkillMode.Instance.IsUseEatCDByGoodsID(id)) return;
        else if (me.CurHp >= me.Hp) MessageManager.Show(Word("EatView_100"));
        else if (draught == null) MessageManager.Show(Word("EatView_200"));
        else
        {
            Use(draught);
            GoodsControl.Instance.CopyUseGoods(draught.id, id);
        }
    }

    public void OpenShowBuyItemView()
    {
        if (MallMode.Instance.GetPLimitgoods(pagetype, goodsId) is { } ware) MallView.Instance.buyView?.OpenView(ware, pagetype);
    }

    /// <summary>
    /// The item is used by the id of the bag entry, but the cooldown is kept by goods id, the same
    /// key that UseMedicine asks with.
    /// </summary>
    private static void Use(PGoods draught)
    {
        GoodsControl.Instance.UseGoods(draught.id);
        SkillMode.Instance.SetUseEatCDByGoodsID(draught.goodsId);
    }

    private void Drink(uint id)
    {
        UseMedicine(id);
        CloseView();
    }

    protected override void Fill()
    {
        m_Item2.setItemCount((uint)GoodsMode.Instance.getGoodsCountInBag(Temper), checkEmpty: false, forceShow: true);
        m_Item2.updateGoodsSprite();
    }
}
