namespace com.game.module.Gems;

/// <summary>One gem, set or in the bag: what it gives, what the next level costs, and the two things to do with it.</summary>
public sealed partial class GemTipsView : BaseView<GemTipsView>
{
    private const string Glow = "30053";

    [Child("item")] private ItemContainer icTips;
    [Child("desc1/item")] private ItemContainer item;
    [Child("desc1/gold")] private ItemContainer gold;
    [Child("name")] private Label txtTipsRuneName;
    [Child("desc")] private Label txtTipsRuneDesc;
    [Child("attr")] private Label txtTipsRuneAttr;
    [Child("desc1/item/Label")] private Label txtItemName;
    [Child("desc1/gold/Label")] private Label txtGoldName;
    [Child] private SceneObject desc1;
    [Child("btn_2")] private Button btnOprate;
    [Child("btn_1")] private Button btnCompostion;
    [Child("diban")] private Sprite tipsbg;

    private PGoods _pGoods = new();
    private uint gemGoodsID, gemID;
    private bool isUesd, isbind;
    private SceneObject? effectGo;

    public override string url => "UI/Tips/GemTips/GemTipsView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;

    /// <param name="isUesd">It is set; then it has no instance id.</param>
    public void ShowTips(PGoods currEquip, uint gemGoodsID, bool isbind, bool isUesd, float clickX, float clickY, uint gemID)
    {
        _pGoods = currEquip;
        this.gemGoodsID = gemGoodsID;
        this.isbind = isbind;
        this.isUesd = isUesd;
        this.gemID = gemID;
        OpenView();
    }

    protected override float GetPanelWidth() => tipsbg.Width;

    protected override float GetPanelHeight() => tipsbg.Height;

    protected override void Init()
    {
        foreach (var slot in (ItemContainer[])[icTips, item, gold]) slot.setTipsActive(false);
        btnOprate.onClick = _ => onBtnOprateClick();
        btnCompostion.onClick = _ => onBtnCompostionClick();
    }

    protected override void HandleAfterOpenView()
    {
        if (RuneMode.RowOf(gemGoodsID) is not { } gem) return;
        icTips.Show(gemGoodsID);
        btnOprate.label!.Text = Word(isUesd ? "RuneView_900" : "RuneView_800");
        txtTipsRuneName.Text = GoodsNames.Coloured(gemGoodsID);
        txtTipsRuneAttr.Text = StringUtils.GetArrayStringToInt2(gem.attr) is [[var attribute, var value, ..], ..] ? $"{VoUtils.GetRoleAttr(attribute)}：+{value}" : "";
        txtTipsRuneDesc.Text = gem.cost == 0 ? Word("RuneView_1000") : "";
        btnCompostion.Object.SetActive(gem.cost != 0);
        effectGo?.Destroy();
        var upgrade = gem.cost == 0 ? null : Recipe.Of(gem);
        desc1.SetActive(upgrade != null);
        if (upgrade is not var (_, _, need, price)) return;
        item.Show(gemGoodsID, (uint)need);
        gold.Show(GoodsConst.GOLD_GOODS_ID, price);
        txtItemName.Text = GoodsNames.Coloured(gemGoodsID);
        txtGoldName.Text = GoodsNames.Coloured(GoodsConst.GOLD_GOODS_ID);
        if (RuneMode.Instance.checkRuneCanUp(gemGoodsID, isEquip: false)) WhileOpen.Load<SceneObject>(UrlUtils.GetUIEffectUrl(Glow), ShowGlow);
    }

    private void ShowGlow(SceneObject template)
    {
        effectGo?.Destroy();
        effectGo = SceneObject.Copy(template, btnCompostion.Object);
        CommonEffectControler.DoGameObject(effectGo, UrlUtils.GetUIEffectUrl(Glow));
        effectGo.SetLayer(btnCompostion.Object.Layer == Layers.UI ? Layers.Viewport : Layers.TopUI);
        effectGo.Name = Glow;
        effectGo.Transform.LocalPosition = default;
        effectGo.SetActive(true);
    }

    private void onBtnOprateClick()
    {
        if (isUesd) RuneControl.Instance.request14_22(_pGoods.id, gemGoodsID);
        else RuneControl.Instance.request14_21(_pGoods.id, gemID);
        CloseView();
    }

    private void onBtnCompostionClick()
    {
        if (RuneMode.UpgradeOf(gemGoodsID) is not { } upgrade) return;
        if (isUesd) RuneControl.Instance.request14_23(_pGoods.id, gemGoodsID, upgrade.Product);
        else GoodsControl.Instance.combineGoods(upgrade.Product, 1, isbind);
        CloseView();
    }
}
