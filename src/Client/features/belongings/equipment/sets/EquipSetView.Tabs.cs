namespace com.game.module.Equipment;

// A tab for each set that the player owns, and one for the next that is for sale.
public sealed partial class EquipSetView
{
    /// <summary>The row with the price of each set beyond the first.</summary>
    private const uint SetPrices = 4807;

    [Child("tab/grid")] private Grid tabGrid;
    [Child("tab/grid/0")] private Toggle firstTab;

    private readonly List<Toggle> tabs = [];
    private Toggle? curTabel;

    private static uint[] Prices => BaseDataMgr.instance.GetSysPriceVos(SetPrices)?.diam ?? [];

    private static bool IsForSale(int tab) => tab >= MeVo.instance.EquipSetList.Count;

    private static uint PriceOf(int tab) => tab == 0 ? 0 : Prices[tab - 1];

    private void UpdateTab()
    {
        var count = 1 + Math.Min(Prices.Length, Math.Max(1, MeVo.instance.EquipSetList.Count));
        while (tabs.Count < count) AddTab(tabs.Count);
        foreach (var (index, tab) in tabs.Index())
        {
            tab.Object.SetActive(index < count);
            tab.FindChild("price")!.SetActive(IsForSale(index));
            tab.FindInChild<Label>("price")!.Text = $"{PriceOf(index)}";
        }
        tabGrid.Reposition();
        var shown = Math.Clamp(curEquipSet - 1, 0, count - 1);
        Choose(shown);
        tabs[shown].Value = true;
    }

    private void AddTab(int index)
    {
        var tab = index == 0 ? firstTab : SceneObject.Copy(firstTab.Object, tabGrid.Object).Get<Toggle>()!;
        tab.Object.Name = $"{index}";
        if (index > 0) tab.FindInChild<Label>("label")!.Text = Word("EquipSetView_200") + index;
        tab.OnChange.Add(() =>
        {
            if (tab.Value && tab != curTabel) OnTabel(index, IsForSale(index), PriceOf(index));
        });
        tabs.Add(tab);
    }

    private void OnTabel(int p, bool isEnd, uint price)
    {
        if (!isEnd || curTabel == null)
        {
            Choose(p);
            return;
        }
        curTabel.Value = true;
        WhileOpen.Choose(Word("EquipSetView_300", p, price), EquipSetControl.Instance.BuyEquipSet);
    }

    private void Choose(int tab)
    {
        (curEquipSet, curTabel) = ((byte)(tab + 1), tabs[tab]);
        UpdateEquipList();
        UpdateBtnUse();
    }
}
