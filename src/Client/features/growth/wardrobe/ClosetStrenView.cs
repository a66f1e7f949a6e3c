namespace com.game.module.Wardrobe;

/// <summary>Gives the chosen look its stars, one attempt or ten at a time.</summary>
[InTemplate(RoleView.Template, "Closet/1/panel/qianghua")]
public sealed partial class ClosetStrenView : SimpleView
{
    private const byte Many = 10;
    private const uint FashionEvent = 10007, WingEvent = 10008;

    [Child("slot")] private ItemContainer itemGo;
    [Child("name")] private Label txtEquipName;
    [Child("base")] private Label txtAttrBase;
    [Child("enchantments")] private Label txtAttrFumo;
    [Child("part2/now")] private Label txtAttr1;
    [Child("part2/next")] private Label txtAttr2;
    [Child("part2/promise")] private Label lab_starTxt;
    [Child("part2/bar")] private ProgressBar slider;
    [Child("part2/bar/label")] private Label txtExp;
    [Child("part2/full")] private Label txtFull;
    [Child("cost")] private SceneObject costGo;
    [Child("cost/icon")] private Sprite iconCost;
    [Child("cost/count")] private Label txtItemCount;
    [Child("cost/gold")] private Label txtGold;
    [Child("cost/ckb_autoBuy")] private Toggle togAutoBuy;
    [Child] private SceneObject desc;
    [Child("btn_once")] private Button btnStren;
    [Child("btn_ten")] private Button btnStren10;
    [Child] private Button btn_maxStar;

    private StarCost? cost;

    private static ClosetMode Mode => ClosetMode.Instance;
    private static uint Chosen => ClosetView.Instance.curSelectId;

    public void OnWardrobeSelect(uint id, bool openFumo)
    {
        if (ClosetMode.RowOf(id) is not { } row)
        {
            showEmpty();
            return;
        }
        var look = Mode.getMyWardrobe(id);
        txtAttrFumo.Text = string.Join('\n', look?.enchantAttr.Select(Mode.GetFumoAttrDesc) ?? []);
        if (look == null) return;
        var (star, name) = (look.strenLvl, ClosetMode.NameOf(row.att[0]));
        var canGrow = star < row.str.Length;
        itemGo.ShowLook(row);
        txtEquipName.ShowName(row);
        txtAttr1.Text = txtAttrBase.Text = $"{name}：{row.BaseAt(star)}";
        txtAttr2.Text = canGrow ? $"{name}：{row.BaseAt(star + 1)}" : Word("ClosetStrenView_100");
        ClosetView.Instance.SetStar(view, star);
        SetStarTxt(row, star);
        cost = canGrow ? ClosetMode.CostOf(look) : null;
        txtFull.Object.SetActive(!canGrow);
        slider.Object.SetActive(canGrow);
        costGo.SetActive(canGrow);
        btnStren.isEnabled = btnStren10.isEnabled = canGrow;
        if (cost is { } price) ShowCost(look, price);
        desc.SetActive(canGrow && StormDayMode.Instance.IsOpenById(row.Kind == ClosetDataType.wing ? WingEvent : FashionEvent));
    }

    protected override void Init()
    {
        btnStren.onClick = _ => Strengthen(1);
        btnStren10.onClick = _ => Strengthen(Many);
        btn_maxStar.onClick = static _ => ClosetMaxStarView.Instance.OpenView();
    }

    protected override void Fill() => OnWardrobeSelect(Chosen, false);

    private static string RedIf(bool isShort, string text) => isShort ? $"[FF0001]{text}[-]" : $"[FFFFFF]{text}[-]";

    private void showEmpty()
    {
        itemGo.ShowLook(null);
        ClosetView.Instance.SetStar(view, 0);
        foreach (var label in (ReadOnlySpan<Label>)[txtEquipName, txtAttrBase, txtAttrFumo, txtAttr1, txtAttr2, lab_starTxt, txtExp, txtItemCount, txtGold])
            label.Text = "";
        iconCost.SpriteName = "";
        slider.Value = 0;
        cost = null;
        txtFull.Object.SetActive(false);
    }

    private void SetStarTxt(SysWardrobeVo row, byte star) => lab_starTxt.Text =
        star < LookRules.LastingStar ? Word("ClosetStrenView_400")
        : row.TopBonus is not [_, var attribute, var kind, var value] ? ""
        : Word(star < LookRules.TopStar ? "ClosetStrenView_500" : "ClosetStrenView_600", ClosetMode.NameOf(attribute), VoUtils.GetAttrValue(attribute, kind, value));

    private void ShowCost(PWardrobe look, StarCost price)
    {
        var own = Holdings.Count(price.Item);
        slider.Value = (float)look.strenExp / price.Experience;
        txtExp.Text = $"{look.strenExp}/{price.Experience}";
        iconCost.SetItemIcon(BaseDataMgr.instance.getGoodsVo(price.Item)?.icon ?? 0);
        txtItemCount.Text = RedIf(own < price.Count, $"{own}/{price.Count}");
        txtGold.Text = RedIf(MeVo.instance.gold < price.Gold, $"{price.Gold}");
    }

    private void Strengthen(byte times)
    {
        if (Chosen == 0) MessageManager.Show(Word("ClosetStrenView_200"));
        if (Chosen == 0 || cost is not { } price || !GoodsConst.isGoldEnough(price.Gold, null)) return;
        var id = Chosen;
        var own = Holdings.Count(price.Item);
        var buys = togAutoBuy.Value;
        if (own == 0 && !buys) GoodsGuideToGetView.Instance.OpenTheView(price.Item);
        else if (buys && own < price.Count * times) MallMode.Instance.ShowAutoBuyView(price.Item, ConfirmCommands.ClosetStrenBuy, false, () => Send(times));
        else Send(times == 1 ? times : (byte)Math.Min(times, price.Count == 0 ? 0 : own / price.Count));

        void Send(byte tries) => ClosetControl.Instance.request5(id, tries, buys);
    }
}
