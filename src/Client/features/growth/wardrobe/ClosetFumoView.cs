namespace com.game.module.Wardrobe;

/// <summary>Rolls a look's enchantments anew. Each that is locked stays, and makes it dearer.</summary>
[InTemplate(RoleView.Template, "Closet/1/panel/fumo")]
public sealed partial class ClosetFumoView : BaseView<ClosetFumoView>
{
    [Child("power")] private Label txtFightPoint;
    [Child] private Label before;
    [Child("fumo/{0}/text", LookRules.Enchantments, From = 1)] private Label[] lines;
    [Child("fumo/{0}/lock", LookRules.Enchantments, From = 1)] private Toggle[] locks;
    [Child("materials/grid")] private RowList grid;
    [Child("bar")] private ProgressBar slider;
    [Child("bar/label")] private Label txtSliderCount;
    [Child("ckb_diamonds")] private Toggle togDiam;
    [Child("coin")] private Sprite icon;
    [Child("price")] private Label labelCost;
    [Child("btn_enchant")] private Button btnFumo;

    private readonly Dictionary<uint, uint> costGoodsDic = [];
    private uint fashionId;
    private int lockCount;

    /// <summary>The look's power when the player last had it enchanted.</summary>
    private uint? powerBefore;

    public override ViewType viewType => ViewType.CityView;
    public override int panelID => UIGuideConst.UI_CLOSET_FUMO;

    private static ClosetMode Mode => ClosetMode.Instance;
    private uint Need => LookRules.MaterialsFor(lockCount);
    private uint Chosen => (uint)costGoodsDic.Values.Sum(static count => count);

    public void OpenView(uint fashionId)
    {
        this.fashionId = fashionId;
        OpenView();
    }

    protected override void Init()
    {
        btnFumo.onClick = _ => Enchant();
        togDiam.OnChange.Add(ChooseAnew);
        foreach (var toggle in locks) toggle.OnChange.Add(() => OnLock(toggle));
    }

    protected override void HandleAfterOpenView()
    {
        foreach (var toggle in locks) toggle.Value = false;
        lockCount = 0;
        powerBefore = null;
        costGoodsDic.Clear();
    }

    private static uint Own(uint item) => (uint)Holdings.Count(item);

    private List<byte> GetLockPosList() => [.. locks.Index().Where(static row => row.Item.Value).Select(static row => (byte)(row.Index + 1))];

    protected override void Fill()
    {
        ShowClosetInfo();
        ShowMaterials();
    }

    private void ShowClosetInfo()
    {
        var look = Mode.getMyWardrobe(fashionId);
        var enchantments = look?.enchantAttr ?? [];
        var power = Mode.GetFightPoint(look);
        txtFightPoint.Text = Word("ClosetInfuseView_100") + power;
        before.Text = powerBefore is { } old && old != power ? Word("Closet.Before", old) : "";
        for (var i = 0; i < lines.Length; i++)
        {
            lines[i].Text = i < enchantments.Count ? Mode.GetFumoAttrDesc(enchantments[i]) : $"[ba926e]{Word("ClosetFumoView_500")}[-]";
            locks[i].Object.SetActive(enchantments.Count >= LookRules.Enchantments);
        }
    }

    private void ChooseAnew()
    {
        costGoodsDic.Clear();
        ShowMaterials();
    }

    /// <summary>The choice stays, as far as the bag still allows.</summary>
    private void ShowMaterials()
    {
        foreach (var (item, count) in costGoodsDic.ToList()) Choose(item, count);
        grid.Show(Mode.SysFumoDebrisList.Where(static item => Own(item.unikey) > 0), setGridItem);
        grid.ScrollToStartIfNew();
        var shown = togDiam.Value ? Need : Chosen;
        slider.Value = (float)shown / Need;
        txtSliderCount.Text = $"{shown}/{Need}";
        icon.SpriteName = togDiam.Value ? "icon_ls_1" : "icon_yb_1";
        labelCost.Text = togDiam.Value ? $"{Need * BaseDataMgr.instance.GetSysPriceVos(LookRules.DustPrice)!.diam[0]}" : $"{LookRules.EnchantingGold}";
    }

    private void setGridItem(ListRow row, SysItemVo material)
    {
        var (item, chosen) = (material.unikey, costGoodsDic.GetValueOrDefault(material.unikey));
        var slot = row.Get<ItemContainer>("slot");
        ItemManager.Instance.InitItem(slot, item);
        slot.LetClicksThrough();
        row.Text("name", ColorUtils.GetEquipColor(material.type, material.name));
        row.Text("count", chosen > 0 ? $"{chosen}/{Own(item)}" : $"{Own(item)}");
        row.Show("btn_less", chosen > 0);
        row.OnClick(() => SelectItem(item));
        row.OnClick("btn_less", () =>
        {
            Choose(item, chosen - 1);
            ShowMaterials();
        });
    }

    private void SelectItem(uint item)
    {
        if (togDiam.Value) MessageManager.Show(Word("ClosetFumoView_800"));
        else if (Chosen < Need) Choose(item, costGoodsDic.GetValueOrDefault(item) + Need - Chosen);
        ShowMaterials();
    }

    private void Choose(uint item, uint count)
    {
        if (Math.Min(count, Own(item)) is > 0 and var possible) costGoodsDic[item] = possible;
        else costGoodsDic.Remove(item);
    }

    private void OnLock(Toggle toggle)
    {
        var count = GetLockPosList().Count;
        if (count == lockCount) return; // a lock also speaks up when it is first shown
        lockCount = count;
        ChooseAnew();
        if (count < LookRules.Enchantments) return;
        MessageManager.Show(Word("ClosetFumoView_300"));
        toggle.Value = false;
    }

    private void Enchant()
    {
        if (!togDiam.Value && grid.Count == 0) GoodsGuideToGetView.Instance.OpenTheView(LookRules.EnchantingDust);
        else if (!togDiam.Value && Chosen < Need) MessageManager.Show(Word("ClosetFumoView_100"));
        else if (lockCount >= LookRules.Enchantments) MessageManager.Show(Word("ClosetFumoView_200"));
        else
        {
            powerBefore = Mode.GetFightPoint(Mode.getMyWardrobe(fashionId));
            ClosetControl.Instance.request6(fashionId, GetLockPosList(), [.. costGoodsDic.Select(static one => new PKeyValue { key = one.Key, val = one.Value })]);
        }
    }
}
