using static com.game.consts.PropertyConst;
using TipsState = com.game.module.DragonSpirit.DragonSpiritEquiptTipsView.EquiptTipsState;

namespace com.game.module.DragonSpirit;

// Choosing a piece from the bag.
public sealed partial class DragonSpiritView
{
    private const int Mage = 2, Share = 1;

    [Child("choicequiptipView")] private SceneObject choicequiptip;
    [Child("choicequiptipView/mask")] private UIWidgetContainer choiceMask;
    [Child("choicequiptipView/close")] private Button closeChoice;
    [Child("choicequiptipView/btn_dress")] private Button btn_dress;
    [Child("choicequiptipView/list/grid")] private RowList candidates;

    private List<PGoods> pGoods = [];

    private PGoods? choicePGoods => pGoods.ElementAtOrDefault(candidates.Selected);

    /// <summary>The pieces of the bag that may go under one of this quality and grade.</summary>
    public static List<PGoods> GetEquip(byte pos, byte colot, int grade) => GoodsMode.Instance.GetEquipListByTypePos((GoodsConst.EquipType)1, pos, colot, grade);

    public static uint FightValueCC(PGoods gs)
    {
        if (VoUtils.GetEquiptVo(gs) is not { } row) return 0;
        var sums = GoodsConst.GetEquipProperty(gs);
        foreach (var found in gs.equip.FirstOrDefault()?.appraiseAttr ?? []) Add((PropertyConst)found.type, (int)found.val);
        foreach (var extra in row.extra_attr)
            Add((PropertyConst)extra[0], extra[1] == Share ? (int)((float)(Own((PropertyConst)extra[0]) * extra[2]) / 10000) : (int)extra[2]);
        return GoodsConst.CalcFightPoint(sums, VoUtils.getAttType(row.job), MeVo.instance.Level);

        void Add(PropertyConst attribute, int value) => sums[attribute] = sums.GetValueOrDefault(attribute) + value;
    }

    /// <summary>The strongest first, then the higher grade.</summary>
    public int compareTo(PGoods p1, PGoods p2) => Rank(p2).CompareTo(Rank(p1));

    public void OfferFor(byte place)
    {
        if (GoodsConst.GetEquipBuyPos(place) is not { } worn) return;
        ChoiceEquiptipTrue();
        UpdateChoiceEquiptsInfo(place, (byte)worn.color);
    }

    public void ChoiceEquiptipTrue()
    {
        candidates.Selected = -1;
        choicequiptip.SetActive(true);
    }

    public void UpdateChoiceEquiptsInfo(byte pos, byte color)
    {
        pGoods = GetEquip(pos, color, GoodsConst.GetEquipBuyPos(pos)?.grade ?? 0);
        pGoods.Sort(compareTo);
        candidates.Show(pGoods, (row, piece) =>
        {
            row.Text("name", VoUtils.GetEquipNameShow(piece).InQuality(VoUtils.GetEquiptVo(piece)!.color));
            row.Show("tuijian", row.Index == 0 && Mode.Beats(piece));
            row.OnClick(() => candidates.Selected = row.Index);
            ShowCandidate(row.Get<ItemContainer>("ic"), piece);
        });
        candidates.Selected = 0;
        candidates.ScrollToStartIfNew();
    }

    private static (uint, int) Rank(PGoods piece) => (FightValueCC(piece), VoUtils.GetEquiptVo(piece)?.grade ?? 0);

    /// <summary>The player's own, of which a piece may give a share.</summary>
    private static long Own(PropertyConst attribute) => (int)MeVo.instance.GetAttrValueById((attribute, MeVo.instance.job == Mage) switch
    {
        (att_max, var isMage) => isMage ? att_m_max : att_p_max,
        (att_min, var isMage) => isMage ? att_m_min : att_p_min,
        _ => attribute,
    });

    /// <summary>While it is held, it is compared with what the dragon wears.</summary>
    private static void ShowCandidate(ItemContainer slot, PGoods piece)
    {
        slot.ShowKind(piece.goodsId);
        slot.SetBind(piece.bind);
        var hold = slot.Object.GetOrAdd<SimpleRepeatButton>();
        hold.onRepeatPress = (_, _) => DragonSpiritEquiptTipsView.Instance.OpenView(piece, TipsState.CompareShow);
        hold.onRelease = static (_, _) => DragonSpiritEquiptTipsView.Existing?.CloseView();
        hold.SetData(piece);
    }

    private void InitChoice()
    {
        choiceMask.onClick = closeChoice.onClick = _ => choicequiptip.SetActive(false);
        btn_dress.onClick = _ =>
        {
            if (choicePGoods is not { } piece) return;
            if (piece.bind != 0) Dress(piece);
            else WhileOpen.Choose(Word("DragonSpiritView_400"), () => Dress(piece), tick: "DragonSpiritDress");
        };
    }

    private void Dress(PGoods piece)
    {
        DragonSpiritViewControl.Instance.requestDemountOrDress(DragonSpiritMode.Dress, piece.id, DragonSpiritMode.PlaceOf(piece));
        if (choicequiptip.Exists) choicequiptip.SetActive(false);
    }
}
